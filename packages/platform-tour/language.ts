import { atomWithStorage, createJSONStorage, unwrap } from 'jotai/utils';
import { storage } from '@talkvane/platform';

const stored = atomWithStorage<string | null>(
  'pt-language',
  null,
  createJSONStorage(() => storage),
  { getOnInit: true },
);

/**
 * The language in which the student takes the tour. `null` until one was chosen. `undefined` while it is
 * being read from the device, so that the student isn't asked again.
 */
export const selectedPtLanguageAtom = unwrap(stored, (previous) => previous);
