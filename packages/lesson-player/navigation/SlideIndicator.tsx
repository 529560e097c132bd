import { ThemedText2 } from '../pieces';

/** How many slides are done, of how many. */
export const SlideIndicator = ({
  current = 0,
  total = 0,
}: {
  current?: number;
  total?: number;
}) => <ThemedText2 fontSize={18}>{`${current} / ${total}`}</ThemedText2>;
