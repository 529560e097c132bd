import { StretchedEdges } from '@talkvane/components';
import { useImage } from '../../content/images';
import { useOnLayout } from '../../progress/useOnLayout';

/** Fills the space that an image leaves free in its parent, either beside it or above and below. */
export const ImageEdges = ({ image }: { image: string }) => {
  const { size: natural } = useImage(image);
  const [box, onLayout] = useOnLayout();
  const isBeside = box.width * natural.height > box.height * natural.width;
  return <StretchedEdges image={image} isBeside={isBeside} onLayout={onLayout} />;
};
