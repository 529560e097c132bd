import { useNavigation } from '@react-navigation/native';
import { openExternalPage } from '@talkvane/components';
import { MyCoach } from '@talkvane/my-coach';
import { space } from '@talkvane/themes';
import { ScrollView, StyleSheet } from 'react-native';
import type { NavigationWithin } from '../navigation/routes';
import { useProfileContext } from '../session';
import { ThemedContainer } from '../ui';
import { MyCoachRoute, type MyCoachParams } from './routes';

export const MyCoachScreen = () => {
  const navigation = useNavigation<NavigationWithin<MyCoachParams>>();
  const { contactId } = useProfileContext().profile;
  return (
    <ThemedContainer safeArea>
      <ScrollView contentContainerStyle={styles.content}>
        <MyCoach
          contactId={contactId}
          onTermsPress={openExternalPage}
          onBookingPress={(url) => navigation.navigate(MyCoachRoute.MY_COACH_SCHEDULE, { url })}
        />
      </ScrollView>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({ content: { padding: space.m } });
