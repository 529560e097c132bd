import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AuthRoute, homePlace, InitialCheckRoute, RootRoute } from '../../navigation/routes';
import { HeaderLogo } from '../../ui';
import { DeletePage } from './DeletePage';

export const SuccessDeleteAccountScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const goHome = () =>
    navigation.navigate(
      AuthRoute.INITIAL_CHECK,
      {
        screen: InitialCheckRoute.ROOT,
        params: {
          screen: RootRoute.TAB,
          params: homePlace(),
        },
      },
      { pop: true },
    );
  return (
    <DeletePage
      picture={
        <HeaderLogo style={{ width: 160, height: 60, marginLeft: 0, alignSelf: 'center' }} />
      }
      title={t('vtapp.lfa.deleteAccountSuccess')}
      text={t('vtapp.lfa.deleteAccountSuccessInfo')}
      button={t('vtapp.lfa.goHome')}
      onPress={goHome}
    />
  );
};
