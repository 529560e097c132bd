import { useEffect, useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { FormPage } from '../../ui';
import { EditProfileForm } from './EditProfileForm';

const image: ImageSourcePropType = require('../../assets/images/forms/profile.png');

/**
 * How long a white view covers the form. Until the labels are measured, they overlap the fields' outlines.
 */
const LABELS_SETTLE_MS = 100;

export const EditProfileScreen = () => {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setSettled, LABELS_SETTLE_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    <FormPage image={image}>
      <View>
        <EditProfileForm />
        {!isSettled && <View style={[StyleSheet.absoluteFill, styles.cover]} />}
      </View>
    </FormPage>
  );
};

const styles = StyleSheet.create({ cover: { backgroundColor: 'white' } });
