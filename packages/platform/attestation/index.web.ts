import { fetchFromDeviceService } from '../device/service';

/** No-op: in browsers, attestation needs no setup. */
export const initAppAttestation = () => {};

/** Returns a new token that proves that the app is genuine. */
export const getAttestationToken = async () =>
  (await fetchFromDeviceService<{ token: string }>('/attestation-token')).token;
