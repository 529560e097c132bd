import type { RichTextField } from '@prismicio/client';
import { useConfigContext } from '../../config';
import { GamificationActivityType } from '../game';
import { usePrismicQuery } from './usePrismicQuery';

/** The value may come with a notification: quotation marks in it must not end the text. */
const at = (field: string, value: string) => `[at(my.${field}, ${JSON.stringify(value)})]`;

const predicateFor = (uuid: string, activityType: string, reason: boolean) => {
  if (activityType === GamificationActivityType.COMPLETE_WEEKLY_CHALLENGE) {
    return at('badge-fact.uid', uuid);
  }
  return at(`activity-type-${reason ? 'reason' : 'description'}.type`, activityType);
};

/** An editor's page about a badge. */
type BadgeText = { lang: string; data: { facts?: RichTextField; message?: RichTextField } };

/**
 * What a badge is, or the reason why it was earned. The weekly challenge is read in English, with
 * its translation beside it; everything else in the student's language.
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
