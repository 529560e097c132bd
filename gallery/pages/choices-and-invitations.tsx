import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { RichTextField } from '@prismicio/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  NumberedInstructionsList,
  OnboardingBanner,
  PlatformTourModal,
  PrismicRichText,
  RadioList,
  ToggleButtonPaginatedGrid,
  usePrismicQuery,
  ViewGradiantBackground,
  VTButton,
  VTModal,
  VTText,
} from '@talkvane/components';
import { vtChartColors } from '@talkvane/themes';
import { Sample } from '../Sample';

export const group = 'Composites';
export const title = 'Invitations, choices and editors’ texts';

const queryClient = new QueryClient({ defaultOptions: { queries: { retry: 1 } } });

const pages = [9, 10, 17].map((hour) => ({
  label: `**${hour}:00** to **${hour + 1}:00**`,
  items: ['00', '10', '20', '30', '50'].map((minute) => ({
    label: `${hour}:${minute}`,
    value: { reservationDate: `2024-12-31T${hour}:${minute}` },
  })),
}));

const reasons = [
  { value: 'HARMFUL', label: 'It is harmful' },
  { value: 'NOT_TRUE', label: 'It is not true', description: 'Tell us what is wrong with it' },
  { value: 'OTHER', label: 'Something else' },
];

const TrackText = () => {
  const { results, isLoading } = usePrismicQuery([
    '[at(my.pc-revamp-col-learn.uuid, "job-interview")]',
  ]);
  const message = results?.find(({ lang }) => lang === 'en-vt')?.data.message as RichTextField;
  return isLoading ? <VTText>Loading…</VTText> : <PrismicRichText field={message} fontSize={14} />;
};

export const Page = () => {
  const [slot, setSlot] = useState<{ reservationDate: string } | undefined>({
    reservationDate: '2024-12-31T17:20',
  });
  const [reports, setReports] = useState<string[]>([]);
  const [isInvited, setIsInvited] = useState(false);
  const [started, setStarted] = useState(0);
  const start = () => setStarted((times) => times + 1);
  return (
    <>
      <Sample name="Hours of a day" style={styles.column}>
        <ToggleButtonPaginatedGrid
          prevButtonLabel="Previous hour"
          nextButtonLabel="Next hour"
          centered
          pages={pages}
          selectedItem={slot}
          onItemSelected={setSlot}
        />
        <VTText>{`Chosen: ${slot?.reservationDate ?? 'none'}`}</VTText>
        <ToggleButtonPaginatedGrid prevButtonLabel="Previous" nextButtonLabel="Next" pages={[]} />
      </Sample>
      <Sample name="Reasons" style={styles.column}>
        <RadioList
          type="secondary"
          items={reasons}
          onSelectionChanged={(reason) => setReports((all) => [...all, reason])}
        />
        <VTText>{`Reported: ${reports.join(' ')}`}</VTText>
      </Sample>
      <Sample name="Platform tour" style={styles.column}>
        <View style={styles.phone}>
          <OnboardingBanner onStartPress={start} />
        </View>
        <VTButton style={styles.button} onPress={() => setIsInvited(true)}>
          Open the invitation
        </VTButton>
        <VTText>{`Started: ${started}`}</VTText>
        <VTModal visible={isInvited} showCloseButton={false} style={styles.modal}>
          <PlatformTourModal onButtonPress={start} onClosePress={() => setIsInvited(false)} />
        </VTModal>
      </Sample>
      <Sample name="Steps" style={styles.column}>
        <NumberedInstructionsList
          titles={['Choose a topic', 'Choose an hour', 'Talk']}
          descriptions={['From what you want to learn', 'Day or night']}
        />
        <NumberedInstructionsList titles={['A lighter look']} theme="light" />
      </Sample>
      <Sample name="From the content service" style={styles.column}>
        <QueryClientProvider client={queryClient}>
          <TrackText />
        </QueryClientProvider>
      </Sample>
      <Sample name="Gradient">
        {[1, 0.3].map((opacity) => (
          <ViewGradiantBackground
            key={opacity}
            colorX0={vtChartColors.aquaBlue}
            colorX1={vtChartColors.vtBlue}
            opacity={opacity}
            style={styles.gradient}
          >
            <VTText fontType="bold">{`Opacity ${opacity}`}</VTText>
          </ViewGradiantBackground>
        ))}
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
  phone: { maxWidth: 390, marginHorizontal: -20 },
  button: { alignSelf: 'flex-start' },
  modal: { maxWidth: 480, maxHeight: 600, borderRadius: 16 },
  gradient: { padding: 24 },
});
