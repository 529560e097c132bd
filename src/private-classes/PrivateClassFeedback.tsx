import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useToastMessage } from '@talkvane/components';
import { PCReceivedFeedback } from '@talkvane/private-classes';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSheet } from '../ui';
import type { PrivateClassesParams } from './routes';

export const PrivateClassFeedback = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showToast } = useToastMessage();
  const { isSheet, ground, sheet } = useSheet();
  const { feedbackUUID } =
    useRoute<RouteProp<PrivateClassesParams, 'PrivateClassFeedback'>>().params;
  const isInFront = useIsFocused();
  const close = useCallback(() => {
    // What the student went on to stays; the way back then leads further.
    if (!isInFront) return;
    showToast({ message: t('errors.unablePerformAction'), type: 'error' });
    navigation.goBack();
  }, [isInFront, navigation, showToast, t]);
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
