import { ItemNumbered, type ItemNumberedProps } from '../pieces/ItemNumbered';

type NumberedInstructionsListProps = {
  /** Each title must be unique, because it serves as a React key. */
  titles: readonly string[];
  descriptions?: readonly string[];
  theme?: ItemNumberedProps['theme'];
};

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
