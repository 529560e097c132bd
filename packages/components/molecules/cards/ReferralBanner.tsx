import { StyleSheet, View } from 'react-native';
import { Trans, useTranslation } from 'react-i18next';
import { useDimension, usePaperTheme, vtChartColors } from '@talkvane/themes';
import { Loading } from '../../base/Loading';
import { VTButton } from '../../base/VTButton';
import { VTText } from '../../base/VTText';
import { Icon } from '../../icons/Icon';

export type ReferralBannerProps = {
  onReferralPress?: () => void;
  messageType?: 'long' | 'short';
  /** The bonus, already formatted with its currency. */
  referralBonusAmount?: string;
  isLoading?: boolean;
};

const messageKey = (amount?: string, type?: 'long' | 'short') => {
  if (!amount) return 'home.referralProgram.shortMessage';
  return type === 'short'
    ? 'home.referralProgram.messageInterpolated'
    : 'home.referralProgram.longMessageInterpolated';
};

const { aquaBlue, pacificDark } = vtChartColors;

/** Invites the student to refer a friend for a bonus. */
export const ReferralBanner = ({
  onReferralPress,
  messageType = 'long',
  referralBonusAmount,
  isLoading,
}: ReferralBannerProps) => {
  const { t } = useTranslation();
  const { colors } = usePaperTheme();
  const { isMobile } = useDimension();
  return (
    <View style={[styles.banner, !isMobile && styles.wide]}>
      <View style={[styles.invitation, isMobile && styles.fullWidth]}>
        <Icon name="comment-dollar" size={20} color={pacificDark} />
        {isLoading ? (
          <Loading color={colors.accent} />
        ) : (
          <VTText fontSize={16} color={pacificDark} style={isMobile ? styles.rest : styles.text}>
            <Trans
              t={t}
              i18nKey={messageKey(referralBonusAmount, messageType)}
              values={{ amount: referralBonusAmount }}
              components={{ b: <VTText fontSize={16} fontType="bold" color={pacificDark} /> }}
            />
          </VTText>
        )}
      </View>
      <VTButton size="small" type="accent" onPress={onReferralPress}>
        {t('home.referralProgram.action')}
      </VTButton>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: aquaBlue,
  },
  wide: { flexDirection: 'row' },
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 12, flexShrink: 1 },
  fullWidth: { width: '100%' },
  text: { flexShrink: 1 },
  rest: { flex: 1 },
});
