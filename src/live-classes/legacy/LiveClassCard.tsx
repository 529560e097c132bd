import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  ActivityIndicator,
  Image,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Skeleton } from '@talkvane/components';
import {
  Box,
  FontAwesomePro,
  FontAwesomeProLight,
  ThemedContainer,
  ThemedText,
  Typography,
  useColors,
} from '../../ui';
import { cardStep } from '../cards/card-step';
import { LCRevampButton } from '../cards/LCRevampButton';
import {
  LiveClassSubType,
  type LiveClassesStatus,
  type LiveClassStatusType,
} from '../data/live-class';

type FrameProps = {
  title?: string;
  description?: string;
  image?: string;
  type?: string | null;
  onOpenSlides?: () => void;
  cardStyle?: StyleProp<ViewStyle>;
  /** Lies over the picture. */
  children?: ReactNode;
};

export const LiveClassCardRegular = ({
  title,
  description,
  image,
  type,
  onOpenSlides,
  cardStyle,
  children,
}: FrameProps) => {
  const { t } = useTranslation();
  const { separatorOnBackground, surface, primaryAccent } = useColors();
  const kind = {
    [LiveClassSubType.CLASSIC]: t('studybundle.liveClasses.traditionalClass'),
    [LiveClassSubType.CASUAL]: t('studybundle.liveClasses.casualClass'),
    [LiveClassSubType.PRIVATE]: t('studybundle.liveClasses.privateClass'),
  }[type ?? ''];
  return (
    <ThemedContainer
      style={[liveClassCardStyles.card, { borderColor: separatorOnBackground }, cardStyle]}
    >
      <View style={[styles.picture, { backgroundColor: surface }]}>
        <Image source={{ uri: image }} style={StyleSheet.absoluteFill} resizeMode="cover" />
        {children}
      </View>
      <View style={[styles.band, { backgroundColor: primaryAccent }]}>
        <ThemedText type="onPrimary" style={[Typography.small, Typography.bold]}>
          {kind}
        </ThemedText>
      </View>
      <View style={Box.smallPaddingBox}>
        <ThemedText style={Typography.h4}>{title}</ThemedText>
        <ThemedText style={styles.description}>{description}</ThemedText>
        {onOpenSlides && (
          <ThemedText role="link" type="secondary" style={styles.slides} onPress={onOpenSlides}>
            {t('studybundle.liveClasses.viewClassSlides')}
          </ThemedText>
        )}
      </View>
    </ThemedContainer>
  );
};

const LockOverlay = ({ message }: { message: string }) => {
  const { primary, onPrimary } = useColors();
  return (
    <View style={styles.overlay}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: primary, opacity: 0.75 }]} />
      <FontAwesomePro name="lock" size={30} color={onPrimary} />
      <ThemedText type="onPrimary" style={[Typography.bold, Typography.centered]}>
        {message}
      </ThemedText>
    </View>
  );
};

const MessageOverlay = ({ message, children }: { message: string; children: ReactNode }) => (
  <View style={[styles.overlay, { backgroundColor: useColors().primaryLight }]}>
    <ThemedText style={[Typography.small, Typography.centered, styles.message]}>
      {message}
    </ThemedText>
    {children}
  </View>
);

const LiveClassCardLoading = ({ cardStyle }: Pick<FrameProps, 'cardStyle'>) => {
  const { loadingSkeleton, loadingSkeletonHighlight, separatorOnBackground } = useColors();
  const bar = {
    radius: 6,
    sweepMs: 1200,
    backgroundColor: loadingSkeleton,
    gradientColor: loadingSkeletonHighlight,
  };
  return (
    <ThemedContainer
      style={[
        liveClassCardStyles.card,
        styles.loading,
        { borderColor: separatorOnBackground },
        cardStyle,
      ]}
    >
      <Skeleton {...bar} width="90%" height={176} />
      <Skeleton {...bar} width="80%" height={20} />
      <Skeleton {...bar} width="90%" height={30} />
      <Skeleton {...bar} width="50%" height={20} />
    </ThemedContainer>
  );
};

