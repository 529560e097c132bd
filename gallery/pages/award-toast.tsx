import { View } from 'react-native';
import { PopupNotification } from '../../src/ui';

export const group = 'App';
export const title = 'Award toast';

export const Page = () => (
  // Cancels the page's margin, because a toast is nearly as wide as the phone.
  <View style={{ marginLeft: -20 }}>
    <PopupNotification
      title="You're on a roll!"
      description="You earned 50 points and a new badge for your lesson."
      learnMoreText="See your award"
      image={require('../../src/assets/images/login/login-1.jpg')}
      navigateToDetails={() => {}}
      onClose={() => {}}
    />
  </View>
);
