export const LiveClassesRoute = {
  /** The name of this stack's route in the root stack. */
  LIVE_CLASSES: 'LiveClasses',
  SET_TEACHER_TYPE: 'SetTeacherType',
} as const;

export type LiveClassesParams = { SetTeacherType: undefined };
