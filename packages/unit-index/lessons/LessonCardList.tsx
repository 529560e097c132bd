import { FailedState } from '@talkvane/components';
import { useEventEmmiter } from '@talkvane/hooks';
import type { CourseLesson, UserLevel, UserUnit } from '@talkvane/services';
import { useDimension, useStyledTheme } from '@talkvane/themes';
import { memo, useCallback, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnitIndexEventType } from '../events';
import { useUnitIndexContext } from '../UnitIndexProvider';
import {
  getCompletedShare,
  getCurrentLessonIndex,
  getLessonState,
  getLessonTitleParts,
  type LessonCardState,
} from './lesson-state';
import { LessonCard } from './LessonCard';
import { LessonCardListAngle } from './LessonCardListAngle';
import { LessonCardListHeader, LessonCardListMobileHeader } from './LessonCardListHeader';

const PLACEHOLDERS = 15;
const FIRST_ROWS = 20;
const CORNER = 8;

type RowProps = {
  lesson: CourseLesson;
  index: number;
  state: LessonCardState;
  isLevelLocked: boolean;
  isActive: boolean;
  onOpen: (lesson: CourseLesson) => void;
  setActive: (index: number) => void;
};

/** Memoized, so that hovering over one row doesn't re-render the others. */
const LessonRow = memo(function LessonRow({
  lesson,
  index,
  state,
  isLevelLocked,
  isActive,
  onOpen,
  setActive,
}: RowProps) {
  const { isMobile } = useDimension();
  const [title, part] = getLessonTitleParts(lesson.title);
  const activate = () => setActive(index);
  return (
    <LessonCard
      title={title}
      part={part}
      state={state}
      isLevelLocked={isLevelLocked}
      isActive={isActive}
      onButtonPress={() => onOpen(lesson)}
      onCardPress={activate}
      onCardHoverIn={isMobile ? undefined : activate}
    />
  );
});

type RowsProps = Pick<RowProps, 'isLevelLocked' | 'onOpen' | 'setActive'> & {
  lessons: CourseLesson[];
  unitState: UserUnit['state'];
  activeRows: (number | undefined)[];
};

/** Renders the first lessons of a long unit immediately, and the others with a low priority. */
const LessonRows = ({ lessons, unitState, activeRows, ...others }: RowsProps) => {
  const shown = useDeferredValue(lessons, lessons.slice(0, FIRST_ROWS));
  const currentIndex = getCurrentLessonIndex(lessons);
  return shown.map((lesson, index) => (
    <LessonRow
      key={lesson.id}
      lesson={lesson}
      index={index}
      state={getLessonState(lesson, index, currentIndex, unitState)}
      isActive={activeRows.includes(index)}
      {...others}
    />
  ));
};

type Props = {
  level: UserLevel;
  unit: UserUnit;
  /** Undefined until the lessons have loaded. */
  lessons?: CourseLesson[];
  /** The vertical position of the arrow that points to the unit, within this list. Only for wide windows. */
  angleDistanceTop?: number;
};

export const LessonCardList = ({ level, unit, lessons, angleDistanceTop = 0 }: Props) => {
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  const { emit } = useEventEmmiter();
  const { setSelectedUnit, isErrorLessons, refetchLessons } = useUnitIndexContext();
  const [pressed, setPressed] = useState<number>();
  const [hovered, setHovered] = useState<number>();
  const handleButtonPress = useCallback(
    (lesson: CourseLesson) =>
      emit(UnitIndexEventType.OPEN_LESSON, { level, unit, lesson, unitLessons: lessons }),
    [emit, level, unit, lessons],
  );

  return (
    <View style={isMobile ? styles.page : styles.beside}>
      {isMobile && (
        <LessonCardListMobileHeader
          levelNumber={level.levelNumber}
          onBackPress={() => setSelectedUnit(undefined)}
        />
      )}
      {/* Moves a short list down to the arrow that points to the selected unit. The arrow must not touch the
          list's rounded corner. */}
      <View style={[styles.container, { minHeight: angleDistanceTop + CORNER }]}>
        <View style={[styles.box, { borderColor: color.dark1, backgroundColor: color.white }]}>
          {!isErrorLessons && (
            <LessonCardListHeader
              isLoading={!lessons}
              hasProgress={level.hasProgress}
              unitNumber={unit.unitNumber}
              percentage={getCompletedShare(lessons)}
            />
          )}
          {lessons ? (
            <LessonRows
              key={unit.id}
              lessons={lessons}
              unitState={unit.state}
              isLevelLocked={level.state === 'blocked'}
              activeRows={[pressed, hovered]}
              onOpen={handleButtonPress}
              setActive={isMobile ? setPressed : setHovered}
            />
          ) : isErrorLessons ? (
            <FailedState onRetry={refetchLessons} />
          ) : (
            Array.from({ length: PLACEHOLDERS }, (_, index) => (
              <LessonCard key={index} state="loading" title="" />
            ))
          )}
        </View>
        <LessonCardListAngle top={angleDistanceTop} dir={isMobile ? 'top' : 'left'} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { paddingHorizontal: 15 },
  beside: { flex: 3, marginLeft: 32, marginTop: 44, marginRight: 15, marginBottom: 24 },
  container: { justifyContent: 'flex-end' },
  box: { borderWidth: 1, borderRadius: CORNER, paddingHorizontal: 18, paddingVertical: 32 },
});
