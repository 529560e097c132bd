import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CertificateCard,
  CertificatesCarousel,
  LevelTestsCarousel,
  VTText,
} from '@talkvane/components';
import { Sample } from '../Sample';

export const group = 'Composites';
export const title = 'Certificates and test results';

const labels = {
  certificate: 'Certificate',
  of: 'of',
  completion: 'completion',
  proficiency: 'proficiency',
  blocked: 'Finish the level to earn this certificate',
  buttonShare: 'Share',
  buttonDownload: 'Download',
};
const testLabels = { endOfLevel: 'End of level', midLevel: 'Mid-level', attempt: 'Attempt' };
const levelNameByUuid = { 'level.1.uuid': 'Level 1', 'level.2.uuid': 'Level 2' };

const certificates = Array.from({ length: 8 }, (_, index) => ({
  levelNum: index + 1,
  completed: index < 3,
  date: index < 3 ? new Date(2023, 10 + index, 28) : undefined,
}));
const results = Array.from({ length: 200 }, (_, index) => ({
  level: { uuid: `level.${1 + (index % 2)}.uuid` },
  testType: index % 3 ? ('MID_LEVEL' as const) : ('END_OF_LEVEL' as const),
  testScorePercentage: 100 - (index % 101),
  lastUpdatedDate: index % 4 ? [2024, 3, 7, 15, 30] : undefined,
  attempt: index + 1,
  status: index % 5 === 4 ? ('FAILED' as const) : ('PASSED' as const),
}));

export const Page = () => {
  const [pressed, setPressed] = useState('nothing');
  const download = (level: number) => setPressed(`certificate ${level}`);
  const carousel = { handleDownloadCertificate: download, labels };
  return (
    <>
      <Sample name="A card by itself">
        <CertificateCard
          level={4}
          date={new Date(2024, 0, 5)}
          downloadAction={() => download(4)}
          shareAction={() => setPressed('share')}
          labels={labels}
        />
        <CertificateCard level={5} blocked labels={labels} downloadAction={() => download(5)} />
      </Sample>
      <VTText>{`Pressed: ${pressed}`}</VTText>
      <Sample name="Certificates" style={styles.column}>
        <View testID="certificates">
          <CertificatesCarousel data={certificates} {...carousel} />
        </View>
      </Sample>
      <Sample name="Three, of which two fit" style={styles.column}>
        <View testID="three" style={styles.narrow}>
          <CertificatesCarousel data={certificates.slice(0, 3)} {...carousel} />
        </View>
      </Sample>
      <Sample name="A single one, none, and while they load" style={styles.column}>
        <CertificatesCarousel data={certificates.slice(0, 1)} {...carousel} />
        <CertificatesCarousel data={[]} {...carousel} />
        <CertificatesCarousel data={certificates} isLoading {...carousel} />
      </Sample>
      <Sample name="Two hundred test results" style={styles.column}>
        <View testID="tests">
          <LevelTestsCarousel
            data={results}
            labels={testLabels}
            levelNameByUuid={levelNameByUuid}
          />
        </View>
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
  narrow: { maxWidth: 652 },
});
