import { useReducer } from 'react';

export type OpenVideo = {
  id: number | string;
  dialogId: number;
  /** Milliseconds; none before the player shows. */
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
      // The video may have been closed before the player said that it shows.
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

/** The one video of a carousel that is being opened or plays. */
export const useEnglishCentralReducer = () => useReducer(videoReducer, noVideo);
