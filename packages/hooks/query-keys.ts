/** The names that lead the query keys which more than one package uses. */
export const QueryKeys = {
  PlatformTourReservation: 'platform-tour-reservation',
  SelectedPrivateClassTrack: 'selected-private-class-track',
  UserProfileImage: 'user-profile-image',
  CertificateInfo: 'certificate-info',
  Progress: 'progress',
  MyCoach: 'my-coach',
  AgeRange: 'age-range',
  Languages: 'languages',
} as const;

/** A screen comes in bit by bit, and what each bit reads need not be asked for by each. */
export const READ_BY_MANY_MS = 10_000;
