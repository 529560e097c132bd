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
  new Promise<boolean>((resolve) => {
    Alert.alert(
      question.title,
      question.message,
      [
        { text: question.no, style: 'cancel', onPress: () => resolve(false) },
        { text: question.yes, onPress: () => resolve(true) },
      ],
      { cancelable: true, onDismiss: () => resolve(false) },
    );
  });
