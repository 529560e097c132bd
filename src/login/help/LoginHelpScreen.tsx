import { useNavigation } from '@react-navigation/native';
import { settings } from '@talkvane/platform';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { BodyText, Box, Colors, FontAwesomeProSolid, ModalCard, Typography } from '../../ui';
import { CallButton } from './CallButton';
import { PopularCountriesPhoneSelector } from './PopularCountriesPhoneSelector';
import { useLocalTranslation } from './useLocalTranslation';

export const LoginHelpScreen = () => {
  const lt = useLocalTranslation();
  const navigation = useNavigation();
  const [phone, setPhone] = useState(settings.defaultSupportPhone);
  const title = lt('mobile.help.title');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return (
    <ModalCard title={title}>
      <View style={Box.paddingHorizontal}>
        <PopularCountriesPhoneSelector
          onValueChange={(item) => setPhone((current) => item?.phone || current)}
        />
        {phone !== '' && (
          <BodyText size="subtitle" centred style={Typography.spacedVertically}>
            <FontAwesomeProSolid name="phoneAlt" size={16} color={Colors.primary} /> {phone}
          </BodyText>
        )}
        <CallButton title={lt('mobile.help.talkToTeam')} phone={phone} />
      </View>
    </ModalCard>
  );
};
