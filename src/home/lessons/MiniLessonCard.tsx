import { mouse } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { useColors } from '../../ui';
import { CardPicture, CardTexts, StatusLabel } from '../../ui/carousel/CardFace';

export type MiniLessonCardProps = {
  title?: string;
  description?: string;
  image?: string;
  /** The width of the card's place in the list; it leaves a margin free on both sides. */
  cardWidth: number;
  cardMarginHorizontal: number;
  /** The picture's height for its width. */
  imageRatio?: number;
  isInProgress?: boolean;
  isComplete?: boolean;
};

/** A lesson that can be opened. */
export default function MiniLessonCard({
  title,
  description,
  image,
  cardWidth,
  cardMarginHorizontal,
  imageRatio = 1,
  isInProgress = false,
  isComplete = false,
  onPress,
}: MiniLessonCardProps & { onPress?: () => void }) {
  const { t } = useTranslation();
  const { primary, success, background, borderColor } = useColors();
  const width = cardWidth - 2 * cardMarginHorizontal;
  const height = width * imageRatio;
  return (
    <View style={{ width: cardWidth }}>
      <TouchableHighlight
        {...(onPress && mouse.card)}
        accessibilityRole={onPress ? 'button' : undefined}
        disabled={!onPress}
        underlayColor={background}
        onPress={onPress}
        style={[
          styles.card,
          {
            width,
            marginHorizontal: cardMarginHorizontal,
            borderColor: isInProgress ? primary : borderColor,
          },
        ]}
      >
        <View style={styles.face}>
          <View style={[styles.picture, { height }]}>
            {isInProgress && (
              <StatusLabel color={primary} radius={8}>
                {t('studybundle.tile.inProgress')}
              </StatusLabel>
            )}
            {isComplete && (
              <StatusLabel color={success} radius={8}>
                {t('studybundle.tile.complete')}
              </StatusLabel>
            )}
            <CardPicture uri={image} width={width} height={height} />
          </View>
          <View style={[styles.texts, { backgroundColor: background }]}>
            <CardTexts title={title} description={description} />
          </View>
        </View>
      </TouchableHighlight>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginBottom: 10,
    borderWidth: 1,
    borderBottomWidth: 3,
    borderRadius: 10,
    overflow: 'hidden',
  },
  face: { flexGrow: 1 },
  picture: { overflow: 'hidden' },
  texts: { flex: 1, padding: 15 },
});
