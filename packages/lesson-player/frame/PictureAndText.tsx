import type { ComponentProps, PropsWithChildren } from 'react';
import { LessonImage } from './LessonImage';

/** A lesson's picture above what belongs to it. */
export const PictureAndText = ({
  children,
  isText: _,
  ...picture
}: PropsWithChildren<ComponentProps<typeof LessonImage>> & { isText?: boolean }) => (
  <>
    <LessonImage {...picture} />
    {children}
  </>
);
