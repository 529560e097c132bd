import { pageColumn } from '@talkvane/themes';
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { RootRoute, ToolBoxRoute } from '../navigation/routes';
import { usePersonAddress } from '../referral';
import { useLocaleTranslate } from '../session';
import { createPageStack, Box, ThemedContainer } from '../ui';
import { ListButton } from './ListButton';
import { getToolsByCountryCode } from './tools';

const Stack = createPageStack();

const ToolBoxScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { countryCode } = usePersonAddress();
  return (
    <ThemedContainer>
      <ScrollView contentContainerStyle={[Box.paddingBox, styles.list]}>
        {getToolsByCountryCode(countryCode).map(({ title, route }) => (
          <ListButton
            key={route}
            title={t(title)}
            action={() => navigation.navigate(RootRoute.TOOLS, { screen: route })}
          />
        ))}
      </ScrollView>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  list: pageColumn,
});

export const ToolBoxStackScreen = () => {
  const { tCapitalizeFirstWord } = useLocaleTranslate();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={ToolBoxRoute.TOOL_BOX}
        component={ToolBoxScreen}
        options={{ title: tCapitalizeFirstWord('footer.tools.label') }}
      />
    </Stack.Navigator>
  );
};
