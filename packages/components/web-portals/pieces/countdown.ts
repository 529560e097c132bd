import { useLatest } from '@talkvane/utils';
import { useEffect, useState } from 'react';

const SECOND_MS = 1000;

type CountdownOptions = {
  timeoutMs?: number;
  /** Restarts the countdown after zero, so that it never finishes. */
  loop?: boolean;
  enabled?: boolean;
  /**
   * Called one second after the countdown has reached zero. Pass the same function in every render, because
   * each new one delays the countdown by up to a second.
   */
  onFinish?: () => void;
};

/** Counts down in whole seconds. */
export const useCountdown = ({
  timeoutMs = 0,
  loop = false,
  enabled = false,
  onFinish,
}: CountdownOptions) => {
  const seconds = Math.floor(timeoutMs / SECOND_MS);
  const [state, setState] = useState({ timeoutMs, left: seconds });
  const [round, setRound] = useState(0);
  if (!Object.is(state.timeoutMs, timeoutMs)) {
    setState({ timeoutMs, left: timeoutMs ? seconds : state.left });
  }
  const countdown = state.left;

  const latest = useLatest(countdown);

  useEffect(() => {
    if (!enabled) return;
    const count = (left: number) => {
      // Updates the ref at once, because the next tick may come before the next render.
      latest.current = left;
      setState({ timeoutMs, left });
    };
    const ticker = setInterval(() => {
      if (latest.current > 0) return count(latest.current - 1);
      if (loop) return count(seconds);
      clearInterval(ticker);
      onFinish?.();
    }, SECOND_MS);
    return () => clearInterval(ticker);
  }, [enabled, loop, timeoutMs, seconds, onFinish, round, latest]);

  const restart = () => {
    // The interval stops at zero. A new `round` starts it again.
    if (countdown <= 0) setRound(round + 1);
    setState({ timeoutMs, left: seconds });
  };
  return { countdown, finished: countdown <= 0, restart };
};

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

export const useFormattedCountdown = (options: CountdownOptions) => {
  const { countdown, finished, restart } = useCountdown(options);
  return {
    days: twoDigits(countdown / 86_400),
    hours: twoDigits((countdown % 86_400) / 3600),
    minutes: twoDigits((countdown % 3600) / 60),
    seconds: twoDigits(countdown % 60),
    finished,
    restart,
  };
};
