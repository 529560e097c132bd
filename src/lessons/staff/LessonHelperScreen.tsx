import { useNavigation } from '@react-navigation/native';
import { PageContent, showErrorToast, VTTextInput } from '@talkvane/components';
import { Buffer } from 'buffer';
import { useLayoutEffect, useState } from 'react';
import { useFetchPromise } from '../../session';
import { ActionButton, ModalButton, ModalCloseButton, ThemedContainer } from '../../ui';
import { LessonPlayer } from '../older-lessons/player/LessonPlayer';
import { useLessonPlayerApi } from '../useLessonPlayerApi';

const noop = async () => {};

const emptyForm = { Lesson: '', Unit: '', Level: '', 'Slide Number': '' };

/** Builds the id under which the content service stores a lesson. */
const toLessonId = ({ Lesson: lesson, Unit: unit, Level: level }: typeof emptyForm) =>
  lesson && unit && level
    ? Buffer.from(JSON.stringify({ lesson, unit, level })).toString('base64')
    : undefined;

/** Lets the school's staff play any lesson of the older format from any slide. */
export const LessonHelperScreen = () => {
  const navigation = useNavigation();
  const [fields, setFields] = useState(emptyForm);
  const [isFormVisible, setFormVisible] = useState(true);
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
            onPress={() => setFormVisible((now) => !now)}
          />
        ),
    });
  }, [navigation, isLoaded]);

  const submit = async () => {
    if (!id) return;
    // Loads a new lesson, or the same one again after an error.
    if (id !== loadedId || !data) {
      if (!(await load(id))) return showErrorToast();
      setLoadedId(id);
    }
    setFormVisible(false);
  };

  return (
    <ThemedContainer safeArea={isFormVisible}>
      {isFormVisible ? (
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
          bookmarkSlide={noop}
          setComplete={() => {}}
        />
      )}
    </ThemedContainer>
  );
};
