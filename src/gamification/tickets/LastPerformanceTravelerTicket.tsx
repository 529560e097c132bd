import { centeredText } from '@talkvane/themes';
import { BackgroundImage } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { useConfigContext } from '../../config';
import { BodyText, Colors, Heading } from '../../ui';
import { getGameImageUrl } from '../game';
import { useGameData } from '../GamificationProvider';
import { getLeaderboardDataDisplay } from './result-display';
import { Ticket } from './Ticket';
import { TicketBox } from './TicketBox';
import { usePromotedRankCount } from './usePromotedRankCount';

/** The result of the student's last leader board, shown until they join a new one. */
export const LastPerformanceTravelerTicket = (props: { onActionPress: () => void }) => {
  const { t } = useTranslation();
  const { leagues, gameProfile } = useGameData();
  const { s3RootBucket } = useConfigContext().config;
  const top = usePromotedRankCount();
  if (!leagues?.length || !gameProfile) return null;

  const display = getLeaderboardDataDisplay(gameProfile.lastLeaderBoardResult);
  const league = leagues.find(({ id }) => id === gameProfile.leagueId);
  return (
    <Ticket>
      <BackgroundImage
        source={display.backgroundImage}
        resizeMode="contain"
        imageStyle={styles.image}
        style={styles.scene}
      >
        {!!league && (
          <Image
            source={{ uri: getGameImageUrl(s3RootBucket, 'leagues/highres', league.uuid) }}
            accessibilityLabel={league.name}
            resizeMode="contain"
            style={styles.badge}
          />
        )}
      </BackgroundImage>
      <TicketBox
        action={{ title: t(display.ctaKey), onPress: props.onActionPress }}
        style={styles.box}
      >
        <Heading level="section" centered>
          {t(display.titleKey)}
        </Heading>
        <BodyText color={Colors.onBackgroundAlt} style={styles.text}>
          {t(display.descriptionKey, { top })}
        </BodyText>
      </TicketBox>
    </Ticket>
  );
};

const BOX_OVERLAP = 34;

const styles = StyleSheet.create({
  // Has the aspect ratio of the background images. The text box covers their lower edge, so the padding keeps
  // the badge above the box.
  scene: {
    aspectRatio: 1050 / 690,
    alignItems: 'center',
    marginTop: 10,
    paddingBottom: BOX_OVERLAP,
  },
  image: { borderRadius: 14 },
  badge: { width: 100, height: 180, marginVertical: 'auto' },
  box: { marginTop: -BOX_OVERLAP, marginHorizontal: 12 },
  text: { marginTop: 5, marginBottom: 12, ...centeredText },
});
