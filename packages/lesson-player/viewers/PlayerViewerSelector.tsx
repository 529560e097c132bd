import { ISCPlayerViewer } from './ISCPlayerViewer';
import { LessonPlayerViewer } from './LessonPlayerViewer';
import { PlayerViewerType, type LessonNavHeader } from './types';

export const PlayerViewerSelector = ({
  type,
  navHeader,
}: {
  type?: PlayerViewerType;
  navHeader?: LessonNavHeader;
}) =>
  type === PlayerViewerType.LESSON ? (
    <LessonPlayerViewer navHeader={navHeader} />
  ) : (
    <ISCPlayerViewer />
  );
