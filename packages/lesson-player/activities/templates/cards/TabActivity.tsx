import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { RequiredImages } from '@talkvane/components';
import { isWebPlatform } from '@talkvane/themes';
import { LessonInstructions, LessonPlayerFrame } from '../../../frame';
import { useActivityContext } from '../../../state';
import { TemplateType } from '../../types';
import { KeyboardLegend } from '../kit';
import { ActivityStepsCarousel } from './ActivityStepsCarousel';
import { useTabActivityCarouselDimensions } from './dimensions';
import { TabActivityCard } from './TabActivityCard';
import { VisualHelperOverlay } from './VisualHelperOverlay';

/** New words as cards. A card plays its word and definition when it reaches the middle. */
export const TabActivity = () => {
  const { t } = useTranslation();
  const { currentActivity, isCurrentActivityComplete, completeCurrentActivity } =
    useActivityContext();
  const { instructions, instructionsTranslation, steps = [] } = currentActivity;
  const dimensions = useTabActivityCarouselDimensions(isWebPlatform ? 340 : 460);
  const [hasMovedOn, setMovedOn] = useState(false);
  const isHelpNeeded = !hasMovedOn && !isCurrentActivityComplete;

  return (
    <>
      <LessonPlayerFrame
        showsVerticalScrollIndicator={false}
        showContinueButton={isCurrentActivityComplete}
      >
        <LessonInstructions
          type="gray"
          translation={instructionsTranslation}
          style={styles.instructions}
        >
          {instructions}
        </LessonInstructions>
        <RequiredImages>
          <ActivityStepsCarousel
            steps={steps.map((step = {}) => step)}
            dimensions={dimensions}
            ItemToRender={TabActivityCard}
            onLastItemReached={completeCurrentActivity}
            onCurrentIndexChanged={(index) => index > 0 && setMovedOn(true)}
          />
        </RequiredImages>
      </LessonPlayerFrame>
      <KeyboardLegend
        templateType={TemplateType.TAB}
        text={t('keyboardLegend.navigate')}
        iconIndicators={['caret-left', 'caret-right']}
        forceHide={!isHelpNeeded}
      />
      {!isWebPlatform && isHelpNeeded && <VisualHelperOverlay />}
    </>
  );
};

const styles = StyleSheet.create({
  instructions: { marginVertical: 20, marginHorizontal: 15 },
});
