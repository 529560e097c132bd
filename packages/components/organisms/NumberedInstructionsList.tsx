import { ItemNumbered, type ItemNumberedProps } from '../pieces/ItemNumbered';

type NumberedInstructionsListProps = {
  /** Titles that differ from each other. */
  titles: readonly string[];
  descriptions?: readonly string[];
  theme?: ItemNumberedProps['theme'];
};

/** Steps in their order, numbered from 1. */
export const NumberedInstructionsList = ({
  titles,
  descriptions = [],
  theme = 'default',
}: NumberedInstructionsListProps) =>
  titles.map((title, index) => (
    <ItemNumbered
      key={title}
      number={index + 1}
      title={title}
      description={descriptions[index]}
      theme={theme}
    />
  ));
