import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import {
  backButtonOptions,
  createPageStack,
  ModalLeftArrowButton,
  WebViewWithLoading,
} from '../../ui';
import { GrammarGuideScreen } from './GrammarGuideScreen';
import { GrammarGuideRoute, type GrammarGuideParams } from './routes';

const Stack = createPageStack<GrammarGuideParams>();

const GrammarGuideItemViewScreen = ({
  route,
}: NativeStackScreenProps<GrammarGuideParams, 'GrammarGuideView'>) => (
  <WebViewWithLoading isReadOnly {...route.params} />
);

export const GrammarGuideStackScreen = () => {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={{ headerShadowVisible: false }}>
      <Stack.Screen
        name={GrammarGuideRoute.INDEX}
        component={GrammarGuideScreen}
        options={({ navigation }) => ({
          title: t('footer.tools.grammar'),
          headerLeft: () => <ModalLeftArrowButton onPress={navigation.goBack} />,
        })}
      />
      <Stack.Screen
        name={GrammarGuideRoute.GRAMMAR_GUIDE_VIEW}
        component={GrammarGuideItemViewScreen}
        options={({ route }) => ({ ...backButtonOptions, title: route.params.title })}
      />
    </Stack.Navigator>
  );
};
