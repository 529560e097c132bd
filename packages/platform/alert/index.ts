import { Alert } from 'react-native';

export { registerAlertRenderer, type AlertContent } from './alert-renderer';

export const showAlert = (title: string, message?: string) => Alert.alert(title, message);

/** Asks a yes-or-no question in the system's dialog. Closing the dialog counts as a no. */
export const confirmInAlert = (question: {
  title: string;
  message: string;
  yes: string;
  no: string;
}) =>
  new Promise<boolean>((answer) => {
    Alert.alert(
      question.title,
      question.message,
      [
        { text: question.no, style: 'cancel', onPress: () => answer(false) },
        { text: question.yes, onPress: () => answer(true) },
      ],
      { cancelable: true, onDismiss: () => answer(false) },
    );
  });
