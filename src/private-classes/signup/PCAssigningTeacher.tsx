import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useAnnounced } from '@talkvane/platform';
import { secondaryFontFamily } from '@talkvane/themes';
import { BodyText, Colors, FontAwesomeProSolid, useColors } from '../../ui';
import { AnimatedRipple } from '../../live-classes/cards/AnimatedRipple';

export const PCAssigningTeacher = () => {
  const { t } = useTranslation();
  const { background, secondary } = useColors();
  const message = t('vtapp.studybundle.gc.assigningTeacher');
  useAnnounced(message);
  return (
    <View style={styles.column}>
      <View style={[styles.disc, { backgroundColor: background }]}>
        <AnimatedRipple size={70} color={background} />
        <AnimatedRipple size={70} color={background} delay={800} />
        <FontAwesomeProSolid name="user" size={18} color={secondary} />
      </View>
      <BodyText
        size="row"
        aria-live="polite"
        color={Colors.onPrimary}
        centered
        style={secondaryFontFamily.semiBold}
      >
        {message}
      </BodyText>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 40, gap: 50 },
  disc: {
    width: 70,
    height: 70,
    borderRadius: 35,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
