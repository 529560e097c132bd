import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  Button,
  Icon,
  SafeAreaView,
  smallPaddingHorizontalBox,
  ThemedView,
  Title,
} from '../pieces';
import { useColors } from '../provider';
import { useActivityContext } from '../state';

/** The finish slide for lessons without `lessonInfo` or `studentInfo`. */
export const SectionCompleteGeneric = () => {
  const colors = useColors();
  const { width } = useWindowDimensions();
  const { goNext } = useActivityContext();
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.message}>
        <ThemedView style={[styles.band, styles.upperBand]}>
          <Title fontSize="extraLarge" style={styles.title}>
            Great job!
          </Title>
        </ThemedView>
        <ThemedView type="grayLight" style={styles.band}>
          <Title type="onBackground" style={styles.text}>
            You finished this section successfully.
          </Title>
        </ThemedView>
        <View style={styles.middle}>
          <View
            style={[
              styles.bubble,
              {
                backgroundColor: colors.background,
                borderColor: colors.separatorOnBackground,
              },
            ]}
          >
            <Icon name="medal" type="solid" size={70} color={colors.primary} />
          </View>
        </View>
      </View>
      <View style={[styles.end, smallPaddingHorizontalBox]}>
        <Button onPress={goNext} containerStyle={{ width: Math.min(width - 32, 400) }}>
          Finish
        </Button>
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  message: { flex: 4 },
  band: { flex: 1, alignItems: 'center' },
  upperBand: { justifyContent: 'flex-end' },
  // Leaves space for the medal, which is in the middle between the two texts.
  title: { marginBottom: 40 + 50, textAlign: 'center' },
  text: { marginTop: 40 + 50, textAlign: 'center' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  bubble: { padding: 30, borderRadius: 140, borderWidth: 2, borderBottomWidth: 4 },
  end: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
