import { useNavigation } from '@react-navigation/native';
import { B2BGroupClassesBanner } from '@talkvane/my-coach';
import { StyleSheet, View } from 'react-native';
import { RootRoute } from '../navigation/routes';
import { MyCoachRoute } from './routes';
import { useMyCoach } from './useMyCoach';

export const MyCoachBannerSection = () => {
  const navigation = useNavigation();
  const { hasCoachAccess, companyName, companyUuid } = useMyCoach();
  if (!hasCoachAccess) return null;
  return (
    <View style={styles.section}>
      <B2BGroupClassesBanner
        companyName={companyName}
        companyUUID={companyUuid}
        onPress={() => navigation.navigate(RootRoute.MY_COACH, { screen: MyCoachRoute.MY_COACH })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 22, marginHorizontal: 15, marginBottom: 12 },
});