type CardProps = Omit<FrameProps, 'onOpenSlides' | 'children'> & {
  /** Of all classes together. */
  status?: LiveClassesStatus;
  itemStatus?: LiveClassStatusType | null;
  onSignup?: () => unknown;
  onSignupConfirm?: () => unknown;
  onSignupCancel?: () => unknown;
  onJoin?: () => unknown;
  onRejoin?: () => unknown;
  openClassSlides?: () => void;
};

const nothing = () => {};

const Overlay = ({
  status,
  itemStatus,
  type,
  onSignup = nothing,
  onSignupConfirm = nothing,
  onSignupCancel = nothing,
  onJoin = nothing,
  onRejoin = nothing,
}: CardProps) => {
  const { t } = useTranslation();
  const { primary, onBackgroundAlt } = useColors();
  switch (cardStep(status, itemStatus)) {
    case 'complete':
      return (
        <LockOverlay
          message={t(
            type === LiveClassSubType.PRIVATE
              ? 'privateClasses.completedMessage'
              : 'groupClasses.completedMessage',
          )}
        />
      );
    case 'taken':
      return <LockOverlay message={t('studybundle.liveClasses.registerLockMessage')} />;
    case 'locked':
      return <LockOverlay message={t('studybundle.liveClasses.enrollLockMessage')} />;
    case 'rejoin':
      return (
        <MessageOverlay message={t('studybundle.liveClasses.rejoinMessage')}>
          <LCRevampButton onPress={onRejoin}>
            {t('studybundle.liveClasses.rejoinButton')}
          </LCRevampButton>
        </MessageOverlay>
      );
    case 'join':
      return (
        <MessageOverlay message={t('studybundle.liveClasses.joinMessage')}>
          <LCRevampButton onPress={onJoin}>{t('studybundle.liveClasses.joinLink')}</LCRevampButton>
        </MessageOverlay>
      );
    case 'teacher':
      return (
        <MessageOverlay message={t('studybundle.liveClasses.assignTeacher')}>
          <ActivityIndicator size="small" color={primary} />
        </MessageOverlay>
      );
    case 'confirm':
      return (
        <MessageOverlay message={t('studybundle.liveClasses.confirmation.line')}>
          <LCRevampButton onPress={onSignupConfirm}>
            {t('studybundle.liveClasses.confirmation.requestClass')}
          </LCRevampButton>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('buttons.CANCEL')}
            onPress={onSignupCancel}
            style={styles.cancel}
          >
            <FontAwesomeProLight name="times" size={18} color={onBackgroundAlt} />
          </Pressable>
        </MessageOverlay>
      );
    case 'signup':
      return (
        <View style={[styles.overlay, styles.low]}>
          <LCRevampButton onPress={onSignup}>
            {t('studybundle.liveClasses.signUpButton')}
          </LCRevampButton>
        </View>
      );
    default:
      return null;
  }
};

/** One live class, with what the student can do about it. */
export const LiveClassCard = memo(function LiveClassCard(props: CardProps) {
  const { title, description, image, type, cardStyle, openClassSlides, status, itemStatus } = props;
  return (
    <View style={liveClassCardStyles.cardContainer}>
      {cardStep(status, itemStatus) === 'loading' ? (
        <LiveClassCardLoading cardStyle={cardStyle} />
      ) : (
        <LiveClassCardRegular
          {...{ title, description, image, type, cardStyle }}
          onOpenSlides={openClassSlides}
        >
          <Overlay {...props} />
        </LiveClassCardRegular>
      )}
    </View>
  );
});

export const liveClassCardStyles = StyleSheet.create({
  cardContainer: {
    flexDirection: 'column',
    paddingHorizontal: 10,
    paddingBottom: 15,
    overflow: 'hidden',
  },
  card: { width: 250, borderRadius: 6, borderWidth: 1 },
});

const styles = StyleSheet.create({
  picture: {
    height: 154,
    overflow: 'hidden',
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  band: { alignItems: 'center', paddingVertical: 4 },
  description: { fontSize: 14, lineHeight: 20, marginTop: 4 },
  slides: { marginTop: 10, paddingVertical: 4, alignSelf: 'flex-start' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 15,
  },
  low: { justifyContent: 'flex-end' },
  message: { fontSize: 14, lineHeight: 20 },
  cancel: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  loading: { gap: 10, paddingLeft: '5%', paddingVertical: '5%' },
});
