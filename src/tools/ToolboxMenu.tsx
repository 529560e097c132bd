import { useNavigation } from '@react-navigation/native';
import { PopupMenu } from '@talkvane/components';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Menu } from 'react-native-paper';
import { RootRoute } from '../navigation/routes';
import { usePersonAddress } from '../referral';
import { ModalButton } from '../ui';
import { getToolsByCountryCode, type ToolEntry } from './tools';

/** The language tools, at hand in the header of every lesson and practice activity. */
export const ToolboxMenu = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { countryCode } = usePersonAddress();
  const [isOpen, setIsOpen] = useState(false);

  const navigateToTool = (route: ToolEntry['route']) => {
    setIsOpen(false);
    navigation.navigate(RootRoute.TOOLS, { screen: route });
  };
  return (
    <PopupMenu
      visible={isOpen}
      onDismiss={() => setIsOpen(false)}
      anchor={
        <ModalButton
          iconName="tools"
          size={20}
          accessibilityLabel={t('footer.tools.label')}
          onPress={() => setIsOpen(true)}
        />
      }
    >
      {getToolsByCountryCode(countryCode).map(({ title, route }) => (
        <Menu.Item key={route} title={t(title)} onPress={() => navigateToTool(route)} />
      ))}
    </PopupMenu>
  );
};
