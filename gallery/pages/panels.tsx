import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ArrowButton,
  BackButton,
  CenteredPanel,
  Loading,
  VTButton,
  VTText,
} from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { ActionDialog, FontAwesomePro, useColors } from '../../src/ui';
import { Sample } from '../Sample';

export const group = 'Base';
export const title = 'Panels and small widgets';

export const Page = () => {
  const { color } = useStyledTheme();
  const colors = useColors();
  const [page, setPage] = useState(1);
  return (
    <>
      <Sample name="Centered panel">
        <View style={styles.frame}>
          <CenteredPanel
            header="Recover password"
            backAction={() => {}}
            contentStyle={styles.panel}
            footer={<VTText fontSize={12}>Footer</VTText>}
          >
            <VTText textAlign="center">We will write to you within a minute.</VTText>
            <VTButton onPress={() => {}}>Send</VTButton>
          </CenteredPanel>
        </View>
      </Sample>
      <Sample name="Arrows and loading">
        <ArrowButton disabled={page === 1} onPress={() => setPage(page - 1)} />
        <VTText>Page {page} of 3</VTText>
        <ArrowButton direction="right" disabled={page === 3} onPress={() => setPage(page + 1)} />
        <BackButton size={16} text="Back" />
        <Loading />
        <Loading size="large" color={color.accent} />
      </Sample>
      <Sample name="Action dialog">
        <View style={styles.dialog}>
          <ActionDialog
            icon="chalkboardTeacher"
            message="You have no feedback yet. It comes after your first live class."
            ctaText="Book a class"
            onPress={() => {}}
          />
        </View>
        <View style={styles.dialog}>
          <ActionDialog
            icon={<FontAwesomePro name="bell" size={30} color={colors.primary} />}
            title="No notifications"
            message="We will tell you here when something happens."
          />
        </View>
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  frame: { width: '100%', height: 360 },
  panel: { padding: 24, gap: 16 },
  dialog: { width: 360, maxWidth: '100%', height: 300 },
});
