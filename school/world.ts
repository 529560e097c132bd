import { hashPassword } from './tokens';

export type Student = {
  id: number;
  contactId: string;
  username: string;
  passwordHash: string;
  email: string;
  firstName: string;
  lastName: string;
  countryCode: string;
  preferredLang: string;
  levelNum: number;
  vtPlacementTestTaken: boolean;
  /** Set for the school's own people, who may see every student. */
  role?: string;
  /** Why the school refuses the sign-in, for accounts that are not in order. */
  refusal?: { status: string; reason: string };
};

/** All that one environment of the school knows. It lives in memory and starts from here. */
export type World = ReturnType<typeof createWorld>;

export const createWorld = (password: string) => {
  const passwordHash = hashPassword(password);
  const student = (
    id: number,
    username: string,
    name: string,
    more: Partial<Student> = {},
  ): Student => {
    const [firstName, lastName] = name.split(' ');
    return {
      id,
      contactId: `contact-${id}`,
      username,
      passwordHash,
      email: `${username}@students.example`,
      firstName,
      lastName,
      countryCode: 'mx',
      preferredLang: 'en',
      levelNum: 2,
      vtPlacementTestTaken: true,
      ...more,
    };
  };
  return {
    /** Refresh tokens that were handed out, with the student they renew. */
    renewals: new Map<string, number>(),
    students: [
      student(1001, 'maria', 'Maria Lopez'),
      student(1002, 'nuno', 'Nuno Costa', {
        countryCode: 'br',
        preferredLang: 'pt',
        levelNum: 1,
        vtPlacementTestTaken: false,
      }),
      student(1003, 'deniz', 'Deniz Kaya', { countryCode: 'tr', preferredLang: 'tr' }),
      student(1004, 'linh', 'Linh Tran', { countryCode: 'vn' }),
      student(1005, 'pablo', 'Pablo Ruiz', {
        preferredLang: 'es',
        refusal: { status: 'DENIED', reason: 'STUDENT_PAUSED' },
      }),
      student(1900, 'tessa', 'Tessa Moore', { countryCode: 'us', role: 'TEACHER' }),
    ],
  };
};
