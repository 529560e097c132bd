import { VTTag } from '@talkvane/components';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

type Props = { comingSoon?: boolean; enrolled: boolean; recommended: boolean };

/** Marks a track (a series of private classes) as coming soon, enrolled or recommended. */
export const TrackTag = ({ comingSoon = false, enrolled, recommended }: Props) => {
  const { t } = useTranslation();
  const tag = (type: ComponentProps<typeof VTTag>['type'], text: string) => (
    <VTTag type={type} style={styles.tag}>
      {text}
    </VTTag>
  );
  if (comingSoon) return tag('white', t('vtrn.pc.tags.comingSoon'));
  if (enrolled) return tag('primaryGhost', t('vtrn.pc.tags.enrolled'));
  if (recommended) return tag('primaryDark', t('vtrn.pc.tags.recommended'));
  return null;
};

const styles = StyleSheet.create({ tag: { alignSelf: 'flex-start' } });
