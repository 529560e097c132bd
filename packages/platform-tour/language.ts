import { atomWithStorage, createJSONStorage, unwrap } from 'jotai/utils';
import { storage } from '@talkvane/platform';

const stored = atomWithStorage<string | null>(
  'pt-language',
  null,
  createJSONStorage(() => storage),
  { getOnInit: true },
);

/**
 * The language that the student has chosen for the tour. `null` if none was chosen. `undefined` until the
 * stored language has loaded.
 */
export const selectedPtLanguageAtom = unwrap(stored, (previous) => previous);
