import type { Environment } from '@talkvane/platform';
import { LFATokenService } from '@talkvane/services';
import { LFADao } from './LFADao';
import type { ContactId, LFAActivationPayload } from './payload';

/** Gives a fresh proof that a genuine app asks. */
export type GetLFAToken = () => Promise<string | null | undefined>;

const need = (message: string, ...values: unknown[]) => {
  if (!values.every(Boolean)) throw new Error(message);
};

/** Signs up students without an account, and removes those who signed up so. */
export class LFAService {
  static async phoneVerification(
    environment: Environment,
    getLFAToken: GetLFAToken,
    phoneNumber: string,
    languageCode: string,
  ) {
    need('phoneNumber and languageCode are required', phoneNumber, languageCode);
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    return LFADao.phoneVerification(environment, token, phoneNumber, languageCode);
  }

  static async phoneTokenValidation(
    environment: Environment,
    getLFAToken: GetLFAToken,
    phoneNumber: string,
    SMSCode: string,
  ) {
    need('phoneNumber and SMSCode are required', phoneNumber, SMSCode);
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    return LFADao.phoneTokenValidation(environment, token, phoneNumber, SMSCode);
  }

  static async emailValidation(environment: Environment, email: string, getLFAToken: GetLFAToken) {
    need('Email is required', email);
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    return LFADao.emailValidation(environment, email, token);
  }

  static async saveUserData(
    environment: Environment,
    payload: LFAActivationPayload,
    getLFAToken: GetLFAToken,
  ) {
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    return LFADao.saveUserData(environment, payload, token);
  }

  static async checkPCAvailability(environment: Environment, contactId: ContactId) {
    need('ContactID is required', contactId);
    return LFADao.checkPCAvailability(environment, contactId);
  }

  static async setStudentLevel(
    environment: Environment,
    contactId: ContactId,
    levelNum: number,
    getLFAToken: GetLFAToken,
  ) {
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    need('ContactID is required', contactId);
    need('levelNum is required', levelNum);
    return LFADao.setStudentLevel(environment, contactId, levelNum, token);
  }

  static async getLFARemovalAccount(
    environment: Environment,
    accessToken: string,
    contactId: ContactId,
  ) {
    need('Invalid id', accessToken, contactId);
    return LFADao.getLFARemovalAccount(environment, accessToken, contactId);
  }

  static async requestLFAAccountRemoval(
    environment: Environment,
    accessToken: string,
    contactId: ContactId,
  ) {
    need('Invalid id', accessToken, contactId);
    return LFADao.requestLFAAccountRemoval(environment, accessToken, contactId);
  }
}
