import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Icon } from '../atoms';
import { useColors } from '../provider';

export const RatingStars = ({
  value,
  onChange,
  starsCount = 5,
  disabled = false,
}: {
  value: number;
  onChange: (stars: number) => void;
  starsCount?: number;
  disabled?: boolean;
}) => {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {Array.from({ length: starsCount }, (_, index) => index + 1).map((star) => (
        <TouchableOpacity
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={t('sectionComplete.stars', { stars: star, total: starsCount })}
          aria-checked={star === value}
          disabled={disabled}
          onPress={() => onChange(star)}
          style={styles.star}
        >
          <Icon
            name="star"
            type={value >= star ? 'solid' : 'regular'}
            size={24}
            color={value >= star ? colors.vtAppSecondary : colors.gray}
          />
        </TouchableOpacity>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { padding: 8 },
});
