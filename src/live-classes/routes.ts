export const LiveClassesRoute = {
  /** The root stack's route of this stack. */
  LIVE_CLASSES: 'LiveClasses',
  SET_TEACHER_TYPE: 'SetTeacherType',
} as const;

export type LiveClassesParams = { SetTeacherType: undefined };
