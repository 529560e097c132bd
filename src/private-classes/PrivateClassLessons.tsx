import { usePrivateClassLessons } from '@talkvane/hooks';
import { PCHomeLessonList } from '@talkvane/private-classes';
import { blueTheme, ThemeProvider, VtBlueTheme, pageColumn } from '@talkvane/themes';
import { LinearGradient } from '@talkvane/platform';
import { ScrollView, StyleSheet } from 'react-native';
import { useProfileContext } from '../session';
import { LightStatusBar, QueryView, useColors } from '../ui';
import { useOpenFeedback } from './useOpenFeedback';
import { usePrivateClassTrack } from './usePrivateClassTrack';

/** The lessons of the student's track (a series of private classes). */
export const PrivateClassLessons = () => {
  const openFeedback = useOpenFeedback();
  const { primary, secondaryPacificBlueDark } = useColors();
  const { contactId } = useProfileContext().profile;
  const track = usePrivateClassTrack();
  const lessons = usePrivateClassLessons({ contactId, lessonTrackUuid: track.data?.uuid });

  return (
    <LinearGradient colors={[primary, secondaryPacificBlueDark]} style={styles.fill}>
      <LightStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <ThemeProvider theme={VtBlueTheme} styledTheme={blueTheme}>
          {track.data !== null && (
            // Shows the track's loading or error state first, because the lessons depend on the track.
            <QueryView query={track.data ? lessons : { ...track, data: undefined }} skeleton={null}>
              {(loaded) => <PCHomeLessonList lessons={loaded} onPressFeedback={openFeedback} />}
            </QueryView>
          )}
        </ThemeProvider>
      </ScrollView>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: {
    ...pageColumn,
    paddingHorizontal: 16,
    paddingVertical: 32,
  },
});
