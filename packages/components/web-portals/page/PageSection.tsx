import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { rgba, useStyledTheme } from '@talkvane/themes';
import { Loading } from '../../base/Loading';
import { InterText } from '../../pieces/InterText';

type PageSectionHeaderProps = {
  title?: string;
  subtitle?: string;
  headerRight?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export const PageSectionHeader = memo(function PageSectionHeader({
  title,
  subtitle,
  headerRight,
  style,
}: PageSectionHeaderProps) {
  const { color } = useStyledTheme();
  return (
    <View style={[styles.header, !!title && styles.titled, style]}>
      <View style={styles.texts}>
        {!!title && (
          <InterText
            accessibilityRole="header"
            fontType="semiBold"
            fontSize={20}
            color={color.text}
          >
            {title}
          </InterText>
        )}
        {!!subtitle && (
          <InterText fontSize={16} color={color.dark3}>
            {subtitle}
          </InterText>
        )}
      </View>
      {headerRight}
    </View>
  );
});

export type PageSectionProps = Omit<PageSectionHeaderProps, 'style'> & {
  children?: ReactNode;
  minHeight?: number;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
};

/** A card for one section of a portal's page. */
export const PageSection = ({
  children,
  title,
  subtitle,
  headerRight,
  minHeight,
  isLoading,
  style,
  headerStyle,
}: PageSectionProps) => {
  const { color } = useStyledTheme();
  return (
    <View
      style={[
        styles.card,
        {
          minHeight,
          backgroundColor: color.white,
          boxShadow: `0 2px 2px ${rgba(color.black, 0.15)}`,
        },
        style,
      ]}
    >
      {!!(title || subtitle || headerRight || headerStyle) && (
        <PageSectionHeader
          title={title}
          subtitle={subtitle}
          headerRight={headerRight}
          style={headerStyle}
        />
      )}
      {isLoading ? <Loading size="large" style={styles.loading} /> : children}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    padding: 40,
    marginBottom: 40,
    borderRadius: 14,
  },
  // Keeps menus that open from the header in front of the section's content.
  header: { flexDirection: 'row', zIndex: 1 },
  titled: { marginBottom: 30 },
  texts: { flex: 1 },
  loading: { flexGrow: 1 },
});
