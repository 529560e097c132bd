import { Alert } from 'react-native';

export { drawAlerts, type DrawnAlert } from './drawn';

/** Tells something in the system's own window, with a button to close it. */
export const showAlert = (title: string, message?: string) => Alert.alert(title, message);

/** Asks in the system's own window; leaving it counts as a no. */
export const askInAlert = (question: { title: string; message: string; yes: string; no: string }) =>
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
