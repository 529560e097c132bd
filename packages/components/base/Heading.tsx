import { BodyText, type BodyTextProps } from './BodyText';

type HeadingProps = Omit<BodyTextProps, 'size'> & {
  /** `display` and `title` for a page, the others for what lies on it. */
  level: NonNullable<BodyTextProps['size']>;
};

/** What a page or a part of it is called. */
export const Heading = ({ level, ...rest }: HeadingProps) => (
  <BodyText
    accessibilityRole="header"
    aria-level={level === 'display' || level === 'title' ? 1 : 2}
    size={level}
    {...rest}
  />
);
