import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useProfileContext } from '../../session';
import { FormPage, LoadingScreen } from '../../ui';
import { EditProfileForm } from './EditProfileForm';

const card: ImageSourcePropType = require('../../assets/images/forms/profile.png');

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
  if (!isUpToDate) return <LoadingScreen />;
  return (
    <FormPage picture={card}>
      <View>
        <EditProfileForm />
        {!isSettled && <View style={[StyleSheet.absoluteFill, styles.cover]} />}
      </View>
    </FormPage>
  );
};

const styles = StyleSheet.create({ cover: { backgroundColor: 'white' } });
