import { useRoute, type RouteProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { RootParams } from '../navigation/routes';
import { useScopedNavigation } from '../ui';
import { BaseExam } from './BaseExam';
import { hasEnded, LearnositySuccessUrl } from './success-urls';
import { useExamUrl } from './useExamUrl';

const { MID_LEVEL_EXAM } = LearnositySuccessUrl;

type Level = Required<RootParams['MidLevelExam']>;

const MidLevelExam = ({ levelId, levelNum }: Level) => {
  const { t } = useTranslation();
  const { goBackTwo } = useScopedNavigation();
  const url = useExamUrl('mid-level-exam', { successUrl: MID_LEVEL_EXAM, levelId, levelNum });
  return (
    <BaseExam
      url={url}
      title={t('pageHeading.midLevelExam')}
      levelId={levelId}
      onUrlChange={(openedUrl) => hasEnded(openedUrl, MID_LEVEL_EXAM) && goBackTwo()}
    />
  );
};

export const MidLevelExamScreen = () => {
  // Renders nothing for a deep link without parameters.
  const level: Partial<Level> = useRoute<RouteProp<RootParams, 'MidLevelExam'>>().params ?? {};
  const { levelId, levelNum } = level;
  return levelId && levelNum ? <MidLevelExam levelId={levelId} levelNum={levelNum} /> : null;
};
