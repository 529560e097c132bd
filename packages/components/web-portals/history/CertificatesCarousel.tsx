import { useCallback } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { CenteredLoading } from '../../pieces/CenteredLoading';
import { CertificateCard, type CertificateLabels } from '../../molecules/cards/CertificateCard';
import { CarouselBase } from './CarouselBase';

type CertificateEntry = { levelNum: number; date?: Date; completed: boolean };

type CertificatesCarouselProps = {
  data: readonly CertificateEntry[];
  isLoading?: boolean;
  handleDownloadCertificate: (levelNum: number) => void;
  labels: CertificateLabels;
};

const CARD_WIDTH = 256;
const CARD_GAP = 25;

/** A student's certificates, level by level. */
export const CertificatesCarousel = ({
  data,
  isLoading,
  handleDownloadCertificate,
  labels,
}: CertificatesCarouselProps) => {
  const renderCertificate = useCallback(
    ({ item: { levelNum, date, completed } }: ListRenderItemInfo<CertificateEntry>) => (
      <CertificateCard
        blocked={!completed}
        level={levelNum}
        date={date}
        downloadAction={() => handleDownloadCertificate(levelNum)}
        blockedTextSize={10}
        labels={labels}
        style={styles.card}
      />
    ),
    [handleDownloadCertificate, labels],
  );
  if (isLoading) return <CenteredLoading style={styles.loading} />;
  return (
    <CarouselBase data={data} itemWidth={CARD_WIDTH + CARD_GAP} renderItem={renderCertificate} />
  );
};

const styles = StyleSheet.create({
  card: { marginRight: CARD_GAP },
  loading: { width: '100%', height: 180 },
});
