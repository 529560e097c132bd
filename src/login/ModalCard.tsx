import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Colors, ThemedText } from '../ui';

/** Lets the screen below show through, dimmed, above the card. */
export const modalCardOptions: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'containedTransparentModal',
  contentStyle: { backgroundColor: 'rgba(38, 36, 36, 0.781)' },
};

type Props = { title?: string; children: ReactNode };

/** A card at the bottom of the screen; a tap above it closes it. */
export const ModalCard = ({ title = '', children }: Props) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <ScrollView contentContainerStyle={styles.fill} keyboardShouldPersistTaps="handled">
      <KeyboardAvoidingView
        style={styles.column}
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('vtapp.shell.close')}
          style={styles.backdrop}
          onPress={navigation.goBack}
        />
        <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.card}>
          {title !== '' && (
            <ThemedText accessibilityRole="header" style={styles.title}>
              {title}
            </ThemedText>
          )}
          {children}
        </SafeAreaView>
      </KeyboardAvoidingView>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  column: { flex: 1 },
  backdrop: { flexGrow: 1, minHeight: 60 },
  card: { width: '100%', backgroundColor: Colors.background, paddingVertical: 15 },
  title: { fontSize: 20, fontWeight: '700', textAlign: 'center', marginBottom: 15 },
});
