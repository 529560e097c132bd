import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { Orientation, useDimension, useOrientation } from '@talkvane/themes';
import { CardList, type CardListHandle } from '../../ui/carousel/CardList';
import { useScrollToOffset } from '../../ui/carousel/useScrollToOffset';
import { Heading } from '../../ui';
import { LiveClassUnavailable } from '../cards/LiveClassUnavailable';
import { cardStep, nextCard } from '../cards/card-step';
import { useClassActions } from '../cards/useClassActions';
import type { LiveClass } from '../data/live-class';
import { useLiveClassContext } from '../state/LiveClassProvider';
import { LiveClassRevampCard, LiveClassRevampLoadingCard } from './LiveClassRevampCard';
import { PlatformTourModal, usePlaftormTourModal } from './platform-tour';
import { Inert } from './Inert';

/** The row's side padding. With the card's own margin, it aligns the first card with the section's title. */
const EDGE = 8;
const placeholders = [{ id: 1 }, { id: 2 }];

const useCardWidth = () => {
  const { isMobile } = useDimension();
  const { orientation } = useOrientation();
  if (isMobile) return 280;
  return orientation === Orientation.PORTRAIT ? 380 : 500;
};

export const LiveClassRevampCarousel = () => {
  const { t } = useTranslation();
  const cardWidth = useCardWidth();
  const { state, groupClasses, privateClasses } = useLiveClassContext();
  const { cardProps } = useClassActions();
  const { shouldShowGCBlockedModal, isVisible, showModal, closeModal } = usePlaftormTourModal();

  const row = useRef<CardListHandle>(null);
  const next = nextCard(
    groupClasses.map((item) => cardStep(state.status, cardProps(item).itemStatus)),
  );
  useScrollToOffset(row, next === undefined ? undefined : next * cardWidth);

  if (!state.liveClasses) {
    return (
      <CardList
        data={placeholders}
        renderItem={() => <LiveClassRevampLoadingCard cardWidth={cardWidth} />}
        cardWidth={cardWidth}
        edge={EDGE}
      />
    );
  }
  if (!groupClasses.length) return privateClasses.length ? null : <LiveClassUnavailable />;

  const renderClass = ({ item }: { item: LiveClass }) => {
    const card = (
      <LiveClassRevampCard
        liveClass={item}
        cardWidth={cardWidth}
        globalStatus={state.status}
        {...cardProps(item)}
      />
    );
    if (!shouldShowGCBlockedModal) return card;
    return (
      <Pressable accessibilityRole="button" accessibilityLabel={item.title} onPress={showModal}>
        <Inert>{card}</Inert>
      </Pressable>
    );
  };
  return (
    <View>
      <Heading level="section" aria-level={3} style={styles.title}>
        {t('vtapp.studybundle.gc.sectionTitle')}
      </Heading>
      <CardList
        ref={row}
        reachesEdges
        edge={EDGE}
        data={groupClasses}
        renderItem={renderClass}
        cardWidth={cardWidth}
        snapToInterval={cardWidth}
      />
      <PlatformTourModal visible={isVisible} onClosePress={closeModal} />
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginHorizontal: 16, marginBottom: 10 },
});
