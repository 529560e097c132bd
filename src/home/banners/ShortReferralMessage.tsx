import { Icon, TapGuard } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { BodyText, Colors, fullBleed, useColors } from '../../ui';

export const ShortReferralMessage = ({ onActionPress }: { onActionPress: () => void }) => {
  const { t } = useTranslation();
  const { primaryAquaBlue, secondaryPacificBlueDark } = useColors();
  return (
    // Ignores the second tap of a double tap on the large banner's close button. Otherwise it would press
    // this line, which replaces the banner.
    <TapGuard style={[styles.strip, fullBleed(primaryAquaBlue)]}>
      <Pressable accessibilityRole="button" onPress={onActionPress} style={styles.row}>
        <Icon name="comment-dollar" size={20} color={secondaryPacificBlueDark} />
        <BodyText size="row" color={Colors.secondaryPacificBlueDark} style={styles.text}>
          {t('home.referralProgram.shortMessage')}
        </BodyText>
      </Pressable>
    </TapGuard>
  );
};

const styles = StyleSheet.create({
  strip: { width: '100%', alignItems: 'center', paddingVertical: 6 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  text: { flexShrink: 1, marginLeft: 10 },
});
