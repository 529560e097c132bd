import { ItemNumbered, type ItemNumberedProps } from '../pieces/ItemNumbered';

type NumberedInstructionsListProps = {
  /** Each title must be unique. */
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
