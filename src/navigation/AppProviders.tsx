import type { ReactNode } from 'react';
import { useConfigContext } from '../config';
import LessonPlayerWrapper from '../lessons/LessonPlayerWrapper';
import { NotificationProvider } from '../notifications/NotificationProvider';
import {
  KravelConfigProvider,
  LoginProvider,
  ProfileProvider,
  UserProgressProvider,
} from '../session';

/** The signed-in student's data, for every screen; each provider reads from those around it. */
export const AppProviders = ({ children }: { children: ReactNode }) => {
  const { isConfigLoaded } = useConfigContext();
  if (!isConfigLoaded) return null;
  return (
    <LoginProvider>
      <ProfileProvider>
        <KravelConfigProvider>
          <NotificationProvider>
            <UserProgressProvider>
              <LessonPlayerWrapper>{children}</LessonPlayerWrapper>
            </UserProgressProvider>
          </NotificationProvider>
        </KravelConfigProvider>
      </ProfileProvider>
    </LoginProvider>
  );
};
