import { StyleSheet, View } from 'react-native';
import { TranslatableText2, useDevice } from '../../frame';
import { useColors } from '../../provider';

/** A speech balloon. The corner next to the speaker is square. */
export const SpeechBalloon = ({
  line,
  lineTranslation,
  isRightSide = false,
  fontSize = 16,
}: {
  line?: string;
  lineTranslation?: string;
  isRightSide?: boolean;
  fontSize?: number;
}) => {
  const colors = useColors();
  const { isMobile } = useDevice();
  return (
    <View
      style={[
        styles.balloon,
        isRightSide
          ? {
              borderTopRightRadius: 0,
              backgroundColor: colors.offWhite,
              borderColor: 'transparent',
            }
          : { borderTopLeftRadius: 0, borderColor: colors.borderColor },
        isMobile && styles.full,
      ]}
    >
      <TranslatableText2
        translation={lineTranslation}
        fontSize={fontSize}
        // Swaps the skeleton's two colors in balloons on the right. On their background, the skeleton would
        // otherwise be invisible.
        skeletonBackgroundColor={isRightSide ? colors.borderColor : undefined}
        skeletonGradientColor={isRightSide ? colors.offWhite : undefined}
      >
        {line}
      </TranslatableText2>
    </View>
  );
};

const styles = StyleSheet.create({
  balloon: { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 8, borderWidth: 1 },
  full: { width: '100%' },
});
