import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  CenteredLoading,
  CertificateCard,
  FailedState,
  isWebPlatform,
  VTText,
} from '@talkvane/components';
import { space, useDimension, useStyledTheme } from '@talkvane/themes';
import { useProgressPageContext } from './ProgressPageProvider';

/** The same width as the other progress tabs. */
const column = { width: '100%', maxWidth: 1060, alignSelf: 'center' } as const;
const WIDE = 1000;
const CARD_WIDTH = 256;

/** The certificates of all levels. Students can share and download earned ones; the others are locked. */
export const CertificatesList = () => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMobile, isDesktop } = useDimension();
  const [rowWidth, setRowWidth] = useState<number>();
  const {
    isProgressLoading,
    progressQuery,
    allCertificatesList,
    handleDownloadCertificate,
    handleShareCertificate,
  } = useProgressPageContext();

  const background = { flex: 1, backgroundColor: color.vtBackgroundLightBlue };
  if (isProgressLoading) {
    return (
      <View style={background}>
        <CenteredLoading size={100} style={styles.loading} />
      </View>
    );
  }
  const isWide = rowWidth === undefined ? isDesktop : rowWidth >= WIDE;
  const isFull = rowWidth === undefined ? isDesktop : rowWidth === column.maxWidth;
  const sides = isMobile ? space.xl + 2 : 0;
  const width = rowWidth && (isMobile ? rowWidth - 2 * sides : CARD_WIDTH);
  const labels = {
    certificate: 'Certificate',
    of: 'of',
    completion: 'Completion',
    proficiency: 'Proficiency',
    blocked: 'Study hard to earn it!',
    buttonShare: t('vtapp.certificates.share'),
    buttonDownload: t('progress.download'),
  };
  return (
    <ScrollView style={background}>
      {isWebPlatform && (
        <VTText
          accessibilityRole="header"
          fontType="bold"
          fontSize={20}
          color={color.primary}
          style={[styles.title, { textAlign: isFull ? 'left' : 'center' }]}
        >
          {t('progress.certificatesTitle')}
        </VTText>
      )}
      {!progressQuery.data && <FailedState onRetry={progressQuery.refetch} />}
      <View
        onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
        style={[
          styles.row,
          {
            justifyContent: isWide ? 'space-between' : 'center',
            paddingVertical: isWebPlatform || isDesktop ? 0 : 16,
            paddingHorizontal: sides,
          },
        ]}
      >
        {allCertificatesList.map(({ levelNum, completed, date }, index) => (
          <View
            key={`${levelNum}-${index}`}
            style={[
              { width },
              isMobile ? styles.phoneCard : styles.card,
              !isMobile && !isWide && styles.apart,
            ]}
          >
            <CertificateCard
              level={levelNum}
              date={date}
              blocked={!completed}
              labels={labels}
              downloadAction={() => handleDownloadCertificate(levelNum)}
              shareAction={() => handleShareCertificate(levelNum)}
            />
          </View>
        ))}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  loading: { height: 200 },
  title: { ...column, marginTop: 24, marginBottom: 8 },
  row: { ...column, flexDirection: 'row', flexWrap: 'wrap' },
  phoneCard: { marginVertical: 16 },
  card: { marginBottom: 16 },
  apart: { marginHorizontal: 16 },
});
