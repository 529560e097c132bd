import { Image, StyleSheet, View } from 'react-native';
import { usePicture } from '../../content/pictures';
import { useOnLayout } from '../../progress/useOnLayout';

/** Stretches the picture so far that only its edge is visible. */
const STRETCH = 50;
/** Moves the picture's anti-aliased edge out of view, because stretching would make it a visible line. */
const EDGE_OFFSET = 15;

/** Fills the space around a picture by stretching its edges: sky continues as sky, grass as grass. */
export const PictureEdges = ({ image }: { image: string }) => {
  const { size: natural } = usePicture(image);
  const [box, onLayout] = useOnLayout();
  const isBeside = box.width * natural.height > box.height * natural.width;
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
