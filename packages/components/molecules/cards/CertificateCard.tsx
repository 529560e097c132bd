import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from '@talkvane/platform';
import { TrackEventTypes } from '@talkvane/shared-types';
import { usePaperTheme, useStyledTheme, vtChartColors } from '@talkvane/themes';
import { formatLocale } from '@talkvane/utils';
import { InterText } from '../../pieces/InterText';
import { NoPointerEventsView } from '../../base/NoPointerEventsView';
import { VTText } from '../../base/VTText';
import { Icon } from '../../icons/Icon';
import { LevelBadgeSvg } from '../../icons/LevelBadgeSvg';

/** The maximum font scale of the title, which only has half of the card's width. */
const MAX_TITLE_SCALE = 1.3;

type ActionProps = {
  label: string;
  icon: string;
  onPress: () => void;
  id?: string;
  style?: StyleProp<ViewStyle>;
};

const Action = ({ label, icon, onPress, id, style }: ActionProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    id={id}
    onPress={onPress}
    style={[styles.action, style]}
  >
    {/* Makes the button itself the target of presses, because analytics read the target's `id`. */}
    <NoPointerEventsView style={styles.actionContent}>
      <InterText fontSize={12}>{label}</InterText>
      <Icon name={icon} size={10} color={vtChartColors.vtBlue} style={styles.glyph} />
    </NoPointerEventsView>
  </TouchableOpacity>
);

export type CertificateLabels = Record<
  | 'certificate'
  | 'of'
  | 'completion'
  | 'proficiency'
  | 'blocked'
  | 'buttonShare'
  | 'buttonDownload',
  string
>;

type CertificateCardProps = {
  level: number;
  date?: Date;
  /** Whether the certificate isn't earned yet. */
  blocked?: boolean;
  downloadAction?: () => void;
  shareAction?: () => void;
  labels: CertificateLabels;
  blockedTextSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** The certificate of one level, to share and to download. */
export const CertificateCard = ({
  level,
  date,
  blocked = false,
  downloadAction,
  shareAction,
  labels,
  blockedTextSize = 12,
  style,
}: CertificateCardProps) => {
  const { color, font } = useStyledTheme();
  const { colors } = usePaperTheme();
  const titleColor = blocked ? colors.dark1 : colors.white;
  const line = { borderColor: color.light1 };

  return (
    <View
      style={[
        styles.card,
        { borderColor: color.backgroundVtBlue20, backgroundColor: color.white },
        style,
      ]}
    >
      <View style={styles.medal}>
        <LevelBadgeSvg size={112} blocked={blocked} />
        <VTText
          fontFamily={font}
          fontType="bold"
          fontSize={54}
          maxFontSizeMultiplier={1}
          color={color.white}
          style={styles.level}
        >
          {level}
        </VTText>
      </View>
      <LinearGradient
        colors={blocked ? [colors.light1, colors.light1] : [colors.primary, colors.primaryDark]}
        isHorizontal
        style={styles.banner}
      >
        <View style={styles.half}>
          <InterText
            fontSize={20}
            lineHeight={26}
            maxFontSizeMultiplier={MAX_TITLE_SCALE}
            color={titleColor}
          >
            {labels.certificate}
          </InterText>
          <InterText
            fontSize={16}
            lineHeight={20}
            maxFontSizeMultiplier={MAX_TITLE_SCALE}
            fontType="thin"
            color={titleColor}
          >
            {`${labels.of} ${level % 2 ? labels.completion : labels.proficiency}`}
          </InterText>
        </View>
      </LinearGradient>
      <View style={[styles.half, styles.date]}>
        {date && <InterText fontSize={16}>{formatLocale(date, "dd MMM',' yyyy")}</InterText>}
      </View>
      <View style={[styles.footer, line]}>
        {blocked && (
          <InterText fontSize={blockedTextSize} color={colors.dark1} style={styles.blocked}>
            {labels.blocked}
          </InterText>
        )}
        {!blocked && shareAction && (
          <Action
            id={TrackEventTypes.SOCIAL_SHARING_START_PROGRESS}
            label={labels.buttonShare}
            icon="share-alt"
            onPress={shareAction}
            style={[styles.share, line]}
          />
        )}
        {!blocked && downloadAction && (
          <Action label={labels.buttonDownload} icon="download" onPress={downloadAction} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { minWidth: 256, paddingTop: 24, borderWidth: 1, borderRadius: 10 },
  medal: {
    position: 'absolute',
    top: 8,
    left: 8,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  level: { position: 'absolute', marginTop: 5 },
  banner: { minHeight: 72, alignItems: 'flex-end', justifyContent: 'center' },
  half: { width: '50%', alignSelf: 'flex-end' },
  date: { minHeight: 48, justifyContent: 'center' },
  footer: { flexDirection: 'row', justifyContent: 'center', borderTopWidth: 1 },
  blocked: { paddingVertical: 8 },
  action: { flex: 1 },
  actionContent: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
  },
  glyph: { marginLeft: 4 },
  share: { borderRightWidth: 1 },
});
