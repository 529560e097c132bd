import { useNavigation } from '@react-navigation/native';
import { useBusEvents } from '@talkvane/hooks';
import { SetTeacherTypePage } from '@talkvane/live-class-onboarding';
import {
  BilingualEvent,
  EventNames,
  type BilingualFallbackType,
  type TeacherType,
} from '@talkvane/shared-types';
import { space } from '@talkvane/themes';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useProfileContext } from '../../session';
import { ThemedContainer, useCardLayout, useOnScreenRemoved } from '../../ui';
import { useLiveClassSetTeacherType } from './useLiveClassSetTeacherType';

export const LiveClassSetTeacherType = () => {
  const { background, card } = useCardLayout();
  const { preferredTeacherType, fallBackLiveClassTeacherType } = useProfileContext().profile;
  const { setSelectedTeacherTypeValue, setSelectedBilingualFallback, onSave, beforeRemove } =
    useLiveClassSetTeacherType();
  useOnScreenRemoved(useNavigation(), beforeRemove);

  useBusEvents(EventNames.GENERAL, ({ eventType, data }) => {
    if (eventType === BilingualEvent.BILINGUAL_FALLBACK) {
      setSelectedBilingualFallback(data as BilingualFallbackType);
    }
    if (eventType === BilingualEvent.TEACHER_TYPE) {
      setSelectedTeacherTypeValue(data as TeacherType);
    }
  });

  return (
    <ThemedContainer safeArea style={background}>
      <ScrollView>
        <View style={[card, styles.content]}>
          <SetTeacherTypePage
            onSave={onSave}
            currentTeacherType={preferredTeacherType}
            currentbilingualFallback={fallBackLiveClassTeacherType}
          />
        </View>
      </ScrollView>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  content: { paddingVertical: space.l, paddingHorizontal: space.m },
});
