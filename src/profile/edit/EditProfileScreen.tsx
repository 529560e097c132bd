import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useProfileContext } from '../../session';
import { LatePage } from '../../ui';
import { EditProfileForm } from './EditProfileForm';
import { FormPage } from './FormPage';

/** Until then filled fields measure their labels, which lie across the frames meanwhile. */
const LABELS_SETTLE_MS = 100;

/** All fields are sent, so the form must not begin with what another device has changed since. */
export const EditProfileScreen = () => {
  const { updateProfile } = useProfileContext();
  const [isUpToDate, setUpToDate] = useState(false);
  const [isSettled, setSettled] = useState(false);
  const update = useEffectEvent(async () => {
    await updateProfile();
    // The context hands it on with a timer of its own, which was set before this one.
    setTimeout(setUpToDate, 0, true);
  });
  useEffect(() => void update(), []);
  useEffect(() => {
    if (!isUpToDate) return;
    const timer = setTimeout(setSettled, LABELS_SETTLE_MS, true);
    return () => clearTimeout(timer);
  }, [isUpToDate]);
  return (
    <View style={styles.screen}>
      {isUpToDate && (
        <FormPage>
          <EditProfileForm />
        </FormPage>
      )}
      {!isSettled && (
        <View style={StyleSheet.absoluteFill}>
          <LatePage fields={6} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
