import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, Colors, Typography } from '../../ui';
import { minutesAndSeconds } from '../cards/countdown-text';
import { LiveClassesStatus } from '../data/live-class';

type StatusProps = { status: LiveClassesStatus; style?: StyleProp<TextStyle> };

export const CountdownText = ({ status, style }: StatusProps) => {
  const { t } = useTranslation();
  const text = {
    [LiveClassesStatus.WAITING_FOR_CLASS]: t('studybundle.liveClasses.nextLiveClassMessage'),
    [LiveClassesStatus.SIGNUP_AVAILABLE]: t('studybundle.liveClasses.signUpEndMessage'),
    [LiveClassesStatus.SIGNED_UP]: t('studybundle.liveClasses.signUpEndMessage'),
  }[status as string];
  return (
    <BodyText size="small" style={style}>
      {text}
    </BodyText>
  );
};

type TimeProps = { totalSeconds: number; style?: StyleProp<TextStyle> };

export const Countdown = ({ totalSeconds, style }: TimeProps) => (
  <BodyText size="small" color={Colors.secondary} bold style={style}>
    {minutesAndSeconds(totalSeconds).join(':')}
  </BodyText>
);

/** The time until the sign-up opens or closes. Hidden once the student can join a class. */
export const LiveClassCountdown = ({
  totalSeconds,
  status,
}: TimeProps & { status: LiveClassesStatus }) => {
  if (status === LiveClassesStatus.JOINED || status === LiveClassesStatus.CLASS_READY) return null;
  return (
    <View style={styles.row}>
      <CountdownText status={status} style={Typography.h5} />
      <Countdown totalSeconds={totalSeconds} style={styles.time} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginBottom: 10 },
  time: { fontVariant: ['tabular-nums'] },
});
