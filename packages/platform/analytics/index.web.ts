import { sendToDeviceService } from '../device/service';
import type { EventParameters } from '.';

export type { EventParameters } from '.';

let userId: string | null = null;

/** Sends the app's events to the device service, which stands in for Firebase in browsers. */
export const analytics = {
  logEvent: (name: string, parameters: EventParameters = {}) =>
    sendToDeviceService('/events', { name, parameters, userId }),
  logScreenView: (screen: string) =>
    analytics.logEvent('screen_view', { screen_name: screen, screen_class: screen }),
  setUserId: async (id: string | null) => {
    userId = id;
  },
};
