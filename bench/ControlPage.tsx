import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import axios from 'axios';
import i18n from 'i18next';
import { Provider as CellStore } from 'jotai';
import { initReactI18next, useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, PaperProvider, Text, TextInput } from 'react-native-paper';

i18n.use(initReactI18next).init({
  lng: 'en',
  resources: { en: { translation: { hello: 'Hello' } } },
});

const Stack = createNativeStackNavigator();
const queryClient = new QueryClient();

/** What a log-in would be made of; the page shows none of it. */
const withForm = false;
const Form = () => {
  const { refetch } = useQuery({ queryKey: ['form'], queryFn: () => axios.get('/') });
  return (
    <>
      <TextInput />
      <Button onPress={() => refetch()}>{null}</Button>
    </>
  );
};

const Hello = () => {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <Text testID="hello">{t('hello')}</Text>
      {withForm && <Form />}
    </View>
  );
};

/** One text, and the libraries without which no log-in page of this app could be written. */
export const ControlPage = () => (
  <QueryClientProvider client={queryClient}>
    <PaperProvider>
      <CellStore>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Hello" component={Hello} />
          </Stack.Navigator>
        </NavigationContainer>
      </CellStore>
    </PaperProvider>
  </QueryClientProvider>
);

const styles = StyleSheet.create({ page: { flex: 1, padding: 24 } });
