import type { BusEvent } from '@talkvane/hooks';
import { SetTeacherTypePage } from '@talkvane/live-class-onboarding';
import {
  BilingualEvent,
  EventNames,
  type BilingualFallbackType,
  type TeacherType,
} from '@talkvane/shared-types';
import { space, pageColumn } from '@talkvane/themes';
import { useLayoutEffect } from 'react';
import { DeviceEventEmitter, ScrollView, StyleSheet } from 'react-native';
import { useProfileContext } from '../../session';
import { ThemedContainer } from '../../ui';
import { useLiveClassSetTeacherType } from './useLiveClassSetTeacherType';

export const LiveClassSetTeacherType = () => {
  const { preferredTeacherType, fallBackLiveClassTeacherType } = useProfileContext().profile;
  const { setSelectedTeacherTypeValue, setSelectedBilingualFallback, onSave } =
    useLiveClassSetTeacherType();

  useLayoutEffect(() => {
    const listener = DeviceEventEmitter.addListener(
      EventNames.GENERAL,
      ({ eventType, data }: BusEvent) => {
        if (eventType === BilingualEvent.BILINGUAL_FALLBACK) {
          setSelectedBilingualFallback(data as BilingualFallbackType);
        }
        if (eventType === BilingualEvent.TEACHER_TYPE) {
          setSelectedTeacherTypeValue(data as TeacherType);
        }
      },
    );
    return () => listener.remove();
  }, [setSelectedBilingualFallback, setSelectedTeacherTypeValue]);

  return (
    <ThemedContainer safeArea>
      <ScrollView contentContainerStyle={styles.content}>
        <SetTeacherTypePage
          onSave={onSave}
          currentTeacherType={preferredTeacherType}
          currentbilingualFallback={fallBackLiveClassTeacherType}
        />
      </ScrollView>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  content: { ...pageColumn, padding: space.m },
});
