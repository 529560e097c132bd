import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BodyText, Box, ModalCard } from '../../ui';
import { refusalTexts } from './account-status';
import { CallButton } from './CallButton';
import { PopularCountriesPhoneSelector } from './PopularCountriesPhoneSelector';
import type { LoginParams } from '../routes';

/** Explains why the student's account can't log in, and offers phone numbers of the school. */
export const LoginErrorScreen = () => {
  const { t } = useTranslation();
  const { error } = useRoute<RouteProp<LoginParams, 'LoginError'>>().params;
  const [phone, setPhone] = useState<string>();
  const keys = refusalTexts(error.reason);
  return (
    <ModalCard title={t(keys.title)}>
      <View style={Box.paddingHorizontal}>
        <BodyText centered>{t(keys.text, { phoneNumber: phone ?? '' }).trim()}</BodyText>
        <PopularCountriesPhoneSelector onValueChange={(item) => setPhone(item?.phone)} />
        <CallButton title={t('mobile.help.talkToTeam')} phone={phone} />
      </View>
    </ModalCard>
  );
};
