import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NavigationWithin } from '../../../navigation/routes';
import { ToolboxMenu } from '../../../tools/ToolboxMenu';
import { ModalButton } from '../../../ui';
import { ActivitiesRoute, type ActivitiesParams } from '../../routes';
import { LessonSlideTypeTitle, type LessonSlide } from '../lesson';
import type { LessonPosition } from './lesson-position';

type Props = {
  slides: LessonSlide[];
  position: LessonPosition;
  /** Opens a slide by its number, which starts at 1. */
  changeSlide: (slideNumber: number) => void;
};

/** Adds a button to the screen's header that opens the list of slides. */
export const SlideListHeader = ({ slides, position, changeSlide }: Props) => {
  const navigation = useNavigation<NavigationWithin<ActivitiesParams>>();
  const openList = useEffectEvent(() =>
    navigation.navigate(ActivitiesRoute.PREVIOUS_LESSON_SLIDES, {
      lessonPreviousSlides: slides.map(({ type }, index) => ({
        slide: index + 1,
        title: LessonSlideTypeTitle[type] ?? '',
      })),
      currentSlide: position.currentSlide,
      bookmark: position.bookmarkedSlide,
      changeSlide,
    }),
  );
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <View style={styles.buttons}>
          <ModalButton iconName="list" size={20} accessibilityLabel="Slides" onPress={openList} />
          <ToolboxMenu />
        </View>
      ),
    });
  }, [navigation]);
  return null;
};

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
