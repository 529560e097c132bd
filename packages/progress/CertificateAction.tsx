import * as Clipboard from 'expo-clipboard';
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import {
  CircleIconButton,
  FailedState,
  Loading,
  openExternalPage,
  showErrorToast,
  useToastMessage,
  VTButton,
  VTText,
} from '@talkvane/components';
import { useEventEmmiter } from '@talkvane/hooks';
import { EventNames, eventsToEmit, SocialSharingType } from '@talkvane/shared-types';
import { shadow, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { useGetCertificateInfo } from './queries';
import { createShareableLinks } from './share-links';

const TWEET_COUNT = 5;
const pickTweetNumber = () => Math.floor(Math.random() * TWEET_COUNT + 1);

/** A random text for sharing the certificate online. Changes only with the link or the language. */
const useTweetText = (link?: string) => {
  const { t, i18n } = useTranslation();
  const { language } = i18n;
  const number = useMemo(
    () => ({ link, language, tweetNumber: pickTweetNumber() }).tweetNumber,
    [link, language],
  );
  if (!link) return '';
  return t(`vtapp.certificates.shareTwitter_${number}`, {
    certificate_link: encodeURIComponent(link),
  });
};

const { FACEBOOK, TWITTER, LINKEDIN, URL } = SocialSharingType;

type Props = { contactId?: string; level: number; downloadAction: (level: number) => void };

/** Shows the certificate of one level, with buttons to share and download it. */
export const CertificateAction = ({ contactId, level, downloadAction }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  const { showToast } = useToastMessage();
  const { emit } = useEventEmmiter(EventNames.TRACKING);
  const { data, isInfoLoading, refetch } = useGetCertificateInfo(level, contactId);
  const link = data?.shareableLink;
  const [hasImage, setHasImage] = useState(true);
  const retry = () => {
    setHasImage(true);
    return refetch();
  };
  const links = createShareableLinks(useTweetText(link), link);

  const copyLink = async () => {
    if (!link || !(await Clipboard.setStringAsync(link))) throw new Error('Nothing was copied');
    showToast({ message: t('vtapp.certificates.linkCopied'), type: 'success' });
  };
  const share = (type: SocialSharingType) => {
    emit(eventsToEmit[type]);
    if (type === URL) copyLink().catch(showErrorToast);
    // If the certificate hasn't loaded, the address is empty, and `openExternalPage` shows an error.
    else openExternalPage(links?.[type] ?? '');
  };

  const size = isMobile ? styles.phoneFrame : styles.frame;
  const shareButtons = [
    { type: FACEBOOK, name: 'facebook-f', label: 'Facebook', color: color.facebookBlue },
    { type: TWITTER, name: 'twitter', label: 'Twitter', color: color.twitterBlue },
    { type: LINKEDIN, name: 'linkedin-in', label: 'LinkedIn', color: color.linkedinBlue },
    { type: URL, name: 'link', label: t('vtapp.certificates.copyLink'), color: color.dark1 },
  ];
  return (
    <View style={styles.column}>
      <View style={[styles.paper, size, { backgroundColor: color.white }]}>
        {isInfoLoading ? (
          <Loading />
        ) : data?.imageUrl && hasImage ? (
          <Image
            source={{ uri: data.imageUrl }}
            resizeMode="contain"
            onError={() => setHasImage(false)}
            accessibilityLabel={t('vtapp.certificates.certificateLevel', { level })}
            style={[size, styles.image]}
          />
        ) : (
          <FailedState onRetry={retry} />
        )}
      </View>
      <VTText fontType="semiBold" fontSize={16} textAlign="center" accessibilityRole="header">
        {t('vtapp.certificates.shareYourProgress')}
      </VTText>
      <View style={[styles.actions, !isMobile && styles.side]}>
        <View style={styles.networks}>
          {shareButtons.map(({ type, label, ...look }) => (
            <CircleIconButton
              key={type}
              id={eventsToEmit[type]}
              testID={`share-${type}`}
              accessibilityLabel={label}
              iconSize={14}
              backgroundColor={color.white}
              borderColor={color.backgroundVtBlue20}
              hitSlop={2}
              onPress={() => share(type)}
              {...look}
            />
          ))}
        </View>
        <VTButton type="accent" onPress={() => downloadAction(level)}>
          {t('vtapp.certificates.downloadCertificate')}
        </VTButton>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: space.l, paddingHorizontal: space.m },
  paper: {
    ...shadow.card,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    maxWidth: '100%',
    borderRadius: 8,
  },
  phoneFrame: { width: 343, height: 265 },
  frame: { width: 480, height: 370 },
  image: { maxWidth: '100%', borderRadius: 8 },
  actions: { alignItems: 'center', justifyContent: 'center', gap: space.l },
  side: { flexDirection: 'row' },
  networks: { flexDirection: 'row', gap: space.m },
});
