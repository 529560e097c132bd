import { fetchInTime } from '../patient-fetch';
import { serviceUrl } from '../settings';
import { ECNotification, getECLanguageToUse, type VideoLessons } from './contract';

export { ECNotification } from './contract';

// Browsers have no package of the provider's: its page plays in a frame over the whole app.
const host = serviceUrl('prod', 'videos');
const happenings = new EventTarget();
const tell = (event: ECNotification) => happenings.dispatchEvent(new Event(event));

let token = '';

const ask = async (address: string, init?: RequestInit) => {
  const separator = address.includes('?') ? '&' : '?';
  const response = await fetchInTime(`${host}${address}${separator}token=${token}`, init);
  if (!response.ok) throw new Error(`The video lessons answered ${response.status}`);
  return response.json();
};

const PATIENCE_MS = 10_000;

/** The page tells when it shows and when the student closes it. */
const openPlayer = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const before = document.activeElement;
    const frame = document.createElement('iframe');
    frame.src = address;
    frame.title = 'Video';
    frame.allow = 'autoplay; fullscreen';
    frame.style.cssText = 'position:fixed;inset:0;width:100%;height:100%;border:0;z-index:10000';

    const end = (event: PopStateEvent) => {
      // The app's own screens stay as they are.
      event.stopImmediatePropagation();
      clearTimeout(patience);
      window.removeEventListener('message', receive);
      window.removeEventListener('popstate', end, true);
      frame.remove();
      if (before instanceof HTMLElement) before.focus();
      resolve();
      tell(ECNotification.CLOSED_PLAYER);
    };
    // A second step back would leave the app's page.
    const leave = () => {
      clearTimeout(patience);
      window.removeEventListener('message', receive);
      history.back();
    };
    const patience = setTimeout(() => {
      reject(new Error('The player of the video lessons did not start'));
      leave();
    }, PATIENCE_MS);
    const receive = ({ source, data }: MessageEvent) => {
      if (source !== frame.contentWindow) return;
      if (data === 'video-lesson-shown') {
        clearTimeout(patience);
        frame.focus();
        resolve();
      }
      if (data === 'video-lesson-closed') leave();
    };
    // The browser's way back leads out of the player, and by it every end.
    history.pushState(history.state, '');
    window.addEventListener('popstate', end, true);
    window.addEventListener('message', receive);
    document.body.append(frame);
  });

export const videoLessons: VideoLessons = {
  areInBuild: () => true,
  loginWithJWTToken: async (next) => {
    token = encodeURIComponent(next);
    try {
      await ask('/dialogs/account');
      tell(ECNotification.AUTHORIZE_SUCCESS);
    } catch {
      tell(ECNotification.AUTHORIZE_FAILURE);
    }
  },
  startPlayerWithDialogId: (id) => openPlayer(`${host}/dialogs/${id}?token=${token}`),
  isActivityComplete: async (id) => (await ask(`/dialogs/${id}/completion`)).complete === true,
  updateAccountLanguage: async (language) => {
    await ask(`/dialogs/account?language=${encodeURIComponent(language)}`, { method: 'PUT' });
  },
  getECLanguageToUse,
  addListener: (event, listener) => {
    happenings.addEventListener(event, listener);
    return () => happenings.removeEventListener(event, listener);
  },
};
