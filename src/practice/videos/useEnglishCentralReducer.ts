import { useReducer } from 'react';

export type OpenVideo = {
  id: number | string;
  dialogId: number;
  /** When the player opened, in milliseconds; missing until then. */
  startTime?: number;
};

type VideoState = { loading: boolean; currentActivity: OpenVideo | null };

type VideoAction =
  | { type: 'LOAD_ACTIVITY'; payload: Pick<OpenVideo, 'id' | 'dialogId'> }
  | { type: 'OPEN_ACTIVITY'; now: number }
  | { type: 'CLOSE_ACTIVITY' };

const noVideo: VideoState = { loading: false, currentActivity: null };

const videoReducer = ({ currentActivity }: VideoState, action: VideoAction): VideoState => {
  switch (action.type) {
    case 'LOAD_ACTIVITY':
      return { loading: true, currentActivity: action.payload };
    case 'OPEN_ACTIVITY':
      // There is no `currentActivity` if the player was closed before it reported that it is open.
      return {
        loading: false,
        currentActivity: currentActivity && { ...currentActivity, startTime: action.now },
      };
    case 'CLOSE_ACTIVITY':
      return noVideo;
    default:
      throw new Error(`Unhandled type: ${(action as { type: string }).type}`);
  }
};

/** Manages the one video that a carousel is opening or playing. */
export const useEnglishCentralReducer = () => useReducer(videoReducer, noVideo);
