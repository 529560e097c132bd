import { useNavigation } from '@react-navigation/native';
import { AskATeacher } from '@talkvane/lesson-player';
import { useState } from 'react';
import { Portal } from 'react-native-paper';

/** Shows the lessons' "Ask a teacher" dialog as a screen, for questions about anything. */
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

export const AskATeacherWrapperScreen = () => (
  <Portal.Host>
    <AskATeacherScreen />
  </Portal.Host>
);
