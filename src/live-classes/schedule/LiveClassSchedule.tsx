import { hoverEffects, secondaryFontFamily } from '@talkvane/themes';
import { useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { CardList, LIST_EDGE } from '../../ui/carousel/CardList';
import { BodyText, Colors, FontAwesomePro, QueryView, useColors } from '../../ui';
import { LiveClassesStatus } from '../data/live-class';
import { LiveClassCard } from '../legacy/LiveClassCard';
import { useOpenClassSlides } from '../useOpenClassSlides';
import {
  CARD_SLOT_WIDTH,
  dayAt,
  labelShift,
  scheduleDays,
  type ScheduleDay,
  type ScheduleEntry,
} from './schedule-days';
import { useLiveClassSchedule } from './useLiveClassSchedule';
import { useLocaleDate } from '../../session/useLocaleDate';

const LABEL_HEIGHT = 48;
const placeholders: ScheduleEntry[] = ['1', '2', '3'].map((id) => ({ id }));

const LiveClassScheduleCardHeader = ({ date }: { date?: Date }) => {
  const { formatDate } = useLocaleDate();
  const { lightBackground } = useColors();
  if (!date) return null;
  return (
    <BodyText
      size="banner"
      color={Colors.primary}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.5}
      maxFontSizeMultiplier={1.3}
      style={[styles.day, { backgroundColor: lightBackground }]}
    >
      {formatDate(date, 'cccc d')}
    </BodyText>
  );
};

/** A label with the day of the cards that are currently in view. */
const FloatingLabel = ({ days, scrollX }: { days: ScheduleDay[]; scrollX: Animated.Value }) => {
  const [index, setIndex] = useState(0);
  const counts = useMemo(() => days.map(({ entries }) => entries.length), [days]);
  useEffect(() => {
    const id = scrollX.addListener(({ value }) => setIndex(dayAt(value, counts)));
    return () => scrollX.removeListener(id);
  }, [scrollX, counts]);
  const translateX = useMemo(() => scrollX.interpolate(labelShift(counts)), [scrollX, counts]);
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[styles.floating, { transform: [{ translateX }] }]}
    >
      <LiveClassScheduleCardHeader date={days[index]?.date} />
    </Animated.View>
  );
};

/** The cards of the schedule, or placeholders until `days` has loaded. */
const Cards = ({ days }: { days?: ScheduleDay[] }) => {
  const { openClassSlides } = useOpenClassSlides();
  const [scrollX] = useState(() => new Animated.Value(0));
  const renderEntry = ({ item: { liveClass, date } }: { item: ScheduleEntry }) =>
    liveClass?.title ? (
      <View>
        <View style={styles.own}>
          <LiveClassScheduleCardHeader date={date} />
        </View>
        <LiveClassCard
          title={liveClass.title}
          description={liveClass.description}
          image={liveClass.img}
          type={liveClass.subType}
          status={LiveClassesStatus.WAITING_FOR_CLASS}
          openClassSlides={
            liveClass.documentLink
              ? () => openClassSlides(liveClass.documentLink, liveClass.title)
              : undefined
          }
          cardStyle={[styles.card, styles.belowLabel]}
        />
      </View>
    ) : (
      <LiveClassCard status={LiveClassesStatus.LOADING} cardStyle={[styles.card, styles.loading]} />
    );
  return (
    <View>
      <CardList
        data={days?.flatMap(({ entries }) => entries) ?? placeholders}
        renderItem={renderEntry}
        cardWidth={CARD_SLOT_WIDTH}
        scrollX={scrollX}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        removeClippedSubviews={false}
      />
      {days && <FloatingLabel days={days} scrollX={scrollX} />}
    </View>
  );
};

const Days = () => {
  const { t } = useTranslation();
  const query = useLiveClassSchedule();
  const days = useMemo(() => scheduleDays(query.data ?? []), [query.data]);
  return (
    <QueryView
      query={query}
      skeleton={<Cards />}
      isEmpty={() => !days.length}
      empty={
        <BodyText style={styles.none}>{t('studybundle.liveClasses.classNotAvailable')}</BodyText>
      }
    >
      {() => <Cards days={days} />}
    </QueryView>
  );
};

type ButtonProps = { onPress: () => void; oppened?: boolean };

const LiveClassScheduleButton = ({ onPress, oppened = false }: ButtonProps) => {
  const { t } = useTranslation();
  const { onBackground } = useColors();
  return (
    <Pressable
      {...hoverEffects.row}
      accessibilityRole="button"
      aria-expanded={oppened}
      hitSlop={12}
      onPress={onPress}
      style={styles.header}
    >
      <BodyText size="row" style={secondaryFontFamily.semiBold}>
        {t('studybundle.liveClasses.weeklyScheduleButton')}
      </BodyText>
      <FontAwesomePro
        name={oppened ? 'chevronDown' : 'chevronRight'}
        size={16}
        color={onBackground}
      />
    </Pressable>
  );
};

/** The classes of this week, collapsed at first. */
export const LiveClassSchedule = () => {
  const { borderAlternative, lightBackground } = useColors();
  const [oppened, setOppened] = useState(false);
  return (
    <View
      style={[styles.panel, { borderColor: borderAlternative, backgroundColor: lightBackground }]}
    >
      <LiveClassScheduleButton oppened={oppened} onPress={() => setOppened(!oppened)} />
      {oppened && <Days />}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 16,
    marginBottom: 20,
    borderRadius: 8,
    borderWidth: 1,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
  },
  none: { paddingHorizontal: 15, paddingBottom: 15 },
  card: { width: 220 },
  belowLabel: { marginTop: LABEL_HEIGHT },
  loading: { marginTop: 12 },
  own: { position: 'absolute', top: 0, left: 0 },
  floating: { position: 'absolute', top: 0, left: LIST_EDGE },
  day: { marginTop: 10, paddingHorizontal: 10, width: CARD_SLOT_WIDTH },
});
