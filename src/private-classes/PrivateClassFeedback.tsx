import { useRoute, type RouteProp } from '@react-navigation/native';
import { showFailure } from '@talkvane/components';
import { PCReceivedFeedback } from '@talkvane/private-classes';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLateClose, useSheet } from '../ui';
import type { PrivateClassesParams } from './routes';

export const PrivateClassFeedback = () => {
  const { isSheet, ground, sheet } = useSheet();
  const { feedbackUUID } =
    useRoute<RouteProp<PrivateClassesParams, 'PrivateClassFeedback'>>().params;
  const [isMissing, setMissing] = useState(false);
  useLateClose(isMissing, () => showFailure());
  return (
    <ScrollView style={ground} contentContainerStyle={styles.page}>
      <View style={[sheet, !isSheet && styles.page]}>
        <PCReceivedFeedback feedbackUUID={feedbackUUID} onClose={() => setMissing(true)} />
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
});
