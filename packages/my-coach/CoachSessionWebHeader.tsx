import { studentProfileAtom } from '@talkvane/atoms';
import { BodyText, IconButton } from '@talkvane/components';
import { space, useStyledTheme } from '@talkvane/themes';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

/** Header of the booking page. Only the school's web portals use it. */
export const CoachSessionWebHeader = ({ onBackPress }: { onBackPress: () => void }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const teamName = useAtomValue(studentProfileAtom)?.companyName;
  return (
    <View style={[styles.bar, { borderColor: color.border }]}>
      <IconButton
        testID="back-button"
        name="arrow-left"
        color={color.dark1}
        onPress={onBackPress}
      />
      <BodyText testID="title-text" size="row" style={styles.title}>
        {t('vtapp.b2bGroupClasses.banner.title', { teamName })}
      </BodyText>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderBottomWidth: 1,
  },
  title: { flex: 1 },
});
