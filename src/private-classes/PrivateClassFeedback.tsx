import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { showFailure } from '@talkvane/components';
import { PCReceivedFeedback } from '@talkvane/private-classes';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSheet } from '../ui';
import type { PrivateClassesParams } from './routes';

export const PrivateClassFeedback = () => {
  const navigation = useNavigation();
  const { isSheet, ground, sheet } = useSheet();
  const { feedbackUUID } =
    useRoute<RouteProp<PrivateClassesParams, 'PrivateClassFeedback'>>().params;
  const isInFront = useIsFocused();
  const close = useCallback(() => {
    // What the student went on to stays; the way back then leads further.
    if (!isInFront) return;
    showFailure();
    navigation.goBack();
  }, [isInFront, navigation]);
  return (
    <ScrollView style={ground} contentContainerStyle={styles.page}>
      <View style={[sheet, !isSheet && styles.page]}>
        <PCReceivedFeedback feedbackUUID={feedbackUUID} onClose={close} />
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
});
