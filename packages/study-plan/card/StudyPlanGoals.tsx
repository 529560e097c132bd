import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { InterText } from '@talkvane/components';
import { useDimension, useStyledTheme } from '@talkvane/themes';
import type { StudyPlanGoal } from '../options';

export const CARD_PADDING = 16;

export const StudyPlanGoals = ({ goals }: { goals: StudyPlanGoal[] }) => {
  const { t } = useTranslation();
  const { isMediumSize } = useDimension();
  const { color } = useStyledTheme();
  const { fontScale } = useWindowDimensions();
  const divider = isMediumSize ? { borderRightWidth: 1 } : { borderBottomWidth: 1 };
  return (
    <View style={isMediumSize && styles.row}>
      {goals.map(({ label, quantity }, index) => (
        <View
          key={label}
          style={[
            isMediumSize ? [styles.column, { maxHeight: 112 * fontScale }] : styles.line,
            { borderColor: color.light1 },
            index < goals.length - 1 && divider,
          ]}
        >
          <InterText
            fontSize={isMediumSize ? 12 : 16}
            lineHeight={32}
            // Limits the font size, because three goals share a row.
            maxFontSizeMultiplier={1.6}
            textAlign="center"
          >
            {t(label)}
          </InterText>
          <InterText fontType="bold" fontSize={16} lineHeight={32} textAlign="center">
            {t(quantity)}
          </InterText>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -CARD_PADDING },
  // Reversed, because the amount shows above its label, but screen readers should read the label first.
  column: {
    flex: 1,
    flexDirection: 'column-reverse',
    justifyContent: 'flex-end',
    paddingHorizontal: 3,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
});
