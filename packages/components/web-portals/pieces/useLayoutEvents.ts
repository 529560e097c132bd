import type { LayoutChangeEvent } from 'react-native';
import { IFrameSizeEventType } from '@talkvane/shared-types';
import { postWindowMessage } from '@talkvane/utils';

const postHeightMessage = (height: number) =>
  postWindowMessage({ type: IFrameSizeEventType.HEIGHT, height });

const events = {
  postHeightMessage,
  postHeightLayoutEvent: ({ nativeEvent }: LayoutChangeEvent) =>
    postHeightMessage(nativeEvent.layout.height),
};

/** Returns functions that send the content's height to the page that embeds this one in an iframe. */
export const useLayoutEvents = () => events;
