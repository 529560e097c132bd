import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import {
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { preferredLanguageAtom } from '@talkvane/atoms';
import {
  AnimatedCard,
  CircleIcon,
  Icon,
  InterText,
  LinkText,
  SkeletonList,
  VTButton,
  VTText,
} from '@talkvane/components';
import { useDimension, useStyledTheme } from '@talkvane/themes';
import { formatLocale, getTranslatedDay } from '@talkvane/utils';
import { useSavePlatformTourReminder } from '../schedule/useSavePlatformTourReminder';
import { usePlatformTourReservation } from '../tour/usePlatformTourReservation';
import { useEntryAnimation } from './useEntryAnimation';

type Booking = { tourReservation: Date | null };

const useIsBusy = () => {
  const { isLoadingNextTourReservation } = usePlatformTourReservation();
  const { isMutatingSlotSelected } = useSavePlatformTourReminder();
  return isLoadingNextTourReservation || isMutatingSlotSelected;
};

const squares = [
  { top: -8, right: 150, opacity: 0.5 },
  { top: 20, right: 108, opacity: 0.8 },
  { top: 50, right: 70, opacity: 0.4 },
  { top: 4, right: 58, opacity: 0.6 },
  { top: 34, right: 20, opacity: 0.9 },
  { top: -10, right: 8, opacity: 0.5 },
];

export const PTSchedulerCardHeader = ({ tourReservation, ...band }: Booking & ViewProps) => {
  const { color } = useStyledTheme();
  return (
    <View style={styles.header}>
      <View {...band} style={[styles.band, band.style]} aria-hidden>
        {squares.map((position, index) => (
          <View key={index} style={[styles.square, position]} />
        ))}
      </View>
      <CircleIcon
        name={tourReservation ? 'calendar-day' : 'calendar'}
        iconSize={32}
        backgroundColor={color.primaryLight}
        color={color.white}
        style={styles.icon}
      />
    </View>
  );
};

export const PTSchedulerCardLoading = () => {
  const { color } = useStyledTheme();
  return (
    <SkeletonList
      orientation="vertical"
      containerStyle={styles.skeleton}
      backgroundColor={color.primary}
      gradientColor={color.primaryLight}
      skeletons={[
        { height: 24, width: '40%' },
        { height: 32, width: '75%' },
        { height: 72, width: '90%' },
        { height: 42, width: '60%' },
      ]}
    />
  );
};

export const PTSchedulerCardBody = ({ tourReservation }: Booking) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMediumSize } = useDimension();
  const { width } = useWindowDimensions();
  const language = useAtomValue(preferredLanguageAtom);
  const small = isMediumSize ? 16 : 20;
  const large = isMediumSize ? 24 : 32;

  if (useIsBusy()) {
    return (
      <AnimatedCard.Body style={{ maxWidth: width / 2 - 31, minWidth: 200, paddingTop: 48 }}>
        <PTSchedulerCardLoading />
      </AnimatedCard.Body>
    );
  }
  const headline = tourReservation
    ? t('onboarding.scheduleTour.confirmation')
    : t('onboarding.scheduleTour.headline');
  const title = tourReservation
    ? `${getTranslatedDay(tourReservation, language, 'capitalize')}, ${formatLocale(tourReservation, 'HH:mm')}`
    : t('onboarding.scheduleTour.title');
  return (
    <AnimatedCard.Body style={[styles.body, isMediumSize && styles.tight]}>
      <VTText fontSize={small} color={color.white}>
        {headline}
      </VTText>
      <InterText fontSize={large} lineHeight={large * 1.25} fontType="semiBold" color={color.white}>
        {title}
      </InterText>
      {!tourReservation && (
        <VTText
          fontSize={16}
          fontType="light"
          color={color.white}
          style={!isMediumSize && styles.belowImage}
        >
          {t('onboarding.scheduleTour.description')}
        </VTText>
      )}
    </AnimatedCard.Body>
  );
};

type ActionProps = Booking & { onScheduleTourPress: () => void };

export const PTSchedulerCardActions = ({ tourReservation, onScheduleTourPress }: ActionProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMediumSize } = useDimension();
  return (
    <AnimatedCard.Actions style={styles.actions}>
      {tourReservation ? (
        <LinkText
          label={t('onboarding.scheduleTour.changeReservation')}
          fontSize={16}
          lineHeight={24}
          fontType="lightItalic"
          color={color.white}
          textStyle={styles.link}
          onPress={onScheduleTourPress}
        />
      ) : (
        <VTButton
          type="accent"
          size="huge"
          icon={() => <Icon name="clock" size={16} color={color.white} />}
          onPress={onScheduleTourPress}
        >
          {t('onboarding.scheduleTour.scheduleTour')}
        </VTButton>
      )}
      <Image
        source={require('../images/pt-calendar.png')}
        resizeMode="contain"
        aria-hidden
        style={[styles.image, isMediumSize ? styles.smallImage : styles.largeImage]}
      />
    </AnimatedCard.Actions>
  );
};

/** Shows the tour that the student has booked, or a button to book one. */
export const PTSchedulerCard = ({
  style,
  ...booking
}: ActionProps & { style?: StyleProp<ViewStyle> }) => {
  const { color } = useStyledTheme();
  const { isMediumSize } = useDimension();
  const isBusy = useIsBusy();
  return (
    <AnimatedCard
      animationRef={useEntryAnimation()}
      backgroundColor={color.primary}
      style={[isMediumSize ? styles.medium : styles.large, style]}
    >
      <PTSchedulerCardHeader tourReservation={booking.tourReservation} />
      <PTSchedulerCardBody tourReservation={booking.tourReservation} />
      {!isBusy && <PTSchedulerCardActions {...booking} />}
    </AnimatedCard>
  );
};

const styles = StyleSheet.create({
  medium: { minHeight: 410 },
  large: { flex: 1, minHeight: 452 },
  header: { height: 118 },
  band: { height: 80, backgroundColor: '#0060CC', overflow: 'hidden' },
  square: {
    position: 'absolute',
    width: 24,
    height: 24,
    borderRadius: 6,
    backgroundColor: '#0078FF',
  },
  icon: { position: 'absolute', top: 38, left: 32 },
  actions: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  // The image extends above the button's row, and shrinks if the button has a long label.
  image: { flexShrink: 1, marginBottom: -20, marginRight: -20 },
  smallImage: { width: 138, height: 126, marginTop: -64 },
  largeImage: { width: 208, height: 190, marginTop: -128 },
  belowImage: { maxWidth: '70%' },
  body: { gap: 8 },
  tight: { paddingTop: 16 },
  skeleton: { height: 220 },
  link: { textDecorationLine: 'underline' },
});
