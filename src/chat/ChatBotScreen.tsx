import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import {
  AnimatePresence,
  ChatBotPage,
  ChatBotProvider,
  LeaveConfirmation,
} from '@talkvane/chat-bot';
import { studentProfileAtom } from '@talkvane/atoms';
import { useBackButton } from '@talkvane/components';
import { useAtomValue } from 'jotai';
import { useCallback, useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useProfileContext } from '../session';
import { ModalLeftArrowButton, ThemedContainer, useColors } from '../ui';

/**
 * The AI tutor's chat. The header's arrow and Android's back button open a confirmation before they close it.
 */
export const ChatBotScreen = () => {
  const { t } = useTranslation();
  const { primaryLight2 } = useColors();
  const navigation = useNavigation();
  const headerHeight = useHeaderHeight();
  const queryClient = useQueryClient();
  const profile = useAtomValue(studentProfileAtom);
  const { updateProfile } = useProfileContext();
  const [leaveConfirmationShown, setLeaveConfirmationShown] = useState(false);
  const hasChat = !!profile;

  const leave = useCallback(() => {
    // Ignores a second press while the screen closes, because it would also close the previous screen.
    if (navigation.isFocused()) navigation.goBack();
  }, [navigation]);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: t('Zorlan AI', { defaultValue: 'Zorlan AI' }),
      gestureEnabled: false,
      headerLeft: () => (
        <ModalLeftArrowButton
          onPress={() => {
            Keyboard.dismiss();
            if (hasChat) setLeaveConfirmationShown(true);
            else leave();
          }}
        />
      ),
    });
  }, [navigation, t, hasChat, leave]);

  useBackButton(hasChat && (() => setLeaveConfirmationShown((isShown) => !isShown)));

  if (!profile) return null;
  return (
    <ThemedContainer safeArea edges={['bottom']} style={{ backgroundColor: primaryLight2 }}>
      <ChatBotProvider
        queryClient={queryClient}
        contactId={profile.contactId}
        personId={profile.id}
        hasSeenCopilotOnboarding={!!profile.hasSeenCopilotOnboarding}
        onChatBotTermsAgree={updateProfile}
      >
        <ChatBotPage headerHeight={headerHeight} />
        <AnimatePresence>
          {leaveConfirmationShown && (
            <LeaveConfirmation onContinue={() => setLeaveConfirmationShown(false)} onEnd={leave} />
          )}
        </AnimatePresence>
      </ChatBotProvider>
    </ThemedContainer>
  );
};
