import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ContinueButton, Instruction, SafeAreaView } from '../pieces';
import { useActivityContext, useCompleteOnShow } from '../state';
import type { ActivityProps } from './types';

/** Stands in for an activity that this version of the app can't play, so that the lesson goes on. */
export const NotImplementedActivity = (props: ActivityProps) => (
  <SkippedActivity {...props} notice="This activity has not yet been implemented" />
);

/** The same for one whose content broke it. */
export const FailedActivity = (props: ActivityProps) => (
  <SkippedActivity {...props} notice={useTranslation().t('lp.activity.failed')} />
);

const SkippedActivity = ({ completionButtonText, notice }: ActivityProps & { notice: string }) => {
  const { goNextWithoutSteps } = useActivityContext();
  const isComplete = useCompleteOnShow();

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.notice}>
        {/* As wide as its text, so that it stands in the middle. */}
        <View>
          <Instruction text={notice} />
        </View>
      </View>
      {isComplete && (
        <ContinueButton
          action={completionButtonText}
          onPress={goNextWithoutSteps}
          hasSafeArea={false}
        />
      )}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 15 },
});
