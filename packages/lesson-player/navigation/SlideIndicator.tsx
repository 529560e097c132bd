import { ThemedText2 } from '../pieces';

/** The number of completed slides and of all slides. */
export const SlideIndicator = ({
  current = 0,
  total = 0,
}: {
  current?: number;
  total?: number;
}) => <ThemedText2 fontSize={18}>{`${current} / ${total}`}</ThemedText2>;
