import type { ChatBotMessage } from '../conversation/message';

/** In window coordinates. */
export type Rectangle = { x: number; y: number; width: number; height: number };

export type ChatFeedbackTarget = {
  message: ChatBotMessage;
  layout: {
    /** The row, from the face to the far end. */
    container: Rectangle;
    bubble?: Rectangle;
  };
};
