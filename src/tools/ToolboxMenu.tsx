import { useNavigation } from '@react-navigation/native';
import { ChoiceMenu } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { RootRoute } from '../navigation/routes';
import { usePersonAddress } from '../referral';
import { ModalButton } from '../ui';
import { getToolsByCountryCode } from './tools';

/** The menu with the language tools, in the header of every lesson and practice activity. */
export const ToolboxMenu = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { countryCode } = usePersonAddress();
  return (
    <ChoiceMenu
      anchor={(open) => (
        <ModalButton
          iconName="tools"
          size={20}
          accessibilityLabel={t('footer.tools.label')}
          onPress={open}
        />
      )}
      choices={getToolsByCountryCode(countryCode).map(({ title, route }) => ({
        title: t(title),
        onPress: () => navigation.navigate(RootRoute.TOOLS, { screen: route }),
      }))}
    />
  );
};
