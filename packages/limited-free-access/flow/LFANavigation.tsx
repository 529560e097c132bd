import { useNavigation, useNavigationState } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { tapGuardLayout } from '@talkvane/components';
import { useDeferUpdates, useUnsaved } from '@talkvane/platform';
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
import { useDisableGoBack } from './useDisableGoBack';
import { useFinishSignUp } from './useFinishSignUp';

const useLFANavigation = () => useNavigation<NativeStackNavigationProp<LFAFlowParams>>();

const LFAExplanationScreen = () => {
  const { navigate } = useLFANavigation();
  return <LFAExplanation goToNextStep={() => navigate(LFARoutes.LFAPhoneForm)} />;
};

const LFAPhoneFormScreen = () => {
  const navigation = useLFANavigation();
  // Defers app updates during the whole sign-up, because this page stays mounted. An update would restart the
  // app, and lose the entered data.
  useDeferUpdates();
  const hasPhoneNumber = !!useLFAFlowContext().phoneNumber;
  useUnsaved(hasPhoneNumber);
  const isCodeRequested = useNavigationState<LFAFlowParams, boolean>(({ routes }) =>
    routes.some(({ name }) => name === LFARoutes.LFASMSValidation),
  );
  // Returns to this page if a later page opens without the entered data. This happens when the browser's
  // Forward button reopens an earlier sign-up.
  useEffect(() => {
    if (isCodeRequested && !hasPhoneNumber) navigation.popTo(LFARoutes.LFAPhoneForm);
  }, [isCodeRequested, hasPhoneNumber, navigation]);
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
  useDisableGoBack();
  return <LFASignUpLoading goToNextStep={() => replace(LFARoutes.LFAChooseLevel)} />;
};

const LFAChooseLevelScreen = () => {
  const navigation = useLFANavigation();
  const { analyticsLog } = useLFAFlowContext();
  const finish = useFinishSignUp();
  useDisableGoBack();
  return (
    <LFAChooseLevel
      goToNextStep={async (choice) => {
        if (choice === LFALevelType.LEVEL_TEST) {
          analyticsLog(LFATrackEvents.LFA_LEVEL_PLACEMENT_TEST);
          return finish();
        }
        analyticsLog(LFATrackEvents.LFA_LEVEL_PLACED_IN_LEVEL_1);
        // Replaces the page, so that the student can't return to it. The level is already saved.
        navigation.replace(LFARoutes.LFAConfirmLevel);
        return true;
      }}
    />
  );
};

const LFAConfirmLevelScreen = () => {
  const finish = useFinishSignUp();
  useDisableGoBack();
  return <LFAConfirmLevel goToNextStep={finish} />;
};

const Stack = createNativeStackNavigator<LFAFlowParams>();

/** The pages of the sign-up, in their order. */
export const LFANavigation = () => (
  <Stack.Navigator
    initialRouteName={LFARoutes.LFAExplanation}
    // Ignores the second of two quick taps on Back. It would hit the Back button of the page that appears.
    layout={tapGuardLayout}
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
