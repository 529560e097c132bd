import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AuthRoute, homeTabParams, InitialCheckRoute, RootRoute } from '../../navigation/routes';
import { BodyText, Button, HeaderLogo, Heading, MessagePage, useColors } from '../../ui';

export const SuccessDeleteAccountScreen = () => {
  const { t } = useTranslation();
  const { secondary } = useColors();
  const navigation = useNavigation();
  const goHome = () =>
    navigation.navigate(
      AuthRoute.INITIAL_CHECK,
      {
        screen: InitialCheckRoute.ROOT,
        params: {
          screen: RootRoute.TAB,
          params: homeTabParams(),
        },
      },
      { pop: true },
    );
  return (
    <MessagePage
      isCentered
      image={require('../../assets/images/messages/letterbox.png')}
      button={
        <Button rounded color={secondary} style={{ justifyContent: 'center' }} onPress={goHome}>
          {t('vtapp.lfa.goHome')}
        </Button>
      }
    >
      <HeaderLogo style={{ width: 160, height: 60, marginLeft: 0, alignSelf: 'center' }} />
      <Heading level="title" centered>
        {t('vtapp.lfa.deleteAccountSuccess')}
      </Heading>
      <BodyText centered>{t('vtapp.lfa.deleteAccountSuccessInfo')}</BodyText>
    </MessagePage>
  );
};
