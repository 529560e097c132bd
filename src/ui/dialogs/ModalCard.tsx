import { BodyText, Heading, useDialogFocus } from '@talkvane/components';
import { corner, shadow, useDimension } from '@talkvane/themes';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Colors } from '../look/palette';

export const CardText = ({ children }: { children: string }) => (
  <BodyText style={styles.text}>{children}</BodyText>
);

type Props = { title?: string; children: ReactNode };

/** A card at the bottom of a phone, in the middle of a wide window; a tap beside it closes it. */
export const ModalCard = ({ title = '', children }: Props) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isLargeScreen } = useDimension();
  const card = useRef<View>(null);
  useEffect(() => Keyboard.dismiss(), []);
  useDialogFocus(card, { close: navigation.goBack });
  return (
    // This stands outside: what scrolls would grow with the room that it makes, without end.
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        {isLargeScreen && (
          <Pressable
            aria-hidden
            tabIndex={-1}
            style={StyleSheet.absoluteFill}
            onPress={navigation.goBack}
          />
        )}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('vtapp.shell.close')}
          tabIndex={-1}
          style={styles.backdrop}
          onPress={navigation.goBack}
        />
        <View
          ref={card}
          role="dialog"
          aria-modal
          // Its content may be on its way, and the title with it.
          aria-label={title || 'Talkvane'}
          tabIndex={-1}
          style={[styles.card, isLargeScreen && styles.window]}
        >
          <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.content}>
            {title !== '' && (
              <Heading level="section" style={styles.title}>
                {title}
              </Heading>
            )}
            {children}
          </SafeAreaView>
        </View>
        {isLargeScreen && <View style={styles.below} />}
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flexGrow: 1 },
  backdrop: { flexGrow: 1, minHeight: 60 },
  card: {
    width: '100%',
    backgroundColor: Colors.background,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    // The card takes the focus only to lead it inside.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  window: {
    maxWidth: 480,
    paddingVertical: 10,
    alignSelf: 'center',
    borderRadius: corner.card,
    ...shadow.raised,
  },
  below: { flexGrow: 1, pointerEvents: 'none' },
  content: { width: '100%', maxWidth: 410, alignSelf: 'center', paddingVertical: 15 },
  text: { textAlign: 'center', paddingHorizontal: 15 },
  title: { textAlign: 'center', marginBottom: 15, paddingHorizontal: 15 },
});
