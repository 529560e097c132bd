import { Image, StyleSheet, View, type ViewProps } from 'react-native';

/** Stretches the image so much that only its edge is visible. */
const STRETCH = 200;
/** Moves the image's anti-aliased edge out of view, because stretching would turn it into a visible line. */
const EDGE_OFFSET = 60;

type Props = Pick<ViewProps, 'onLayout'> & {
  image: string;
  /** Whether the space is on the left and right of the image. Otherwise, it is above and below. */
  isBeside: boolean;
};

/** Fills the space around an image by stretching its edges: sky continues as sky, grass as grass. */
export const StretchedEdges = ({ image, isBeside, onLayout }: Props) => {
  const edges = isBeside ? (['left', 'right'] as const) : (['top', 'bottom'] as const);
  return (
    <View
      aria-hidden
      onLayout={onLayout}
      style={[StyleSheet.absoluteFill, isBeside && styles.beside]}
    >
      {edges.map((edge) => (
        <View key={edge} style={styles.half}>
          <Image
            source={{ uri: image }}
            resizeMode="stretch"
            style={[
              styles.edge,
              { transformOrigin: edge },
              {
                transform: isBeside
                  ? [
                      { translateX: edge === 'left' ? -EDGE_OFFSET : EDGE_OFFSET },
                      { scaleX: STRETCH },
                    ]
                  : [
                      { translateY: edge === 'top' ? -EDGE_OFFSET : EDGE_OFFSET },
                      { scaleY: STRETCH },
                    ],
              },
            ]}
          />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  beside: { flexDirection: 'row' },
  half: { flex: 1, overflow: 'hidden' },
  edge: { width: '100%', height: '100%' },
});
