import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { BodyText, Box, Colors, SkeletonBar, ThemedContainer, useColors } from '../../ui';
import { cardStep } from '../cards/card-step';
import { LiveClassSubType } from '../data/live-class';
import { LiveClassOverlay, type OverlayProps } from './LiveClassOverlay';

type FrameProps = {
  title?: string;
  description?: string;
  image?: string;
  type?: string | null;
  onOpenSlides?: () => void;
  cardStyle?: StyleProp<ViewStyle>;
  /** Rendered on top of the image. */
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
  const { fontScale } = useWindowDimensions();
  const kind = {
    [LiveClassSubType.CLASSIC]: t('studybundle.liveClasses.traditionalClass'),
    [LiveClassSubType.CASUAL]: t('studybundle.liveClasses.casualClass'),
    [LiveClassSubType.PRIVATE]: t('studybundle.liveClasses.privateClass'),
  }[type ?? ''];
  return (
    <ThemedContainer
      style={[liveClassCardStyles.card, { borderColor: separatorOnBackground }, cardStyle]}
    >
      <View style={[styles.image, { height: 154 * fontScale, backgroundColor: surface }]}>
        <Image source={{ uri: image }} style={StyleSheet.absoluteFill} resizeMode="cover" />
        {children}
      </View>
      <View style={[styles.band, { backgroundColor: primaryAccent }]}>
        <BodyText size="caption" color={Colors.onPrimary} bold>
          {kind}
        </BodyText>
      </View>
      <View style={Box.smallPaddingBox}>
        <BodyText size="row">{title}</BodyText>
        <BodyText size="small" style={styles.description}>
          {description}
        </BodyText>
        {onOpenSlides && (
          <BodyText
            size="small"
            role="link"
            color={Colors.secondary}
            style={styles.slides}
            onPress={onOpenSlides}
          >
            {t('studybundle.liveClasses.viewClassSlides')}
          </BodyText>
        )}
      </View>
    </ThemedContainer>
  );
};

const LiveClassCardLoading = ({ cardStyle }: Pick<FrameProps, 'cardStyle'>) => {
  const { separatorOnBackground } = useColors();
  return (
    <ThemedContainer
      style={[
        liveClassCardStyles.card,
        styles.loading,
        { borderColor: separatorOnBackground },
        cardStyle,
      ]}
    >
      <SkeletonBar radius={6} width="90%" height={176} />
      <SkeletonBar radius={6} width="80%" height={20} />
      <SkeletonBar radius={6} width="90%" height={30} />
      <SkeletonBar radius={6} width="50%" height={20} />
    </ThemedContainer>
  );
};

type CardProps = Omit<FrameProps, 'onOpenSlides' | 'children'> &
  OverlayProps & { openClassSlides?: () => void };

/** A live class, with the student's next step on its image. */
export const LiveClassCard = (props: CardProps) => {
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
          <LiveClassOverlay {...props} />
        </LiveClassCardRegular>
      )}
    </View>
  );
};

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
  /** Makes the image high enough for the student's next step, which is shown on top of it. */
  image: {
    minHeight: 154,
    overflow: 'hidden',
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  band: { alignItems: 'center', paddingVertical: 4 },
  description: { marginTop: 4 },
  slides: { marginTop: 10, paddingVertical: 4, alignSelf: 'flex-start' },
  loading: { gap: 10, paddingLeft: '5%', paddingTop: '5%', paddingBottom: 10 },
});
