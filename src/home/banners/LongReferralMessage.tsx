import { Loading } from '@talkvane/components';
import { secondaryFontFamily, textOfSize } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Dimensions, Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { halfRow } from '../width';
import { BodyText, Button, Colors, FontAwesomeProSolid, useColors } from '../../ui';

type Props = {
  onActionPress: () => void;
  onClose: () => void;
  referralBonusAmount: string;
  isLoadingBonus: boolean;
};

/** From this window width on, two banners fit into a row, and this one shows an image. */
const TWO_BANNERS = 900;

const fontSize = Dimensions.get('window').width >= 350 ? 16 : 14;

export const LongReferralMessage = ({
  onActionPress,
  onClose,
  referralBonusAmount,
  isLoadingBonus,
}: Props) => {
  const { t } = useTranslation();
  const { width, fontScale } = useWindowDimensions();
  const isWide = width >= TWO_BANNERS;
  const { background, primaryAquaBlue, secondary } = useColors();
  return (
    <View style={[styles.block, { backgroundColor: background }]}>
      <View style={[styles.panel, { backgroundColor: primaryAquaBlue }]}>
        {isWide && (
          <Image
            source={require('../../assets/images/home/gift.png')}
            aria-hidden
            style={styles.gift}
          />
        )}
        {isLoadingBonus ? (
          <Loading color={secondary} style={styles.loading} />
        ) : (
          <BodyText
            color={Colors.secondaryPacificBlueDark}
            style={[styles.text, { flexBasis: 110 * fontScale }]}
          >
            {referralBonusAmount
              ? t('home.referralProgram.messageInterpolated', {
                  // Non-breaking spaces keep the amount and its currency on one line.
                  amount: referralBonusAmount.replaceAll(' ', '\u00a0'),
                })
              : t('home.referralProgram.shortMessage')}
          </BodyText>
        )}
        <Button rounded color={secondary} size={fontSize} onPress={onActionPress}>
          {t('home.referralProgram.action')}
        </Button>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('vtapp.shell.close')}
        hitSlop={13}
        onPress={onClose}
        style={styles.close}
      >
        <FontAwesomeProSolid name="times" size={12} color="black" />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { ...halfRow, paddingTop: 20, paddingHorizontal: 20 },
  panel: {
    alignContent: 'center',
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 8,
  },
  gift: { width: 44, height: 44 },
  // As high as two lines of text, so that the banner keeps its height when the text replaces the spinner.
  loading: { flex: 1, alignItems: 'flex-start', minHeight: fontSize * 2.7, marginLeft: 24 },
  // Lets a wide button wrap below the text.
  text: {
    ...secondaryFontFamily.bold,
    ...textOfSize(fontSize),
    flexGrow: 1,
    flexShrink: 1,
  },
  close: {
    position: 'absolute',
    top: 3,
    right: 3,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#bdbdbd',
    borderRadius: 12,
    backgroundColor: 'white',
  },
});
