import { StyleSheet, View } from 'react-native';
import { isLowWindow, maxWidthBox } from '../../../pieces';
import { TranslatableHTML } from '../../../frame';
import { useActivityContext, useCompleteOnShow } from '../../../state';
import { TemplatePage } from '../kit';

/** A teaching text to read and to listen to. */
export const LearningActivity = () => {
  const isComplete = useCompleteOnShow();
  const { text, textTranslation } = useActivityContext().currentActivity;
  return (
    <TemplatePage isButtonStuck={isLowWindow()} showContinueButton={isComplete}>
      <View style={[maxWidthBox, styles.content]}>
        <TranslatableHTML fontSize={18} translation={textTranslation} style={styles.text}>
          {text}
        </TranslatableHTML>
      </View>
    </TemplatePage>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  text: { marginTop: 16 },
});
