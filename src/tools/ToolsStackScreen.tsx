import { useTranslation } from 'react-i18next';
import { createPageStack, ModalLeftArrowButton } from '../ui';
import type { ToolsParams } from './routes';
import { tools } from './tools';

const Stack = createPageStack<ToolsParams>();

/** Contains all tools, also those that the menus hide in the student's country. */
export const ToolsStackScreen = () => {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenOptions={({ navigation }) => ({
        headerLeft: () => <ModalLeftArrowButton onPress={navigation.goBack} />,
        headerShadowVisible: false,
      })}
    >
      {tools.map(({ title, route, screen, options }) => (
        <Stack.Screen
          key={route}
          name={route}
          component={screen}
          options={{ title: t(title), ...options }}
        />
      ))}
    </Stack.Navigator>
  );
};
