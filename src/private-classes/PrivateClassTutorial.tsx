import { useNavigation } from '@react-navigation/native';
import { PCTutorialContent } from '@talkvane/private-classes';

export const PrivateClassTutorial = () => (
  <PCTutorialContent onButtonPress={useNavigation().goBack} />
);
