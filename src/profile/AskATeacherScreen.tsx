import { useNavigation } from '@react-navigation/native';
import { AskATeacher } from '@talkvane/lesson-player';
import { primaryFontFamily, secondaryFontFamily, styledTheme } from '@talkvane/themes';
import { useState } from 'react';
import { Portal } from 'react-native-paper';
import LessonPlayerWrapper from '../lessons/LessonPlayerWrapper';
import { Colors } from '../ui';

/** Holds the dialog of the lessons, for a question about anything. */
const AskATeacherScreen = () => {
  const navigation = useNavigation();
  const [visible, setVisible] = useState(true);
  const close = () => {
    if (!visible) return;
    setVisible(false);
    navigation.goBack();
  };
  return <AskATeacher visible={visible} onClose={close} />;
};

/** Outside of a lesson the dialog looks like the page that led to it. */
const look = {
  colors: {
    primary: styledTheme.color.primary,
    gray: styledTheme.color.dark1,
    grayLight: Colors.primaryLight,
    darkGray: styledTheme.color.backgroundDarkGray,
  },
  fonts: { primary: { regular: primaryFontFamily.regular, bold: secondaryFontFamily.bold } },
};

export const AskATeacherWrapperScreen = () => (
  <Portal.Host>
    <LessonPlayerWrapper {...look}>
      <AskATeacherScreen />
    </LessonPlayerWrapper>
  </Portal.Host>
);
