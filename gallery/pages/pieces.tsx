import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ArrowDivider,
  Avatar,
  Badge,
  CenteredLoading,
  CheckEmojiDivider,
  CircleIcon,
  DropdownIcon,
  ErrorMessage,
  ErrorMessageBox,
  ImageRetry,
  InfoBar,
  InterText,
  ItemNumbered,
  StepsCircles,
  TooltipBalloon,
  VTImage,
  WinkEmojiDivider,
} from '@talkvane/components';
import { serviceUrl } from '@talkvane/platform';
import { useStyledTheme } from '@talkvane/themes';

export const group = 'Kit';
export const title = 'Pictures, marks and messages';

const person = { uri: `${serviceUrl('prod', 'lessons')}/commons/resources/images/people.jpg` };

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

export const Page = () => {
  const { color } = useStyledTheme();
  return (
    <View style={styles.page}>
      <Row>
        <Avatar image={person} name="Tessa" />
        <Avatar name="No picture" loading={false} />
        <Avatar size={40} />
        <CenteredLoading size={50} style={{ height: 100 }} />
      </Row>
      <Row>
        <CircleIcon name="calendar" />
        <CircleIcon name="check" size={40} color={color.success} borderColor={color.success} />
        <CircleIcon name="twitter" size={40} />
        <DropdownIcon />
        <DropdownIcon isOpen />
        <TooltipBalloon progressPercent={45} isAbsolute={false} />
      </Row>
      <Row>
        <Badge text="Finished" color={color.success} check />
        <Badge text="New lessons" color={color.primary} value={3} />
        <Badge text="Waiting" color={color.accent} value={0} />
        <Badge text="Large" color={color.danger} fontSize={16} />
      </Row>
      <View>
        <ItemNumbered number={1} title="Choose a day" description="Any day of this week." />
        <ItemNumbered number={2} numberBold theme="light" description="Then choose an hour." />
      </View>
      <ArrowDivider />
      <CheckEmojiDivider />
      <WinkEmojiDivider />
      <InfoBar style={{ padding: 12 }}>
        <InterText>You can change your teacher later.</InterText>
      </InfoBar>
      <View style={[styles.row, { padding: 16, backgroundColor: color.blueDark }]}>
        <StepsCircles steps={3} currentStep={2} />
        <StepsCircles steps={3} currentStep={1} showText={false} />
      </View>
      <ErrorMessageBox text="**Sorry!** Your answer did not arrive. [Read more](https://www.example.org) or try again in a moment." />
      <ErrorMessage message="There was an error loading the lessons" />
      <View style={{ width: 240 }}>
        <VTImage ratio="854:480" source={person} accessibilityLabel="A teacher" />
      </View>
      <ImageRetry source={person} style={{ width: 60, height: 60 }} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 28 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 20 },
});
