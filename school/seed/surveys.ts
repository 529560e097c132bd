import { messages } from '../messages';

type Question = { id: number; type: 'image' | 'single' | 'multi'; options: [number, string][] };

/** Surveys by name. The app knows the ids. The texts are in the messages, as "school.survey.<id>". */
const surveys: Record<string, Question[]> = {
  LIVE_CLASS_SURVEY_NEW: [
    {
      id: 238,
      type: 'image',
      options: [
        [349, 'sad'],
        [348, 'happy'],
      ],
    },
    {
      id: 239,
      type: 'single',
      options: [
        [350, 'yes'],
        [351, 'no'],
      ],
    },
    {
      id: 240,
      type: 'multi',
      options: [
        [352, 'sound'],
        [353, 'speaking'],
        [354, 'hard'],
        [355, 'easy'],
        [356, 'topic'],
      ],
    },
  ],
  AAT_WF_SURVEY: [
    {
      id: 301,
      type: 'image',
      options: [
        [401, 'sad'],
        [402, 'happy'],
      ],
    },
    {
      id: 302,
      type: 'multi',
      options: [
        [403, 'late'],
        [404, 'unclear'],
        [405, 'short'],
      ],
    },
  ],
};

const textOf = (key: string, language: string) => {
  const text = messages[`school.survey.${key}`];
  return text[language as keyof typeof text] ?? text.en;
};

/** A survey in the student's language. */
export const surveyFor = (name: string, language: string) =>
  Object.hasOwn(surveys, name)
    ? surveys[name].map(({ id, type, options }) => ({
        id,
        type,
        question: textOf(`${id}`, language),
        options: options.map(([optionId, option]) => ({
          id: optionId,
          // Not translated, because the app finds its images of faces by these names.
          questionOption: type === 'image' ? option : textOf(option, language),
        })),
      }))
    : undefined;
