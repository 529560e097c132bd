import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { BackButton } from '../../base/BackButton';
import { RoundPanel } from '../../base/RoundPanel';
import { VTText } from '../../base/VTText';

type CenteredPanelProps = {
  header?: string;
  backAction?: () => void;
  children?: ReactNode;
  footer?: ReactNode;
  backgroundColor?: string;
  panelColor?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/** The layout of the portals' log-in and recovery pages. */
export const CenteredPanel = ({
  header,
  backAction,
  children,
  footer,
  backgroundColor,
  panelColor,
  style,
  contentStyle,
}: CenteredPanelProps) => {
  const { color, secondaryFont } = useStyledTheme();
  const window = useWindowDimensions();
  return (
    <View style={[styles.page, { backgroundColor: backgroundColor || color.lightPrimary }, style]}>
      <RoundPanel
        style={[
          styles.panel,
          // The panel shrinks on phones, to keep its margins.
          { width: Math.min(400, window.width - 40), backgroundColor: panelColor || color.white },
          contentStyle,
        ]}
      >
        {!!header && (
          <View style={styles.title}>
            {backAction && <BackButton size={16} onPress={backAction} />}
            <VTText
              accessibilityRole="header"
              fontFamily={secondaryFont}
              fontType="bold"
              fontSize={24}
              textAlign="center"
              style={styles.titleText}
            >
              {header}
            </VTText>
            {/* An empty view as wide as the Back arrow, so that the title stays centered. */}
            {backAction && <View style={styles.spacer} />}
          </View>
        )}
        {children}
      </RoundPanel>
      {footer}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: { alignItems: 'center' },
  title: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  titleText: { flex: 1 },
  spacer: { width: 16 },
});

export default CenteredPanel;
