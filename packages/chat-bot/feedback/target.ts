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

/** Where the message lies by now: the window may have become narrower since it was measured. */
export const within = (
  windowWidth: number,
  { container, bubble }: ChatFeedbackTarget['layout'],
): ChatFeedbackTarget['layout'] => {
  const width = Math.min(container.width, windowWidth);
  const x = Math.min(container.x, windowWidth - width);
  return {
    container: { ...container, x, width },
    bubble: bubble && {
      ...bubble,
      x: bubble.x + x - container.x,
      width: Math.min(bubble.width, width),
    },
  };
};
