import { messages } from '../messages';

type Question = { id: number; type: 'image' | 'single' | 'multi'; options: [number, string][] };

/**
 * Surveys by name. Don't change the ids in `LIVE_CLASS_SURVEY_NEW`, because the app's code contains them. The
 * translation keys of the texts begin with `school.survey.`
 */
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

export const surveyFor = (name: string, language: string) =>
  Object.hasOwn(surveys, name)
    ? surveys[name].map(({ id, type, options }) => ({
        id,
        type,
        question: textOf(`${id}`, language),
        options: options.map(([optionId, option]) => ({
          id: optionId,
          // Options with an image aren't translated, because the app finds the images by these names.
          questionOption: type === 'image' ? option : textOf(option, language),
        })),
      }))
    : undefined;
