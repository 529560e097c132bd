import { TapGuard } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { BodyText, Colors, FontAwesomeProLight, useColors } from '../../ui';
import { MAX_INDUSTRIES_SELECTED, type IndustryTag } from './industry-tags';
import { IndustryCircleButton } from './IndustryCircleButton';

type Props = {
  industries?: IndustryTag[];
  onAddIndustryPress: () => void;
  onRemoveIndustryPress: (id: IndustryTag['id']) => void;
};

/** The chosen industries, each with a button that removes it. */
export const IndustryContentSelector = ({
  industries = [],
  onAddIndustryPress,
  onRemoveIndustryPress,
}: Props) => {
  const { t } = useTranslation();
  const { primary, onPrimary, borderColor, background } = useColors();
  return (
    <View style={[styles.row, { borderColor, backgroundColor: background }]}>
      {/* Ignores the second tap of a double tap, which would remove the next industry too. */}
      <TapGuard resetKey={`${industries.length}`} style={styles.chips}>
        {industries.map(({ id, name }) => (
          <View
            key={id}
            style={[
              styles.chip,
              { backgroundColor: primary },
              industries.length > 1 && styles.sharing,
            ]}
          >
            <BodyText
              size={industries.length < MAX_INDUSTRIES_SELECTED ? 'small' : 'caption'}
              color={Colors.onPrimary}
              numberOfLines={1}
              style={styles.name}
            >
              {name}
            </BodyText>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('vtapp.industry.remove', { name })}
              hitSlop={{ top: 10, bottom: 10, left: 4, right: 10 }}
              onPress={() => onRemoveIndustryPress(id)}
              style={styles.remove}
            >
              <FontAwesomeProLight name="times" size={12} color={onPrimary} />
            </Pressable>
          </View>
        ))}
      </TapGuard>
      <IndustryCircleButton
        icon={industries.length === MAX_INDUSTRIES_SELECTED ? 'pen' : 'plus'}
        label={t('industrycontent.selector.placeholder')}
        onPress={onAddIndustryPress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 15,
    marginBottom: 12,
    paddingLeft: 8,
    borderWidth: 1,
    borderRadius: 10,
  },
  chips: { flex: 1, flexDirection: 'row', gap: 6 },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 32,
    paddingLeft: 10,
    borderRadius: 16,
  },
  sharing: { flex: 1 },
  name: { flexShrink: 1, flexGrow: 1 },
  remove: { alignItems: 'center', justifyContent: 'center', width: 22, height: 32 },
});
