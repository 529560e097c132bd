import { hoverEffects, radii } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { BodyText, Colors, FontAwesomeProSolid, SpringIn, useColors } from '../../ui';

type Props = {
  /** The industry's name; missing while the list is loading. */
  name?: string;
  selected?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  published?: boolean;
};

const randomWidth = () => `${20 + Math.floor(Math.random() * 30)}%` as const;

export const IndustryContentSelectorItem = ({
  name,
  selected = false,
  onPress,
  disabled = false,
  published = true,
}: Props) => {
  const { t } = useTranslation();
  const { primary, primaryLight, gray } = useColors();
  const canPress = !disabled && !!name;
  return (
    <Pressable
      {...(canPress && hoverEffects.row)}
      role="checkbox"
      aria-checked={selected}
      disabled={!canPress}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: primaryLight }]}
    >
      {selected ? (
        <SpringIn>
          <FontAwesomeProSolid aria-hidden name="checkSquare" size={20} color={primary} />
        </SpringIn>
      ) : (
        <FontAwesomeProSolid aria-hidden name="square" size={20} color={gray} />
      )}
      {name ? (
        <BodyText
          color={selected ? Colors.primary : Colors.onBackground}
          style={[styles.name, disabled && styles.disabled]}
        >
          {name}
          {!published && (
            <BodyText
              size="small"
              style={styles.soon}
            >{` ${t('industrycontent.selector.comingsoon')}`}</BodyText>
          )}
        </BodyText>
      ) : (
        <View style={[styles.bar, { width: randomWidth(), backgroundColor: gray }]} />
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    borderRadius: radii.chip,
  },
  name: { flexShrink: 1 },
  disabled: { opacity: 0.3 },
  soon: { fontStyle: 'italic' },
  bar: { height: 8, borderRadius: 4 },
});
