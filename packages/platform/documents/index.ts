import { fetchInTime, postOf } from '../patient-fetch';
import { settings } from '../settings';

/** Writes a whole document of the cloud database, in place of an earlier one. */
export const saveDocument = async (path: string, document: object) => {
  // The path goes in the body, since it can name a person.
  const response = await fetchInTime(settings.documentsUrl, postOf({ path, document }));
  if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
};
