import { Animated, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, Heading, VTButton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { ChatAvatar } from '../bubbles/ChatAvatar';
import { Drawer } from '../frame/Drawer';
import { between, usePresenceAnimation } from '../frame/presence';
import { terms, tutorAvatar } from '../images';

const FADE_MS = 300;

type ItemProps = { title: string; description: string; icon: ImageSourcePropType; delay?: number };

export const TermsItem = ({ title, description, icon, delay = 0 }: ItemProps) => {
  const { color } = useStyledTheme();
  const sign = usePresenceAnimation({ delay, duration: FADE_MS }, undefined, false);
  const texts = usePresenceAnimation({ delay: delay + 200, duration: FADE_MS }, undefined, false);
  const line = usePresenceAnimation({ delay: delay + 400, duration: FADE_MS }, undefined, false);
  return (
    <View style={styles.item}>
      <View style={styles.itemRow}>
        <Animated.Image
          source={icon}
          style={[
            styles.icon,
            { opacity: sign, transform: [{ translateX: between(sign, -8, 0) }] },
          ]}
        />
        <Animated.View style={[styles.texts, { opacity: texts }]}>
          <BodyText size="row">{title}</BodyText>
          <BodyText size="small" color={color.dark2}>
            {description}
          </BodyText>
        </Animated.View>
      </View>
      <Animated.View
        style={[styles.line, { backgroundColor: color.border, transform: [{ scaleY: line }] }]}
      />
    </View>
  );
};

const items = [
  {
    title: 'vtapp.chatbot.onboarding.item1.title',
    description: 'vtapp.chatbot.onboarding.item1.description',
    icon: terms.mistakes,
    delay: 1000,
  },
  {
    title: 'vtapp.chatbot.onboarding.item2.title',
    description: 'vtapp.chatbot.onboarding.item2.description',
    icon: terms.privacy,
    delay: 1400,
  },
  {
    title: 'vtapp.chatbot.onboarding.item3.title',
    description: 'vtapp.chatbot.onboarding.item3.description',
    icon: terms.respect,
    delay: 1800,
  },
];

type Props = { onPress: () => void; isLoading: boolean };

export const TermsAgreement = ({ onPress, isLoading }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const agree = usePresenceAnimation({ delay: 2200, duration: FADE_MS }, undefined, false);
  return (
    <Drawer
      title="Zorlan AI"
      backgroundOverlayOpacity={0.3}
      style={{ backgroundColor: color.lightPrimary }}
    >
      <View style={styles.content}>
        <View style={[styles.head, { borderColor: color.border }]}>
          <ChatAvatar image={tutorAvatar} size={72} />
          <Heading level="section">Zorlan AI</Heading>
          <BodyText size="small" centered>
            {t('vtapp.chatbot.onboarding.description')}
          </BodyText>
        </View>
        {items.map(({ title, description, ...item }) => (
          <TermsItem key={title} title={t(title)} description={t(description)} {...item} />
        ))}
        <Animated.View style={[styles.agree, { opacity: agree }]}>
          <VTButton size="large" loading={isLoading} disabled={isLoading} onPress={onPress}>
            {t('vtapp.chatbot.onboarding.cta')}
          </VTButton>
        </Animated.View>
      </View>
    </Drawer>
  );
};

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 800, alignItems: 'center', padding: 20 },
  head: { width: '100%', alignItems: 'center', gap: 8, paddingBottom: 16, borderBottomWidth: 1 },
  item: { width: '100%' },
  itemRow: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 14 },
  icon: { width: 44, height: 44 },
  texts: { flex: 1, gap: 2 },
  line: { height: 1 },
  agree: { marginTop: 20 },
});
