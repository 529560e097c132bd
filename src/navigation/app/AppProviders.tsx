import { isWebPlatform } from '@talkvane/themes';
import { memo, type ReactNode } from 'react';
import { Portal } from 'react-native-paper';
import { useConfigContext } from '../../config';
import { GamificationProvider } from '../../gamification/GamificationProvider';
import LessonPlayerWrapper from '../../lessons/LessonPlayerWrapper';
import { NotificationProvider } from '../../notifications/NotificationProvider';
import {
  KravelConfigProvider,
  LoginProvider,
  ProfileProvider,
  useLoginContext,
  UserProgressProvider,
} from '../../session';

/** What only a student has. A browser, which knows visitors at once, shows them the log-in sooner without. */
const StudentProviders = ({ children }: { children: ReactNode }) => {
  const { user } = useLoginContext();
  if (isWebPlatform && !user) return <Portal.Host>{children}</Portal.Host>;
  return (
    <GamificationProvider>
      <NotificationProvider>
        <UserProgressProvider>
          <LessonPlayerWrapper>{children}</LessonPlayerWrapper>
        </UserProgressProvider>
      </NotificationProvider>
    </GamificationProvider>
  );
};

// Kept from drawing the whole app again with each setting that changes.
const SessionProviders = memo(function SessionProviders({ children }: { children: ReactNode }) {
  return (
    <LoginProvider>
      <ProfileProvider>
        <KravelConfigProvider>
          <StudentProviders>{children}</StudentProviders>
        </KravelConfigProvider>
      </ProfileProvider>
    </LoginProvider>
  );
});

/** The signed-in student's data, for every screen; each provider reads from those around it. */
export const AppProviders = ({ children }: { children: ReactNode }) => {
  const { isConfigLoaded } = useConfigContext();
  return isConfigLoaded ? <SessionProviders>{children}</SessionProviders> : null;
};
