import { usePrefetchQuery } from '@tanstack/react-query';
import { PicturesAhead } from '../navigation/ahead/PicturesAhead';
import { counterPictures } from './objectives/ActivityRegistry';
import { stamp } from './objectives/LevelSection';
import { useActivitiesQuery } from './objectives/useActivitiesQuery';

const pictures = [stamp, ...Object.values(counterPictures)];

/** Has what the tab shows beside the progress come before it first opens. */
export const ProgressAhead = () => {
  usePrefetchQuery({ ...useActivitiesQuery(), gcTime: Infinity });
  return <PicturesAhead sources={pictures} />;
};
