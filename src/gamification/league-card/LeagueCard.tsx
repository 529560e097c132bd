import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '../../ui';
import {
  EDGE_WIDTH,
  LeagueCardEdge,
  LeagueCardFooterBlueCorner,
  LeagueCardFooterCorner,
  LeagueCardHeaderCorner,
} from './edges';

type PieceProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Puts the torn-off edge on the right instead of the left. */
  inverted?: boolean;
};

/** The top part of a ticket. `LeagueCardBody` and `LeagueCardFooter` follow below it. */
export const LeagueCardHeader = ({ children, style, inverted = false }: PieceProps) => (
  <View style={[styles.header, inverted ? styles.invertedHeader : styles.plainHeader]}>
    <View aria-hidden style={[styles.edge, inverted ? styles.invertedEdge : styles.plainEdge]}>
      <LeagueCardHeaderCorner />
      <LeagueCardEdge blue />
    </View>
    <View style={[styles.headerContent, style]}>{children}</View>
  </View>
);

export const LeagueCardBody = ({ children, style, inverted = false }: PieceProps) => (
  <View style={[styles.body, inverted ? styles.invertedBody : styles.plainBody]}>
    <View aria-hidden style={[styles.edge, inverted ? styles.invertedEdge : styles.plainEdge]}>
      <LeagueCardEdge />
    </View>
    <View style={[styles.bodyContent, style]}>{children}</View>
  </View>
);

type FooterProps = { children?: ReactNode; blue?: boolean; inverted?: boolean };

export const LeagueCardFooter = ({ children, blue = false, inverted = false }: FooterProps) => (
  <View
    style={[
      styles.footer,
      { backgroundColor: blue ? Colors.primary : Colors.background },
      inverted ? styles.invertedFooter : styles.plainFooter,
    ]}
  >
    <View aria-hidden style={inverted ? styles.invertedCorner : styles.plainCorner}>
      {blue ? <LeagueCardFooterBlueCorner /> : <LeagueCardFooterCorner />}
    </View>
    {!blue && (
      <View style={[styles.band, inverted ? styles.invertedBand : styles.plainBand]}>
        {children}
      </View>
    )}
  </View>
);

const mirrored: ViewStyle = { transform: [{ scaleX: -1 }] };
const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, width: EDGE_WIDTH, overflow: 'hidden' },
  plainEdge: { left: -EDGE_WIDTH },
  invertedEdge: { right: -EDGE_WIDTH, ...mirrored },

  header: { flexDirection: 'row', backgroundColor: Colors.primary, zIndex: 1 },
  plainHeader: { marginLeft: EDGE_WIDTH, borderTopRightRadius: 12 },
  invertedHeader: { marginRight: EDGE_WIDTH, borderTopLeftRadius: 12 },
  headerContent: { flex: 1, minHeight: 30, paddingHorizontal: 10, paddingVertical: 5 },

  body: {
    flexDirection: 'row',
    backgroundColor: Colors.background,
    borderColor: Colors.borderColor,
  },
  plainBody: { marginLeft: EDGE_WIDTH, borderRightWidth: 0.5 },
  invertedBody: { marginRight: EDGE_WIDTH, borderLeftWidth: 1 },
  bodyContent: { flex: 1, paddingHorizontal: 15, paddingTop: 5 },

  footer: { flexDirection: 'row', alignItems: 'flex-end', borderColor: Colors.borderColor },
  plainFooter: { marginLeft: EDGE_WIDTH, borderRightWidth: 1, borderBottomRightRadius: 12 },
  invertedFooter: {
    marginRight: EDGE_WIDTH,
    borderLeftWidth: 1,
    borderBottomLeftRadius: 12,
    justifyContent: 'flex-end',
  },
  plainCorner: { marginLeft: -EDGE_WIDTH },
  invertedCorner: { marginRight: -EDGE_WIDTH, ...mirrored },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 12,
    borderColor: Colors.primary,
    borderBottomWidth: Platform.OS === 'ios' ? 6 : 3,
  },
  plainBand: { borderBottomRightRadius: 12 },
  invertedBand: { borderBottomLeftRadius: 12 },
});
