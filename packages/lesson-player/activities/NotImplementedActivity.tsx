import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ContinueButton, Instruction, SafeAreaView } from '../pieces';
import { useActivityContext, useCompleteOnShow } from '../state';
import type { ActivityProps } from './types';

/** Replaces a slide type that this version of the app doesn't support, so that the lesson can continue. */
export const NotImplementedActivity = (props: ActivityProps) => (
  <SkippedActivity {...props} notice="This activity has not yet been implemented" />
);

/** Replaces a slide that threw an error while rendering. */
export const FailedActivity = (props: ActivityProps) => (
  <SkippedActivity {...props} notice={useTranslation().t('lp.activity.failed')} />
);

const SkippedActivity = ({ completionButtonText, notice }: ActivityProps & { notice: string }) => {
  const { goNextWithoutSteps } = useActivityContext();
  const isComplete = useCompleteOnShow();

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.notice}>
        {/* This wrapper is only as wide as the text, so that its parent can center it. */}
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
