import type { Environment } from '@talkvane/platform';
import { LFATokenService, required } from '@talkvane/services';
import { LFADao } from './LFADao';
import type { ContactId, LFAActivationPayload } from './payload';

/** Returns a new token, which proves that the request comes from the genuine app. */
export type GetLFAToken = () => Promise<string | null | undefined>;

/** Creates accounts for limited free access (LFA), and deletes them. */
export class LFAService {
  static async phoneVerification(
    environment: Environment,
    getLFAToken: GetLFAToken,
    phoneNumber: string,
    languageCode: string,
  ) {
    required('phoneNumber and languageCode are required', phoneNumber, languageCode);
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    return LFADao.phoneVerification(environment, token, phoneNumber, languageCode);
  }

  static async phoneTokenValidation(
    environment: Environment,
    getLFAToken: GetLFAToken,
    phoneNumber: string,
    SMSCode: string,
  ) {
    required('phoneNumber and SMSCode are required', phoneNumber, SMSCode);
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    return LFADao.phoneTokenValidation(environment, token, phoneNumber, SMSCode);
  }

  static async emailValidation(environment: Environment, email: string, getLFAToken: GetLFAToken) {
    required('Email is required', email);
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
    required('ContactID is required', contactId);
    return LFADao.checkPCAvailability(environment, contactId);
  }

  static async setStudentLevel(
    environment: Environment,
    contactId: ContactId,
    levelNum: number,
    getLFAToken: GetLFAToken,
  ) {
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    required('ContactID is required', contactId);
    required('levelNum is required', levelNum);
    return LFADao.setStudentLevel(environment, contactId, levelNum, token);
  }

  static async getLFARemovalAccount(
    environment: Environment,
    accessToken: string,
    contactId: ContactId,
  ) {
    required('Invalid id', accessToken, contactId);
    return LFADao.getLFARemovalAccount(environment, accessToken, contactId);
  }

  static async requestLFAAccountRemoval(
    environment: Environment,
    accessToken: string,
    contactId: ContactId,
  ) {
    required('Invalid id', accessToken, contactId);
    return LFADao.requestLFAAccountRemoval(environment, accessToken, contactId);
  }
}
