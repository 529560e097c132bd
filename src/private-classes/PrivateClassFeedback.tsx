import { useRoute, type RouteProp } from '@react-navigation/native';
import { showErrorToast } from '@talkvane/components';
import { PCReceivedFeedback } from '@talkvane/private-classes';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCardLayout, useCloseWhenDone } from '../ui';
import type { PrivateClassesParams } from './routes';

export const PrivateClassFeedback = () => {
  const { isCard, background, card } = useCardLayout();
  const { feedbackUUID } =
    useRoute<RouteProp<PrivateClassesParams, 'PrivateClassFeedback'>>().params;
  const [isMissing, setMissing] = useState(false);
  useCloseWhenDone(isMissing, () => showErrorToast());
  return (
    <ScrollView style={background} contentContainerStyle={styles.page}>
      <View style={[card, !isCard && styles.page]}>
        <PCReceivedFeedback feedbackUUID={feedbackUUID} onClose={() => setMissing(true)} />
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
});
