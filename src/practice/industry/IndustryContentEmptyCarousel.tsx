import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import EmptyCarousel from '../../ui/carousel/EmptyCarousel';
import { BodyText, useColors } from '../../ui';
import { IndustryAddTopic } from './IndustryAddTopic';

/** Invites the student to choose a first industry. */
export const IndustryContentEmptyCarousel = ({
  onAddIndustryPress,
}: {
  onAddIndustryPress: () => void;
}) => {
  const { t } = useTranslation();
  const { emptyCarouselBorder, emptyCarouselBackground } = useColors();
  return (
    <View style={styles.container}>
      <BodyText size="row" style={styles.text}>
        {t('industrycontent.selector.placeholder')}
      </BodyText>
      <View
        style={[
          styles.box,
          { borderColor: emptyCarouselBorder, backgroundColor: emptyCarouselBackground },
        ]}
      >
        <IndustryAddTopic title={t('industrycontent.addTopic')} onPress={onAddIndustryPress} />
        <View aria-hidden style={styles.cards}>
          <EmptyCarousel />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { marginHorizontal: 15 },
  text: { marginBottom: 12 },
  box: { borderWidth: 2, borderStyle: 'dashed', borderRadius: 10, overflow: 'hidden' },
  cards: { height: 200, paddingLeft: 16, overflow: 'hidden' },
});
