import { useNavigation } from '@react-navigation/native';
import { PageContent, VTTextInput } from '@talkvane/components';
import { Buffer } from 'buffer';
import { useLayoutEffect, useState } from 'react';
import { useFetchPromise } from '../../session';
import { ActionButton, ModalButton, ModalCloseButton, ThemedContainer } from '../../ui';
import { LessonPlayer } from '../slides';
import { useLessonPlayerApi } from '../slide-lesson/useLessonPlayerApi';

const nothing = async () => {};

/** How the content service knows a lesson. */
const toLessonId = (lesson: string, unit: string, level: string) =>
  lesson && unit && level
    ? Buffer.from(JSON.stringify({ lesson, unit, level })).toString('base64')
    : undefined;

const NumberField = (props: {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
}) => <VTTextInput {...props} keyboardType="numeric" />;

/** Lets the school's staff play any lesson of the older format from any slide. */
export const LessonHelperScreen = () => {
  const navigation = useNavigation();
  const [lesson, setLesson] = useState('');
  const [unit, setUnit] = useState('');
  const [level, setLevel] = useState('');
  const [slide, setSlide] = useState('');
  const [isForm, setForm] = useState(true);
  const [loadedId, setLoadedId] = useState<string>();
  const [{ data, loading }, load] = useFetchPromise(useLessonPlayerApi().fetch);
  const id = toLessonId(lesson, unit, level);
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
      if (!(await load(id))) return;
      setLoadedId(id);
    }
    setForm(false);
  };

  return (
    <ThemedContainer safeArea={isForm}>
      {isForm ? (
        <PageContent contentContainerStyle={{ gap: 8 }}>
          <NumberField label="Lesson" value={lesson} onChangeText={setLesson} />
          <NumberField label="Unit" value={unit} onChangeText={setUnit} />
          <NumberField label="Level" value={level} onChangeText={setLevel} />
          <NumberField label="Slide Number" value={slide} onChangeText={setSlide} />
          <ActionButton title="Submit" onPress={submit} loading={loading} />
        </PageContent>
      ) : (
        <LessonPlayer
          isHelper
          lesson={data}
          loading={loading}
          bookmark={Number(slide)}
          courseId={data?.id}
          bookmarkSlide={nothing}
          setComplete={() => {}}
        />
      )}
    </ThemedContainer>
  );
};
