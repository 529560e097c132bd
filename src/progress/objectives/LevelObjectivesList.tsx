import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { HomeSectionType } from '../../home/section-type';
import { ActivitiesRoute, homeStackParams, RootRoute, TabRoute } from '../../navigation/routes';
import { useLocaleTranslate, type UserProgress } from '../../session';
import { LevelObjectivesItem } from './LevelObjectivesItem';

type Props = { progress: UserProgress; hasLiveClassAccess: boolean };

/** The level's objectives. Each links to the place where the student works on it. */
export const LevelObjectivesList = ({ progress, hasLiveClassAccess }: Props) => {
  const { t, tCapitalizeFirstWord } = useLocaleTranslate();
  const { navigate } = useNavigation();
  const goToSection = (section: HomeSectionType) => () =>
    navigate(TabRoute.HOME_STACK, homeStackParams(section));
  const label = `${t('progress.continueModule')}\u00a0»`;
  return (
    <View style={styles.list}>
      {hasLiveClassAccess && (
        <LevelObjectivesItem
          currentValue={progress.liveClassTaken}
          maxValue={progress.liveClassRequired}
          currentPercentage={progress.liveClassProgressPercent}
          title={t('progress.liveClasses')}
          label={label}
          fillColor="#0085ff"
          onLabelPress={goToSection(HomeSectionType.LIVECLASS)}
        />
      )}
      <LevelObjectivesItem
        currentValue={progress.unitTaken}
        maxValue={progress.unitRequired}
        currentPercentage={progress.unitProgressPercent}
        title={tCapitalizeFirstWord('progress.units')}
        label={label}
        subLabel={`${t('lp.unitIndex.cta')}\u00a0»`}
        fillColor="#a0c13a"
        onLabelPress={goToSection(HomeSectionType.LESSON)}
        onSubLabelPress={() =>
          navigate(RootRoute.ACTIVITIES, { screen: ActivitiesRoute.UNIT_INDEX })
        }
      />
      <LevelObjectivesItem
        currentValue={progress.practiceTaken}
        maxValue={progress.practiceRequired}
        currentPercentage={progress.practiceProgressPercent}
        title={t('progress.practiceHours')}
        label={label}
        fillColor="#f228c1"
        onLabelPress={goToSection(HomeSectionType.PRONUNCIATIONS)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ list: { gap: 15 } });
