import { useEnvironmentContext } from '@talkvane/hooks';
import { hostsConfig, path } from '@talkvane/services';
import { shadow, useStyledTheme } from '@talkvane/themes';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export const useB2BTeamImage = (companyUUID: string) => {
  const { environment } = useEnvironmentContext();
  return `${hostsConfig[environment].s3RootBucket}${path('/b2b/logos', companyUUID)}.png`;
};

type Props = { companyUUID?: string; size?: number; style?: StyleProp<ViewStyle> };

/** The logo of the student's company. */
export const CompanyImage = ({ companyUUID = '', size = 80, style }: Props) => {
  const { color } = useStyledTheme();
  return (
    <View
      style={[
        styles.frame,
        { width: size, height: size, backgroundColor: color.white, borderColor: color.white },
        style,
      ]}
    >
      <Image aria-hidden source={{ uri: useB2BTeamImage(companyUUID) }} style={styles.logo} />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { borderWidth: 4, borderRadius: 16, zIndex: 1, ...shadow.raised },
  logo: { width: '100%', height: '100%', borderRadius: 12 },
});
