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

/** Providers for signed-in students. Browsers skip them for visitors, so that the log-in shows sooner. */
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

// Memoized, so that a changed setting doesn't re-render the whole app.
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

/** Provides the signed-in student's data to all screens. Each provider depends on the ones around it. */
export const AppProviders = ({ children }: { children: ReactNode }) => {
  const { isConfigLoaded } = useConfigContext();
  return isConfigLoaded ? <SessionProviders>{children}</SessionProviders> : null;
};
