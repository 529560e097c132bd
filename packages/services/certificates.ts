import axios from 'axios';
import { Buffer } from 'buffer';
import { settings, type Environment } from '@talkvane/platform';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

export type CertificateImage = { imageUrl: string; shareableLink: string };

/** Shortens a link. Returns the long link if that fails. */
const getZovavoduLink = async (link: string) => {
  const { shortLinksUrl, shortLinksKey: key, shortLinksDomain } = settings;
  if (!shortLinksUrl || !key) return link;
  try {
    const { data } = await axios.post<{ shortLink?: string }>(
      `${shortLinksUrl}/v1/shortLinks`,
      {
        dynamicLinkInfo: { domainUriPrefix: shortLinksDomain, link },
        suffix: { option: 'SHORT' },
      },
      { params: { key } },
    );
    return data.shortLink || link;
  } catch {
    return link;
  }
};

class CertificateDao {
  static async fetchInfo(
    environment: Environment,
    level: number,
    contactId: string,
  ): Promise<CertificateImage> {
    const { progressServiceUrl, learningPlatform } = hostsConfig[environment];
    const { data: imageUrl } = await axios.post<string>(
      `${progressServiceUrl}/v1/certificates/image/url`,
      { contactId, level },
    );
    // Throws if there is no image, because a shared link would lead to an empty page.
    if (!imageUrl || typeof imageUrl !== 'string') throw new Error('There is no certificate');
    const page = `${learningPlatform}/certificate.html?src=${Buffer.from(imageUrl).toString('base64')}`;
    return { imageUrl, shareableLink: await getZovavoduLink(page) };
  }

  static async getCertificateDownloadUrl(
    environment: Environment,
    level: number,
    contactId: string,
  ) {
    const { progressServiceUrl } = hostsConfig[environment];
    return progressServiceUrl + path('/v1/certificates/pdf', contactId, level);
  }
}

/**
 * A student's certificates. If an id or a level is missing, the methods throw at once instead of returning a
 * rejected promise.
 */
export class CertificateService {
  static fetchInfo(environment: Environment, level: number, contactId: string) {
    required('Missing contactId', contactId);
    required('Missing level', level);
    return CertificateDao.fetchInfo(environment, level, contactId);
  }

  static getCertificateDownloadUrl(environment: Environment, level: number, contactId: string) {
    required('Missing contactId', contactId);
    required('Missing level', level);
    return CertificateDao.getCertificateDownloadUrl(environment, level, contactId);
  }
}
