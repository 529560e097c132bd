import { ScrollView, StyleSheet, View } from 'react-native';
import { serviceUrl } from '@talkvane/platform';
import {
  Button,
  Card,
  ContinueButton,
  Instruction,
  maxWidthBox,
  SafeAreaView,
  Title,
  TranslatableText,
} from '../pieces';
import { CardHeader } from '../frame';
import { useColors } from '../provider';
import { AudioPlayerWithProvider } from '../sound';
import { useActivityContext } from '../state';

const SAMPLE_SOUND = `${serviceUrl('prod', 'activities')}/content_generator_v2/12/cafe/dialog.mp3`;

const SAMPLE_TEXT =
  'Every morning Clara opens the small bakery on the corner. She turns on the lights and warms the ovens. The first loaves are ready at six. Her neighbors smell the bread and come in one by one. Some of them talk about the weather. Others only want a quick coffee. At noon the shelves are almost empty. Clara sits down by the window and eats a sandwich. Then she writes the list for the next day.';

const SAMPLE_TRANSLATION =
  'Cada mañana Clara abre la pequeña panadería de la esquina. Enciende las luces y calienta los hornos. Los primeros panes están listos a las seis. Sus vecinos huelen el pan y entran uno a uno. Algunos hablan del tiempo. Otros solo quieren un café rápido. Al mediodía los estantes están casi vacíos. Clara se sienta junto a la ventana y come un bocadillo. Después escribe la lista para el día siguiente.';

/** A sample activity for developers, which shows the building blocks and how steps are completed. */
export const GenericActivity = () => {
  const colors = useColors();
  const {
    currentActivity,
    currentSteps,
    currentStepIndex,
    completeCurrentStep,
    goNext,
    isCurrentStepComplete,
    isCurrentActivityComplete,
  } = useActivityContext();
  const total = currentSteps.length;
  const isDone = total ? isCurrentStepComplete : isCurrentActivityComplete;

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <ScrollView contentContainerStyle={maxWidthBox}>
        <View style={styles.section}>
          <Title type="gray">Generic Activity</Title>
          <View style={styles.instruction}>
            <Instruction text={`Generic Activity with ${total} step${total > 1 ? 's' : ''}`} />
          </View>
          <Card>
            <CardHeader>
              <AudioPlayerWithProvider
                url={SAMPLE_SOUND}
                activeColor={colors.primary}
                inactiveColor={colors.grayDark}
                barContainerColor={colors.grayLight}
                containerStyle={styles.sound}
              />
            </CardHeader>
            <TranslatableText translation={SAMPLE_TRANSLATION}>{SAMPLE_TEXT}</TranslatableText>
          </Card>
        </View>
        <View
          style={[styles.check, isCurrentActivityComplete && styles.checked]}
          aria-hidden={isCurrentActivityComplete}
        >
          <Button disabled={isCurrentActivityComplete} onPress={() => completeCurrentStep()}>
            {total > 1 ? `Check Step ${currentStepIndex + 1}` : 'Check'}
          </Button>
        </View>
      </ScrollView>
      {isDone && (
        <ContinueButton
          feedback={currentActivity.correctFeedback}
          onPress={goNext}
          hasSafeArea={false}
        />
      )}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  section: { padding: 15 },
  instruction: { marginBottom: 15 },
  sound: { flex: 1 },
  check: { paddingHorizontal: 15, paddingBottom: 15 },
  checked: { opacity: 0 },
});
