import { useNavigation, useNavigationState } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { pagesReadFirst } from '@talkvane/components';
import { useUnfinished, useUnsaved } from '@talkvane/platform';
import { LFALevelType, LFATrackEvents } from '@talkvane/shared-types';
import { useEffect } from 'react';
import { LFASignUp } from '../account/LFASignUp';
import { LFAChooseLevel } from '../level/LFAChooseLevel';
import { LFAConfirmLevel } from '../level/LFAConfirmLevel';
import { LFAUserData } from '../personal/LFAUserData';
import { LFAPhoneForm } from '../phone/LFAPhoneForm';
import { LFASMSValidation } from '../sms/LFASMSValidation';
import { LFASignUpLoading } from '../waiting/LFASignUpLoading';
import { LFAExplanation } from '../welcome/LFAExplanation';
import { useLFAFlowContext } from './LFAFlowProvider';
import { LFARoutes, type LFAFlowParams } from './routes';
import { useFinish } from './useFinish';
import { useNoWayBack } from './useNoWayBack';

const useLFANavigation = () => useNavigation<NativeStackNavigationProp<LFAFlowParams>>();

const LFAExplanationScreen = () => {
  const { navigate } = useLFANavigation();
  return <LFAExplanation goToNextStep={() => navigate(LFARoutes.LFAPhoneForm)} />;
};

const LFAPhoneFormScreen = () => {
  const navigation = useLFANavigation();
  // The code is read in another app. This page stays below all those that follow.
  useUnfinished();
  const isKnown = !!useLFAFlowContext().phoneNumber;
  useUnsaved(isKnown);
  const isCodeAsked = useNavigationState<LFAFlowParams, boolean>(({ routes }) =>
    routes.some(({ name }) => name === LFARoutes.LFASMSValidation),
  );
  // A browser's way forward also opens the next pages of a sign-up that was left, whose data are gone.
  useEffect(() => {
    if (isCodeAsked && !isKnown) navigation.popTo(LFARoutes.LFAPhoneForm);
  }, [isCodeAsked, isKnown, navigation]);
  return (
    <LFAPhoneForm
      onBackPress={navigation.goBack}
      isOpen={navigation.isFocused}
      goToNextStep={() => navigation.navigate(LFARoutes.LFASMSValidation)}
    />
  );
};

const LFASMSValidationScreen = () => {
  const { navigate, goBack, isFocused } = useLFANavigation();
  return (
    <LFASMSValidation
      onBackPress={goBack}
      isOpen={isFocused}
      onSuccess={() => navigate(LFARoutes.LFAUserData)}
    />
  );
};

const LFAUserDataScreen = () => {
  const { navigate, goBack } = useLFANavigation();
  return <LFAUserData onBackPress={goBack} goToNextStep={() => navigate(LFARoutes.LFASignUp)} />;
};

const LFASignUpScreen = () => {
  const navigation = useLFANavigation();
  return (
    <LFASignUp
      onBackPress={navigation.goBack}
      goToNextStep={(contactId) => navigation.navigate(LFARoutes.LFASignUpLoading, { contactId })}
    />
  );
};

const LFASignUpLoadingScreen = () => {
  const { replace } = useLFANavigation();
  useNoWayBack();
  return <LFASignUpLoading goToNextStep={() => replace(LFARoutes.LFAChooseLevel)} />;
};

const LFAChooseLevelScreen = () => {
  const navigation = useLFANavigation();
  const { analyticsLog } = useLFAFlowContext();
  const finish = useFinish();
  useNoWayBack();
  return (
    <LFAChooseLevel
      goToNextStep={async (choice) => {
        if (choice === LFALevelType.LEVEL_TEST) {
          analyticsLog(LFATrackEvents.LFA_LEVEL_PLACEMENT_TEST);
          return finish();
        }
        analyticsLog(LFATrackEvents.LFA_LEVEL_PLACED_IN_LEVEL_1);
        // The school has placed the student: another choice would no longer lead to the test.
        navigation.replace(LFARoutes.LFAConfirmLevel);
        return true;
      }}
    />
  );
};

const LFAConfirmLevelScreen = () => {
  const finish = useFinish();
  useNoWayBack();
  return <LFAConfirmLevel goToNextStep={finish} />;
};

const Stack = createNativeStackNavigator<LFAFlowParams>();

/** The pages of the sign-up, in their order. */
export const LFANavigation = () => (
  <Stack.Navigator
    initialRouteName={LFARoutes.LFAExplanation}
    // Each page has its way back in the same place.
    layout={pagesReadFirst}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen name={LFARoutes.LFAExplanation} component={LFAExplanationScreen} />
    <Stack.Screen name={LFARoutes.LFAPhoneForm} component={LFAPhoneFormScreen} />
    <Stack.Screen name={LFARoutes.LFASMSValidation} component={LFASMSValidationScreen} />
    <Stack.Screen name={LFARoutes.LFAUserData} component={LFAUserDataScreen} />
    <Stack.Screen name={LFARoutes.LFASignUp} component={LFASignUpScreen} />
    <Stack.Screen name={LFARoutes.LFASignUpLoading} component={LFASignUpLoadingScreen} />
    <Stack.Screen name={LFARoutes.LFAChooseLevel} component={LFAChooseLevelScreen} />
    <Stack.Screen name={LFARoutes.LFAConfirmLevel} component={LFAConfirmLevelScreen} />
  </Stack.Navigator>
);
