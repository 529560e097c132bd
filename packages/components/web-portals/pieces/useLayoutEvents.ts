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

/** Tells a page that frames this one how high the content is. */
export const useLayoutEvents = () => events;
