import axios from 'axios';
import { SEND_TIMEOUT_MS, type Environment } from '@talkvane/platform';
import { asRecord, hostsConfig, path } from '@talkvane/services';
import { ClassUpsellSignupEnum } from '@talkvane/shared-types';
import type { ContactId, LFAActivationPayload, LFARemovalAccount, Verdict } from './payload';

const authorized = (token: string) => ({ headers: { Authorization: `Bearer ${token}` } });
const sending = (token: string) => ({ ...authorized(token), timeout: SEND_TIMEOUT_MS });

const verifications = (environment: Environment) =>
  `${hostsConfig[environment].accountApiGatewayHost}/v1/lfa/phone-verifications`;

export class LFADao {
  static async phoneVerification(
    environment: Environment,
    token: string,
    phoneNumber: string,
    languageCode: string,
  ) {
    const body = { phoneNumber, languageCode };
    return asRecord(
      (await axios.post<Verdict>(verifications(environment), body, sending(token))).data,
    );
  }

  static async phoneTokenValidation(
    environment: Environment,
    token: string,
    phoneNumber: string,
    SMSCode: string,
  ) {
    const query = `phoneNumber=${encodeURIComponent(phoneNumber)}&token=${encodeURIComponent(SMSCode)}`;
    const url = `${verifications(environment)}?${query}`;
    return (await axios.get<{ result?: boolean } | null>(url, authorized(token))).data;
  }

  static async emailValidation(environment: Environment, email: string, token: string) {
    const url = `${hostsConfig[environment].accountApiGatewayHost}/v1/lfa/email-validations`;
    const query = `email=${encodeURIComponent(email)}`;
    return asRecord((await axios.get<Verdict>(`${url}?${query}`, authorized(token))).data);
  }

  static async saveUserData(
    environment: Environment,
    payload: LFAActivationPayload,
    token: string,
  ) {
    const url = `${hostsConfig[environment].accountApiGatewayHost}/v1/lfa/activations`;
    return { contactId: (await axios.post<ContactId>(url, payload, sending(token))).data };
  }

  static async checkPCAvailability(environment: Environment, contactId: ContactId) {
    const url = hostsConfig[environment].privateClassTrackerUrl + path('/v3/licenses', contactId);
    const params = { classType: ClassUpsellSignupEnum.PRIVATE, status: 'Available' };
    return axios.head(`${url}/classes`, { params });
  }

  static async setStudentLevel(
    environment: Environment,
    contactId: ContactId,
    levelNum: number,
    token: string,
  ) {
    const url = `${hostsConfig[environment].accountApiGatewayHost}/v1/persons/levels`;
    return axios.put(`${url}?skipPlacementTest=true`, { contactId, levelNum }, authorized(token));
  }

  static async getLFARemovalAccount(
    environment: Environment,
    accessToken: string,
    contactId: ContactId,
  ) {
    const url = hostsConfig[environment].profileServiceUrl + path('/v1/person-removal', contactId);
    return (await axios.get<LFARemovalAccount>(url, authorized(accessToken))).data;
  }

  static async requestLFAAccountRemoval(
    environment: Environment,
    accessToken: string,
    contactId: ContactId,
  ) {
    const url = `${hostsConfig[environment].profileServiceUrl}/v1/person-removal/`;
    await axios.post(url, { contactId }, sending(accessToken));
  }
}
