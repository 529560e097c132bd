import type { ReactNode } from 'react';
import {
  BackgroundImage,
  ErrorMessage,
  PillButton,
  TapGuard,
  useCloseOnBack,
} from '@talkvane/components';
import { useDimension, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LessonCardList } from './lessons/LessonCardList';
import { LevelCardList } from './levels/LevelCardList';
import { UnitIndexHeader } from './UnitIndexHeader';
import { useUnitIndexContext } from './UnitIndexProvider';

const tile: ImageSourcePropType = require('./assets/bg-tile.png');

const TiledBackground = ({ children }: { children: ReactNode }) => (
  <BackgroundImage
    source={tile}
    resizeMode="repeat"
    style={[styles.background, { backgroundColor: useStyledTheme().color.lightPrimary }]}
  >
    {children}
  </BackgroundImage>
);

/** The whole course: its levels, their units and the lessons of each. */
export const UnitIndex = ({ onCloseMobile }: { onCloseMobile: () => void }) => {
  const { t } = useTranslation();
  const { isMobile } = useDimension();
  const { top } = useSafeAreaInsets();
  const { isErrorLevels, refetchLevels, isErrorProgress, refetchProgress, ...index } =
    useUnitIndexContext();
  const { selectedLevel, selectedUnit, setSelectedUnit, lessons } = index;

  const unitPage = isMobile && selectedLevel && selectedUnit && (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.lessons}
      contentContainerStyle={{ paddingTop: top, paddingBottom: 60 }}
    >
      <LessonCardList level={selectedLevel} unit={selectedUnit} lessons={lessons} />
    </ScrollView>
  );
  // On phones, an open unit covers the list of units, so the back button closes it first.
  useCloseOnBack(!!unitPage, () => setSelectedUnit(undefined));
  return (
    // Ignores the second tap of a double tap, which would hit the unit or lesson that has just appeared.
    <TapGuard resetKey={`${selectedLevel?.id} ${selectedUnit?.id}`} style={styles.page}>
      {!unitPage && <UnitIndexHeader title={t('lp.unitIndex.pageTitle')} onClose={onCloseMobile} />}
      <TiledBackground>
        {unitPage ||
          (isErrorLevels || isErrorProgress ? (
            <>
              <ErrorMessage message="There was an error loading the Unit Index" />
              <PillButton
                kind="outlined"
                title={t('vtapp.shell.tryAgain')}
                onPress={() =>
                  Promise.all([
                    isErrorLevels && refetchLevels(),
                    isErrorProgress && refetchProgress(),
                  ])
                }
              />
            </>
          ) : (
            <LevelCardList />
          ))}
      </TiledBackground>
    </TapGuard>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  lessons: { flex: 1, width: '100%' },
  background: { flex: 1, alignItems: 'center' },
});
