import {
  BodyText,
  Heading,
  PrismicRichText,
  Skeleton,
  usePrismicQuery,
} from '@talkvane/components';
import { space, useDimension } from '@talkvane/themes';
import { filter, type RichTextField } from '@prismicio/client';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

type Props = { experienceLevel: string; lessonCount: number; trackUuid: string };

/** The goals of a track (a series of private classes), the required level, and the number of classes. */
export const PCLessonDetails = ({ experienceLevel, lessonCount, trackUuid }: Props) => {
  const { t, i18n } = useTranslation();
  const { isMobile } = useDimension();
  const predicates = useMemo(
    () => filter.at('my.pc-revamp-col-learn.uuid', trackUuid),
    [trackUuid],
  );
  const { results, isLoading } = usePrismicQuery(predicates);
  const text = results?.find(({ lang }) => lang === `${i18n.language}-vt`);
  return (
    <View style={[styles.column, !isMobile && styles.beside]}>
      <Heading level="section">{t('vtrn.pc.track.whatLearn')}</Heading>
      {!!text && <PrismicRichText field={text.data.message as RichTextField} fontSize={14} />}
      {isLoading && [0, 1, 2].map((line) => <Skeleton key={line} style={styles.line} />)}
      {!!experienceLevel && (
        <>
          <Heading level="section" style={styles.next}>
            {t('vtrn.pc.track.experienceLevel')}
          </Heading>
          <BodyText>{experienceLevel}</BodyText>
        </>
      )}
      <Heading level="section" style={styles.next}>
        {t('vtrn.pc.track.collectionDuration')}
      </Heading>
      <BodyText>{`${lessonCount} ${t('progress.classes')}`}</BodyText>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: space.xs },
  beside: { width: '45%' },
  line: { marginTop: space.s },
  next: { marginTop: space.l },
});
