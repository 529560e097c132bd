import { loadFirebasePackage } from '../firebase';

export type EventParameters = Record<string, unknown>;

const load = () =>
  loadFirebasePackage(() => {
    const provider =
      require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');
    return { provider, instance: provider.getAnalytics() };
  });

/** Sends the app's events to Firebase, in builds that have it. */
export const analytics = {
  logEvent: async (name: string, parameters: EventParameters = {}) => {
    const loaded = load();
    // Shortens the event's name, because Firebase refuses more than 40 characters.
    await loaded?.provider.logEvent(loaded.instance, name.slice(0, 40), parameters);
  },
  logScreenView: (screen: string) =>
    analytics.logEvent('screen_view', { screen_name: screen, screen_class: screen }),
  setUserId: async (id: string | null) => {
    const loaded = load();
    await loaded?.provider.setUserId(loaded.instance, id);
  },
};
