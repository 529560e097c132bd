import { BodyText, type BodyTextProps } from './BodyText';

export type HeadingProps = Omit<BodyTextProps, 'size'> & {
  level: 'display' | 'title' | 'banner' | 'section' | 'subtitle';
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
