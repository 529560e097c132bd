import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { RequiredImages } from '@talkvane/components';
import { MoveAnimations, useMoveDirection } from '../../../pieces';
import {
  LessonAccentBanner,
  LessonInstructions,
  LessonPlayerFrame,
  useDevice,
} from '../../../frame';
import { useActivityContext } from '../../../state';
import { TemplateType } from '../../types';
import { digitOf, Fragment, HintButton, KeyboardLegend, KeyboardLegendPadding } from '../kit';
import { ImageFragment } from './ImageFragment';
import { useWordsOnImages } from './useWordsOnImages';

/** The student assigns a word to each image. */
export const DNDActivity = () => {
  const { t } = useTranslation();
  const { currentActivity, isCurrentActivityComplete } = useActivityContext();
  const { instructions, instructionsTranslation } = currentActivity;
  const { isDesktop } = useDevice();
  const steps = currentActivity.steps?.filter((step) => !!step) ?? [];
  const {
    board,
    selected,
    isSolved,
    verdict,
    isHintOffered,
    hintType,
    select,
    placeWord,
    handleHintPress,
  } = useWordsOnImages(steps.map(({ word = '' }) => word));
  const { isBack } = useMoveDirection(board.placed);
  const { fontScale } = useWindowDimensions();
  const width = isDesktop ? 240 : Math.floor(Dimensions.get('window').width / 3);

  return (
    <>
      <MoveAnimations>
        <LessonPlayerFrame showContinueButton={isSolved}>
          <RequiredImages>
            <LessonAccentBanner
              style={isBack && styles.below}
              accentStyle={{ maxHeight: 160 * fontScale }}
              innerContainerStyle={styles.wide}
            >
              <LessonInstructions translation={instructionsTranslation}>
                {instructions}
              </LessonInstructions>
              <View style={styles.images}>
                {steps.map(({ image }, index) => (
                  <ImageFragment
                    key={index}
                    label={t('lp.picture', { number: index + 1 })}
                    image={image}
                    option={board.placed[index]}
                    isSelected={!isSolved && index === selected}
                    isComplete={isSolved}
                    onPress={() => select(index)}
                    imageStyle={{ width, height: width / 1.7 }}
                    fragmentStyle={{ width }}
                  />
                ))}
              </View>
            </LessonAccentBanner>
          </RequiredImages>
          {!isSolved && (
            <>
              <View style={styles.bank}>
                {board.bank.map((option, key) => (
                  <Fragment
                    key={key}
                    option={option}
                    onPress={placeWord}
                    isErrorVisible={verdict === false}
                    placeholderStyle={{ width }}
                    fragmentStyle={{ width }}
                  />
                ))}
              </View>
              {isHintOffered && (
                <HintButton
                  type={hintType}
                  colorType="gray"
                  onPress={handleHintPress}
                  containerStyle={styles.hint}
                />
              )}
              <KeyboardLegendPadding />
            </>
          )}
        </LessonPlayerFrame>
      </MoveAnimations>
      <KeyboardLegend
        templateType={TemplateType.DND}
        text={t('keyboardLegend.answer')}
        indicatorList={board.bank.map((_, key) => digitOf(key))}
        forceHide={board.placed.some(Boolean) || isCurrentActivityComplete}
      />
    </>
  );
};

const styles = StyleSheet.create({
  below: { zIndex: 0 },
  wide: { maxWidth: '100%', paddingHorizontal: 8 },
  images: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginBottom: 16 },
  bank: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: 16,
  },
  hint: { marginTop: 60 },
});
