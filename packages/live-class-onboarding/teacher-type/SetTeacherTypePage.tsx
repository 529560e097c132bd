import { Heading } from '@talkvane/components';
import { useEventEmmiter } from '@talkvane/hooks';
import { EventNames, type BilingualFallbackType, type TeacherType } from '@talkvane/shared-types';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TeacherTypeSelector } from './TeacherTypeSelector';

type Props = {
  onSave: (teacherType: TeacherType, fallback?: BilingualFallbackType) => void;
  currentTeacherType?: TeacherType;
  currentbilingualFallback?: BilingualFallbackType;
};

/** The page on which students change the kind of teacher for their live classes. */
export const SetTeacherTypePage = ({
  onSave,
  currentTeacherType,
  currentbilingualFallback,
}: Props) => {
  const { t } = useTranslation();
  const { emit } = useEventEmmiter(EventNames.GENERAL);
  return (
    <View style={styles.page}>
      <Heading level="title">{t('vtapp.lconboarding.modal.title')}</Heading>
      <TeacherTypeSelector
        onSave={onSave}
        emit={emit}
        defaultTeacherType={currentTeacherType}
        defaultBilingualFallback={currentbilingualFallback}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, gap: 15 } });
