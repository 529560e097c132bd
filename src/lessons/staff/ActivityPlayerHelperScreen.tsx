import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PageContent, showErrorToast, VTTextInput } from '@talkvane/components';
import { LessonPlayer, PlayerViewerType, useLessonContext } from '@talkvane/lesson-player';
import { useState } from 'react';
import { SegmentedButtons } from 'react-native-paper';
import { useConfigContext } from '../../config';
import { useFetchPromise } from '../../session';
import { ActionButton, ModalButton, ModalCloseButton, ThemedContainer } from '../../ui';
import { useActivityPlayerApi } from '../activity-player';
import type { ActivitiesParams } from '../routes';
import { HelperBar } from './HelperBar';

const lessonInfo = {
  id: 1,
  title: 'Mini Lesson',
  subtitle: 'PART 1',
  description: 'This is a mini lesson test activity',
  titleType: 'Vocabulary',
};

/** Turns off all caps, because the labels would be cut off on phones. */
const labelStyle = { textTransform: 'none' } as const;
const modes = [
  { value: 'lesson', label: 'Lesson', labelStyle },
  { value: 'preview', label: 'Generator Preview', labelStyle },
];

/** Matches a project's id and a lesson's id, such as "12/1234". */
const isLessonId = (id: string) => /^[^/]+\/[^/]+$/.test(id);

type Props = NativeStackScreenProps<ActivitiesParams, 'ActivityPlayerHelper'>;

/** Lets the school's staff play any lesson of the newer format, or preview an unpublished activity. */
export const ActivityPlayerHelperScreen = ({ navigation, route }: Props) => {
  const isISC = route.params?.viewerType === PlayerViewerType.ISC;
  const { preferredLang } = useConfigContext();
  const { toggleIndexVisibility } = useLessonContext();
  const [isFormVisible, setFormVisible] = useState(true);
  const [isPreview, setPreview] = useState(false);
  const [id, setId] = useState('');
  const [slide, setSlide] = useState('0');
  const [language, setLanguage] = useState(preferredLang);
  const [{ data: slides, loading }, load] = useFetchPromise(useActivityPlayerApi().fetchActivity);

  const close = () => navigation.goBack();
  const changeMode = (mode: string) => {
    const next = mode === 'preview';
    setPreview(next);
    if (isLessonId(id) === next) setId('');
    if (next) setSlide('0');
  };
  const submit = async () => {
    if (!id) return;
    if (await load(id, language, isPreview)) setFormVisible(false);
    else showErrorToast();
  };
  const cog = (
    <ModalButton
      iconName="cog"
      accessibilityLabel="Form or lesson"
      onPress={() => setFormVisible(!isFormVisible)}
    />
  );

  if (isFormVisible || !slides) {
    return (
      <ThemedContainer safeArea>
        <HelperBar
          title={isISC ? 'ISC Player Helper' : 'Mini Lessons Player Helper'}
          onClose={close}
        >
          {slides && cog}
        </HelperBar>
        <PageContent contentContainerStyle={{ gap: 8 }}>
          <SegmentedButtons
            value={isPreview ? 'preview' : 'lesson'}
            onValueChange={changeMode}
            buttons={modes}
            style={{ marginBottom: 7 }}
          />
          <VTTextInput
            label={isPreview ? 'Activity Id' : 'Lesson Id'}
            placeholder={isPreview ? '123456' : '12/1234'}
            keyboardType="numbers-and-punctuation"
            value={id}
            onChangeText={setId}
          />
          {!isPreview && (
            <VTTextInput
              label="Slide Number"
              keyboardType="number-pad"
              value={slide}
              onChangeText={setSlide}
            />
          )}
          <VTTextInput
            label="Language"
            placeholder="es"
            autoCapitalize="none"
            value={language}
            onChangeText={(text) => setLanguage(text.toLowerCase())}
          />
          <ActionButton
            title="Submit"
            onPress={submit}
            loading={loading}
            containerStyle={{ paddingHorizontal: 0 }}
          />
        </PageContent>
      </ThemedContainer>
    );
  }
  return (
    <ThemedContainer>
      {isISC && (
        <HelperBar title="ISC Activity" onClose={close}>
          <ModalButton
            iconName="list"
            accessibilityLabel="Slides"
            onPress={toggleIndexVisibility}
          />
          {cog}
        </HelperBar>
      )}
      <LessonPlayer
        slides={slides}
        viewerType={isISC ? PlayerViewerType.ISC : PlayerViewerType.LESSON}
        bookmark={isPreview ? 0 : Math.floor(Number(slide)) || 0}
        finishLesson={() => setFormVisible(true)}
        {...(!isISC && {
          lessonInfo,
          navHeader: {
            title: 'Mini Lesson',
            left: <ModalCloseButton onPress={close} />,
            right: cog,
          },
        })}
      />
    </ThemedContainer>
  );
};
