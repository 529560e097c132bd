import { useNavigation, useRoute } from '@react-navigation/native';
import { settings } from '@talkvane/platform';
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { AnalyticsEvent, useAnalytics } from '../../analytics';
import { LFARoute } from '../../navigation/routes';
import { BodyText, Box, Colors, FontAwesomeProSolid, ModalCard, Typography } from '../../ui';
import { CallButton } from './CallButton';
import { PopularCountriesPhoneSelector } from './PopularCountriesPhoneSelector';
import { useLocalTranslation } from './useLocalTranslation';

export const LoginHelpScreen = () => {
  const lt = useLocalTranslation();
  const navigation = useNavigation();
  const { log } = useAnalytics();
  const isSigningUp = useRoute().name === LFARoute.LFA_HELP;
  const [phone, setPhone] = useState(settings.defaultSupportPhone);
  const title = lt('mobile.help.title');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useEffect(() => {
    if (isSigningUp) log(AnalyticsEvent.LFA_ADVISOR_SCREEN);
  }, [isSigningUp, log]);
  return (
    <ModalCard title={title}>
      <View style={Box.paddingHorizontal}>
        <PopularCountriesPhoneSelector
          onValueChange={(item) => setPhone((current) => item?.phone || current)}
        />
        {phone !== '' && (
          <BodyText size="subtitle" centered style={Typography.spacedVertically}>
            <FontAwesomeProSolid name="phoneAlt" size={16} color={Colors.primary} /> {phone}
          </BodyText>
        )}
        <CallButton
          title={lt('mobile.help.talkToTeam')}
          phone={phone}
          onCall={() => {
            if (isSigningUp) log(AnalyticsEvent.LFA_ADVISOR_CALL);
          }}
        />
      </View>
    </ModalCard>
  );
};
