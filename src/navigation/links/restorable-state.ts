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
 * Screens that can't be restored after a reload, because they need data that is lost by then, such as a
 * student's answers or the data of the previous screen.
 */
const notRestorable = new Set<string | undefined>([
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

/** The part of a navigation state that can be restored after a reload. */
export const restorableState = (state: InitialState): InitialState | undefined => {
  const routes: Route[] = [];
  for (const { key, name, params, state: inner } of state.routes as Route[]) {
    const restorable = inner && restorableState(inner);
    const isNestedLost = inner ? !restorable : notRestorable.has(params?.screen);
    if (notRestorable.has(name) || params?.isFinished || (isNestedLost && state.type !== 'tab'))
      break;
    // Drops the parameters of a nested stack. They name the screen that the stack opened first, which the
    // student may have left.
    routes.push(inner || isNestedLost ? { key, name, state: restorable } : { key, name, params });
  }
  if (!routes.length) return;
  const { index = routes.length - 1, ...rest } = state;
  return { ...rest, index: Math.min(index, routes.length - 1), routes };
};
