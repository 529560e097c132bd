import type { RichTextField } from '@prismicio/client';
import { useConfigContext } from '../../config';
import { GamificationActivityType } from '../game';
import { usePrismicQuery } from './usePrismicQuery';

/** Builds a filter for Prismic. Escapes the value, because a notification's value may contain quotes. */
const at = (field: string, value: string) => `[at(my.${field}, ${JSON.stringify(value)})]`;

const predicateFor = (uuid: string, activityType: string, reason: boolean) => {
  if (activityType === GamificationActivityType.COMPLETE_WEEKLY_CHALLENGE) {
    return at('badge-fact.uid', uuid);
  }
  return at(`activity-type-${reason ? 'reason' : 'description'}.type`, activityType);
};

/** A document about a badge, written by the school's editors. */
type BadgeText = { lang: string; data: { facts?: RichTextField; message?: RichTextField } };

/**
 * The description of a badge, or the reason why the student earned it, in the student's language. For the
 * weekly badge, the description is in English, and `descriptionTranslation` is its translation.
 */
export const useBadgeDescription = (uuid: string, activityType: string, reason = false) => {
  const { preferredLang } = useConfigContext();
  const [results, loading] = usePrismicQuery([predicateFor(uuid, activityType, reason)], {
    lang: '*',
  });
  const textIn = (language: string): BadgeText | undefined =>
    results?.find(({ lang }) => lang === `${language}-vt`);

  const isWeekly = activityType === GamificationActivityType.COMPLETE_WEEKLY_CHALLENGE;
  const texts = {
    description: textIn(isWeekly ? 'en' : preferredLang),
    descriptionTranslation: isWeekly && preferredLang !== 'en' ? textIn(preferredLang) : undefined,
  };
  return [texts, loading] as const;
};
