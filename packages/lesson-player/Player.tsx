import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmongEnglish, useFocusBackAfterClicks } from '@talkvane/components';
import { useKeyPressWithHandler } from './pieces';
import { useLessonContext } from './provider';
import {
  ActivityProvider,
  LessonSettingsProvider,
  useActivityContext,
  type LessonOptions,
} from './state';
import { eventsBetween } from './state/events';
import { ActivityIdViewer } from './viewers/ActivityIdViewer';
import { PlayerViewerSelector } from './viewers/PlayerViewerSelector';
import type { LessonNavHeader, PlayerViewerType } from './viewers/types';

export type LessonPlayerProps = LessonOptions &
  ViewerProps & {
    /** Stands in for the player until its code is there. */
    late?: ReactNode;
  };

type ViewerProps = { viewerType?: PlayerViewerType; navHeader?: LessonNavHeader };

export default function Player({ viewerType, navHeader, ...lesson }: LessonPlayerProps) {
  return (
    <ActivityProvider {...lesson}>
      <LessonSettingsProvider>
        <AmongEnglish value>
          <PlayerView viewerType={viewerType} navHeader={navHeader} />
        </AmongEnglish>
      </LessonSettingsProvider>
    </ActivityProvider>
  );
}

const PlayerView = ({ viewerType, navHeader }: ViewerProps) => {
  const { currentActivity } = useActivityContext();
  useLessonEvents();
  useFocusBackAfterClicks();
  const showsId = useIdSwitch();
  return (
    <View style={styles.player}>
      <PlayerViewerSelector type={viewerType} navHeader={navHeader} />
      {showsId && !!currentActivity.elementId && (
        <ActivityIdViewer id={currentActivity.elementId} />
      )}
    </View>
  );
};

/** Tells the host what has happened since the last update, and nothing twice. */
const useLessonEvents = () => {
  const { currentIndex, completions } = useActivityContext();
  const { logEvent } = useLessonContext();
  const told = useRef<Parameters<typeof eventsBetween>[0]>(undefined);
  useEffect(() => {
    const before = told.current;
    told.current = { currentIndex, completions };
    eventsBetween(before, told.current).forEach(logEvent);
  }, [currentIndex, completions, logEvent]);
};

/** Control and "." show and hide the id of the slide's content. */
const useIdSwitch = () => {
  const [isOn, setOn] = useState(false);
  useKeyPressWithHandler(
    useCallback(({ type, key, ctrlKey }) => {
      if (type === 'keydown' && key === '.' && ctrlKey) setOn((on) => !on);
    }, []),
  );
  return isOn;
};

const styles = StyleSheet.create({ player: { flex: 1, overflow: 'hidden' } });
