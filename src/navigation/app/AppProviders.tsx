import { memo, type ReactNode } from 'react';
import { useConfigContext } from '../../config';
import { GamificationProvider } from '../../gamification/GamificationProvider';
import LessonPlayerWrapper from '../../lessons/LessonPlayerWrapper';
import { NotificationProvider } from '../../notifications/NotificationProvider';
import {
  KravelConfigProvider,
  LoginProvider,
  ProfileProvider,
  UserProgressProvider,
} from '../../session';

// Kept from drawing the whole app again with each setting that changes.
const StudentProviders = memo(function StudentProviders({ children }: { children: ReactNode }) {
  return (
    <LoginProvider>
      <ProfileProvider>
        <KravelConfigProvider>
          <GamificationProvider>
            <NotificationProvider>
              <UserProgressProvider>
                <LessonPlayerWrapper>{children}</LessonPlayerWrapper>
              </UserProgressProvider>
            </NotificationProvider>
          </GamificationProvider>
        </KravelConfigProvider>
      </ProfileProvider>
    </LoginProvider>
  );
});

/** The signed-in student's data, for every screen; each provider reads from those around it. */
export const AppProviders = ({ children }: { children: ReactNode }) => {
  const { isConfigLoaded } = useConfigContext();
  return isConfigLoaded ? <StudentProviders>{children}</StudentProviders> : null;
};
