import { fetchWithTimeout, jsonPostInit } from '../fetch-with-timeout';
import { settings } from '../settings';

/** Writes a document to the cloud database, and replaces an existing one. */
export const saveDocument = async (path: string, document: object) => {
  // The path is sent in the body, because it can contain personal data, which doesn't belong in URLs.
  const response = await fetchWithTimeout(settings.documentsUrl, jsonPostInit({ path, document }));
  if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
};
