import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  Card,
  CircularProgress,
  LessonIcon,
  LevelBadge,
  LiveIcon,
  ReferralBanner,
  SloganBanner,
  StatsCard,
  useModal,
  VTButton,
  VTModalWithinContext,
  VTTag,
  VTText,
  type VTTagProps,
} from '@talkvane/components';
import { Sample } from '../Sample';

export const group = 'Composites';
export const title = 'Cards, banners and tags';

const plans = [
  { name: 'Relaxed', text: 'Two lessons a week', icon: LessonIcon },
  { name: 'Steady', text: 'Four lessons and a live class', icon: LiveIcon, mark: 'Recommended' },
  { name: 'Without a picture', text: 'As you like' },
];

const tags: NonNullable<VTTagProps['type']>[] = [
  'white',
  'primary',
  'accent',
  'yellow',
  'primaryLight',
  'primaryGhost',
  'primaryDark',
];

export const Page = () => {
  const [plan, setPlan] = useState('Relaxed');
  const { openModal } = useModal();
  return (
    <>
      <Sample name="Cards to choose from" style={styles.cards}>
        {plans.map(({ name, text, icon, mark }) => (
          <Card
            key={name}
            selected={name === plan}
            icon={icon}
            recommendedText={mark}
            onPress={() => setPlan(name)}
            style={styles.card}
          >
            <VTText fontSize={16} fontType="bold">
              {name}
            </VTText>
            <VTText>{text}</VTText>
          </Card>
        ))}
      </Sample>
      <Sample name="Banners" style={styles.banners}>
        <ReferralBanner referralBonusAmount="$50" />
        <ReferralBanner referralBonusAmount="$50" messageType="short" />
        <ReferralBanner isLoading />
        <SloganBanner text="Speak from day one" button={{ text: 'Start' }} />
      </Sample>
      <Sample name="Level badge and ring">
        <LevelBadge level={3} />
        <CircularProgress value={0} size={100} fill={0} />
        <CircularProgress value={42} size={100} fill={42} tintColor="#0068E0" />
      </Sample>
      <Sample name="Statistics">
        <StatsCard num={1234567} description="lessons taken" language="es" style={styles.figure} />
        <StatsCard num={48} description="live classes" isSmall style={styles.figure} />
        <StatsCard isLoading isSmall style={styles.figure} />
      </Sample>
      <Sample name="Tags">
        {tags.map((type) => (
          <VTTag key={type} type={type}>
            {type}
          </VTTag>
        ))}
      </Sample>
      <Sample name="Modal within context">
        <VTButton onPress={() => openModal(<VTText style={styles.modal}>From anywhere</VTText>)}>
          Open it
        </VTButton>
        <VTModalWithinContext />
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  cards: { marginTop: 28, gap: 44, alignItems: 'stretch' },
  card: { width: 260, paddingTop: 36, padding: 16 },
  banners: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
  figure: { minWidth: 240 },
  modal: { padding: 40 },
});
