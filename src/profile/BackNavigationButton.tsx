import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { ModalLeftArrowButton } from '../ui';
import type { ProfileParams } from './routes';

/** Closes all screens above `backRoute`, unless a form with unsaved changes prevents it. */
export const BackNavigationButton = ({ backRoute }: { backRoute: 'Profile' }) => {
  const navigation = useNavigation<NativeStackNavigationProp<ProfileParams>>();
  return <ModalLeftArrowButton onPress={() => navigation.popTo(backRoute)} />;
};
