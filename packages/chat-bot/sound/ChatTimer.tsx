import { BodyText } from '@talkvane/components';

/** For example, 65500 ms is "1:05". */
const formatDuration = (millis: number | undefined) => {
  if (!Number.isFinite(millis)) return '';
  const seconds = Math.floor(millis! / 1000);
  return `${Math.floor(seconds / 60)}:${`${seconds % 60}`.padStart(2, '0')}`;
};

type Props = { durationMillis?: number; color?: string };

export const ChatTimer = ({ durationMillis, color = '#FFFFFF' }: Props) => {
  const text = formatDuration(durationMillis);
  return text ? (
    <BodyText size="small" color={color}>
      {text}
    </BodyText>
  ) : null;
};
