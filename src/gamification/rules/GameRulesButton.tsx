import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { RootRoute } from '../../navigation/routes';
import { Button, Colors } from '../../ui';

type Props = { text?: string; size?: number; section?: string; style?: StyleProp<ViewStyle> };

export const GameRulesButton = ({ text, size = 16, section = '', style }: Props) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <Button
      rounded
      color={Colors.secondary}
      size={size}
      containerStyle={[styles.container, style]}
      onPress={() => navigation.navigate(RootRoute.GAME_RULES, { section })}
    >
      {text || t('game.league.rulesCta')}
    </Button>
  );
};

const styles = StyleSheet.create({ container: { alignSelf: 'center', marginVertical: 6 } });
