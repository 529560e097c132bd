import { useNavigation } from '@react-navigation/native';
import { PageContent, showFailure, VTTextInput } from '@talkvane/components';
import { Buffer } from 'buffer';
import { useLayoutEffect, useState } from 'react';
import { useFetchPromise } from '../../session';
import { ActionButton, ModalButton, ModalCloseButton, ThemedContainer } from '../../ui';
import { LessonPlayer } from '../older-lessons/player/LessonPlayer';
import { useLessonPlayerApi } from '../useLessonPlayerApi';

const nothing = async () => {};

const emptyForm = { Lesson: '', Unit: '', Level: '', 'Slide Number': '' };

/** How the content service knows a lesson. */
const toLessonId = ({ Lesson: lesson, Unit: unit, Level: level }: typeof emptyForm) =>
  lesson && unit && level
    ? Buffer.from(JSON.stringify({ lesson, unit, level })).toString('base64')
    : undefined;

/** Lets the school's staff play any lesson of the older format from any slide. */
export const LessonHelperScreen = () => {
  const navigation = useNavigation();
  const [fields, setFields] = useState(emptyForm);
  const [isForm, setForm] = useState(true);
  const [loadedId, setLoadedId] = useState<string>();
  const [{ data, loading }, load] = useFetchPromise(useLessonPlayerApi().fetch);
  const id = toLessonId(fields);
  const isLoaded = !!data;

  useLayoutEffect(() => {
    navigation.setOptions({
      title: 'Lesson Helper',
      headerLeft: () => <ModalCloseButton onPress={() => navigation.goBack()} />,
      headerRight: () =>
        isLoaded && (
          <ModalButton
            iconName="cog"
            accessibilityLabel="Form or lesson"
            onPress={() => setForm((now) => !now)}
          />
        ),
    });
  }, [navigation, isLoaded]);

  const submit = async () => {
    if (!id) return;
    // What failed to load is asked for again.
    if (id !== loadedId || !data) {
      if (!(await load(id))) return showFailure();
      setLoadedId(id);
    }
    setForm(false);
  };

  return (
    <ThemedContainer safeArea={isForm}>
      {isForm ? (
        <PageContent contentContainerStyle={{ gap: 8 }}>
          {Object.entries(fields).map(([label, value]) => (
            <VTTextInput
              key={label}
              label={label}
              keyboardType="numeric"
              value={value}
              onChangeText={(text) => setFields((now) => ({ ...now, [label]: text }))}
            />
          ))}
          <ActionButton title="Submit" onPress={submit} loading={loading} />
        </PageContent>
      ) : (
        <LessonPlayer
          isHelper
          lesson={data}
          loading={loading}
          bookmark={Number(fields['Slide Number'])}
          courseId={data?.id}
          bookmarkSlide={nothing}
          setComplete={() => {}}
        />
      )}
    </ThemedContainer>
  );
};
