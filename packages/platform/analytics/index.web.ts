import { tellDeviceService } from '../device/service';
import type { EventParameters } from '.';

export type { EventParameters } from '.';

let userId: string | null = null;

/** Where named events of the app go. */
export const analytics = {
  logEvent: (name: string, parameters: EventParameters = {}) =>
    tellDeviceService('/events', { name, parameters, userId }),
  logScreenView: (screen: string) =>
    analytics.logEvent('screen_view', { screen_name: screen, screen_class: screen }),
  setUserId: async (id: string | null) => {
    userId = id;
  },
};
