import { PAGE_WIDTH, pageColumn, space, useDimension } from '@talkvane/themes';
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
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
  const { isLargeScreen } = useDimension();
  return (
    <ThemedContainer>
      <ScrollView
        contentContainerStyle={[Box.paddingBox, styles.list, isLargeScreen && styles.cards]}
      >
        {getToolsByCountryCode(countryCode).map(({ title, route }) => (
          <View key={route} style={isLargeScreen && styles.card}>
            <ListButton
              title={t(title)}
              isCard={isLargeScreen}
              action={() => navigation.navigate(RootRoute.TOOLS, { screen: route })}
            />
          </View>
        ))}
      </ScrollView>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  list: pageColumn,
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m, paddingTop: space.xl },
  card: { width: (PAGE_WIDTH - 3 * space.m) / 2 },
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
