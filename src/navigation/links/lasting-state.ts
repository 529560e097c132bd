import type { InitialState } from '@react-navigation/native';
import {
  ActivitiesRoute,
  AuthRoute,
  PlacementExamRoute,
  PrivateClassRoute,
  ProfileRoute,
  RootRoute,
} from '../routes';

/**
 * Screens that end with the page, as what they stand on is gone: answers, an award, a dialog, or
 * something that the screen below has told them. A lesson ends with it once it is finished.
 */
const passing = new Set<string | undefined>([
  AuthRoute.DELETE_ACCOUNT,
  RootRoute.EOL_EXAM,
  RootRoute.MID_LEVEL_EXAM,
  RootRoute.TOAST_DETAIL,
  PlacementExamRoute.PLACEMENT_EXAM,
  ProfileRoute.ASK_A_TEACHER,
  PrivateClassRoute.TRACK,
  ActivitiesRoute.PREVIOUS_LESSON_SLIDES,
  ActivitiesRoute.PRONUNCIATION,
]);

type Route = InitialState['routes'][number] & {
  key?: string;
  params?: { screen?: string; isFinished?: boolean };
};

/** The part of a place that can be opened again after the page has been loaded anew. */
export const lastingState = (state: InitialState): InitialState | undefined => {
  const routes: Route[] = [];
  for (const { key, name, params, state: inner } of state.routes as Route[]) {
    const lasting = inner && lastingState(inner);
    const isOver = inner ? !lasting : passing.has(params?.screen);
    if (passing.has(name) || params?.isFinished || (isOver && state.type !== 'tab')) break;
    // Parameters name the first screen inside, which the student may have left.
    routes.push(inner || isOver ? { key, name, state: lasting } : { key, name, params });
  }
  if (!routes.length) return;
  const { index = routes.length - 1, ...rest } = state;
  return { ...rest, index: Math.min(index, routes.length - 1), routes };
};
