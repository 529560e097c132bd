import type { ChatBotMessage } from '../conversation/message';

/** A position and size in window coordinates. */
export type Rectangle = { x: number; y: number; width: number; height: number };

export type ChatFeedbackTarget = {
  message: ChatBotMessage;
  layout: {
    /** The message's whole row, including the avatar. */
    container: Rectangle;
    bubble?: Rectangle;
  };
};

/**
 * Moves a message's measured layout into the window, which becomes narrower when the student rotates the
 * device.
 */
export const fitIntoWindow = (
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
