import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { PCReceivedFeedback } from '@talkvane/private-classes';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { PrivateClassesParams } from './routes';

export const PrivateClassFeedback = () => {
  const navigation = useNavigation();
  const { feedbackUUID } =
    useRoute<RouteProp<PrivateClassesParams, 'PrivateClassFeedback'>>().params;
  const close = useCallback(() => {
    // The answer may come when the student has already gone elsewhere.
    if (navigation.isFocused()) navigation.goBack();
  }, [navigation]);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PCReceivedFeedback feedbackUUID={feedbackUUID} onClose={close} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, width: '100%', maxWidth: 720, alignSelf: 'center' },
});
