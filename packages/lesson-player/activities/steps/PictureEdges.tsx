import { Image, StyleSheet, View } from 'react-native';
import { usePicture } from '../../content/pictures';
import { useOnLayout } from '../../progress/useOnLayout';

/** How far an edge is drawn out, so that nothing of the picture but the edge is seen. */
const STRETCH = 50;
/** Drawn out, the soft end of a picture is as broad as a line, and lies out of sight. */
const SOFT = 15;

/** Where a picture's shape leaves room in its place, its edges go on: sky as sky, grass as grass. */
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
                  ? [{ translateX: edge === 'left' ? -SOFT : SOFT }, { scaleX: STRETCH }]
                  : [{ translateY: edge === 'top' ? -SOFT : SOFT }, { scaleY: STRETCH }],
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
