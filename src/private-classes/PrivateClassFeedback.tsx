import { pageColumn, space, useDimension } from '@talkvane/themes';
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useToastMessage } from '@talkvane/components';
import { PCReceivedFeedback } from '@talkvane/private-classes';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import type { PrivateClassesParams } from './routes';

export const PrivateClassFeedback = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showToast } = useToastMessage();
  const { isMobile } = useDimension();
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
    <ScrollView contentContainerStyle={[styles.page, !isMobile && styles.wide]}>
      <PCReceivedFeedback feedbackUUID={feedbackUUID} onClose={close} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, ...pageColumn },
  wide: { paddingTop: space.l },
});
