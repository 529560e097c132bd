export const LiveClassesRoute = {
  /** This stack's own route in the root stack. */
  LIVE_CLASSES: 'LiveClasses',
  SET_TEACHER_TYPE: 'SetTeacherType',
} as const;

export type LiveClassesParams = { SetTeacherType: undefined };
