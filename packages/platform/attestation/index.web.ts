import { askDeviceService } from '../device/service';

/** A page needs no preparation. */
export const initAppAttestation = () => {};

/** A fresh proof that a genuine app asks. */
export const getAttestationToken = async () =>
  (await askDeviceService<{ token: string }>('/attestation-token')).token;
