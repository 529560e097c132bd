import { View } from 'react-native';
import { PopupNotification } from '../../src/ui';

export const group = 'App';
export const title = 'Award toast';

export const Page = () => (
  // Extends into the page's left padding, because the toast is nearly as wide as a phone.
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
