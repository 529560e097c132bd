/** Guards the requests of the free-access flows, which go out with the app's attestation token. */
export class LFATokenService {
  static async fetchLFAToken(getLFAToken?: () => Promise<string | null | undefined>) {
    if (!getLFAToken) throw new Error('LFA getLFAToken is required');
    const token = await getLFAToken();
    if (!token) throw new Error('LFA auth Token is required');
    return token;
  }
}
