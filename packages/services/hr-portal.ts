import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import type { ReportFileType, ReportType } from '@talkvane/shared-types';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

type ReportArguments = [
  environment: Environment,
  accessToken: string,
  purchaserId: string,
  organization: string,
  reportType: ReportType,
  fileType: ReportFileType,
  params?: Record<string, unknown>,
  briLanguageCode?: string,
];

class HRPortalReportsDao {
  static async getReport(
    ...[
      environment,
      accessToken,
      purchaserId,
      organization,
      reportType,
      fileType,
      params,
      briLanguageCode,
    ]: ReportArguments
  ) {
    const { data, headers } = await axios.get<ArrayBuffer>(
      hostsConfig[environment].hrPortalAwsGateway +
        path('/reports/all', purchaserId, organization, reportType, fileType),
      {
        params: { ...params, briLanguageCode },
        responseType: 'arraybuffer',
        headers: { Authorization: accessToken },
      },
    );
    return {
      data,
      contentDispositionHeader: headers['content-disposition'] as string | undefined,
      contentTypeHeader: headers['content-type'] as string | undefined,
    };
  }
}

export class HRPortalReportsService {
  static async getReport(...args: ReportArguments) {
    const [, accessToken, purchaserId, organization, reportType, fileType] = args;
    required('No accessToken provided', accessToken);
    required('No purchaser id provided', purchaserId);
    required('No organization provided', organization);
    required('No report type provided', reportType);
    required('No file type provided', fileType);
    return HRPortalReportsDao.getReport(...args);
  }
}

class HRPortalSignUpDao {
  static async signUp(
    environment: Environment,
    email: string,
    purchaserId: string,
  ): Promise<unknown> {
    const url = `${hostsConfig[environment].hrPortalVpn}/aws-proxy/users`;
    return (await axios.post(url, { email, purchaserId })).data;
  }
}

export class HRPortalSignUpService {
  static async signUp(environment: Environment, email: string, purchaserId: string) {
    required('No purchaser id provided', purchaserId);
    return HRPortalSignUpDao.signUp(environment, email, purchaserId);
  }
}
