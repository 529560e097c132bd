import { BodyText, type BodyTextProps } from './BodyText';

type HeadingProps = Omit<BodyTextProps, 'size'> & {
  /** `display` and `title` are for page titles, the other levels for headings within a page. */
  level: NonNullable<BodyTextProps['size']>;
};

/** A page title or section heading, which screen readers announce as a heading. */
export const Heading = ({ level, ...rest }: HeadingProps) => (
  <BodyText
    accessibilityRole="header"
    aria-level={level === 'display' || level === 'title' ? 1 : 2}
    size={level}
    {...rest}
  />
);
