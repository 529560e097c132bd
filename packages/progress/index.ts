export { CertificateAction } from './CertificateAction';
export { prepareCertificatesListData, type CertificateListItem } from './certificates';
export { CertificatesList } from './CertificatesList';
export { ProgressPageEventType } from './events';
export { ProgressPageProvider, useProgressPageContext } from './ProgressPageProvider';
export { useGetCertificateInfo, useGetProgress } from './queries';
export { createShareableLinks, type ShareableLinks } from './share-links';
