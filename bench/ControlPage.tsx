import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import axios from 'axios';
import i18n from 'i18next';
import { Provider as JotaiProvider } from 'jotai';
import { initReactI18next, useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, PaperProvider, Text, TextInput } from 'react-native-paper';

i18n.use(initReactI18next).init({
  lng: 'en',
  resources: { en: { translation: { hello: 'Hello' } } },
});

const Stack = createNativeStackNavigator();
const queryClient = new QueryClient();

/** The form is never rendered. It only makes the build include the libraries that every log-in form needs. */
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

/**
 * A page with a single text and the libraries that every log-in page needs. The benchmark compares the app
 * with it.
 */
export const ControlPage = () => (
  <QueryClientProvider client={queryClient}>
    <PaperProvider>
      <JotaiProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Hello" component={Hello} />
          </Stack.Navigator>
        </NavigationContainer>
      </JotaiProvider>
    </PaperProvider>
  </QueryClientProvider>
);

const styles = StyleSheet.create({ page: { flex: 1, padding: 24 } });
