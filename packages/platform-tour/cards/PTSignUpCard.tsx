import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { AnimatedCard, InterText, VTText } from '@talkvane/components';
import { useDimension, useStyledTheme } from '@talkvane/themes';
import { selectedPtLanguageAtom } from '../language';
import { PTSignUpCardNextTour } from './PTSignUpCardNextTour';
import { PtSignUpCardImages } from './PtSignUpCardImages';
import { useEntryAnimation } from './useEntryAnimation';

const SMALL = 540;

/** Shows the countdown to the next tour, and a button to join while the tour is open. */
export const PTSignUpCard = ({ showScheduler }: { showScheduler: boolean }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMediumSize, isTablet } = useDimension();
  const language = useAtomValue(selectedPtLanguageAtom);
  const [width, setWidth] = useState<number>();
  const [imageHeight, setImageHeight] = useState<number>();
  const isSmallContainer = width !== undefined && width < SMALL;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width) setWidth(layout.width);
    if (layout.height) setImageHeight(layout.height / (layout.width < SMALL ? 3.375 : 1.975));
  };

  return (
    <AnimatedCard
      animationRef={useEntryAnimation()}
      backgroundColor={color.aquamarine}
      onLayout={measure}
      style={[{ minHeight: isMediumSize || isTablet ? 550 : 372 }, !isMediumSize && styles.fill]}
    >
      <AnimatedCard.Body style={[styles.body, isSmallContainer && styles.narrow]}>
        <InterText
          fontSize={isSmallContainer ? 24 : 40}
          lineHeight={isSmallContainer ? 27 : 60}
          fontType="semiBold"
          color={color.white}
        >
          {t('onboarding.platformTour.title')}
        </InterText>
        <VTText
          fontSize={16}
          color={color.white}
          style={{ width: showScheduler || isSmallContainer ? '100%' : '60%' }}
        >
          {t('onboarding.platformTour.description')}
        </VTText>
      </AnimatedCard.Body>
      <View
        // Narrow cards have the image below the countdown, wide ones beside it.
        style={[styles.actions, isSmallContainer && { paddingBottom: imageHeight }]}
      >
        {!!imageHeight && !!width && (
          <PtSignUpCardImages
            isMediumSize={isSmallContainer}
            imageHeight={imageHeight}
            imageWidth={imageHeight * 0.83}
            cardWidth={width}
          />
        )}
        {/* Remounts when the language changes, because each language has its own next tour. */}
        <PTSignUpCardNextTour key={language} isMediumSize={isSmallContainer} />
      </View>
    </AnimatedCard>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flexGrow: 0, gap: 8 },
  narrow: { paddingHorizontal: 24 },
  actions: { flexGrow: 1 },
});
