import { StyleSheet, View } from 'react-native';
import { maxWidthBox } from '../../pieces';
import { useActivityContext, useCompleteOnShow } from '../../state';
import { TemplatePage } from '../templates/kit';
import { DialogContainer } from './DialogContainer';

/** A conversation to read and hear. Completed as soon as it is shown, because it has no question. */
export const DialogActivity = () => {
  const isComplete = useCompleteOnShow();
  const { steps } = useActivityContext().currentActivity;
  return (
    <TemplatePage showContinueButton={isComplete} imageStyle={styles.image}>
      <View style={[maxWidthBox, styles.dialog]}>
        <DialogContainer dialog={steps} />
      </View>
    </TemplatePage>
  );
};

const styles = StyleSheet.create({
  image: { marginBottom: -16 },
  dialog: { paddingHorizontal: 16 },
});
