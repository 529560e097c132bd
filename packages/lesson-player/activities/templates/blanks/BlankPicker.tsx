import { Fragment, memo, useCallback, useMemo, useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Divider } from 'react-native-paper';
import { useTranslation } from 'react-i18next';
import { MenuItem, PopupMenu, useLanguageProps } from '@talkvane/components';
import { isWebPlatform, rgba } from '@talkvane/themes';
import { ThemedText2 } from '../../../pieces';
import { useColors, useFont } from '../../../provider';

type BlankPickerProps = {
  index: number;
  options?: string[];
  word?: string;
  isResultVisible?: boolean;
  /** Whether the text is solved, so that its words can't change any more. */
  isResultFinal?: boolean;
  /** This callback needs a stable identity, because the component is memoized. */
  setResult: (index: number, option: string) => void;
  isCorrect?: boolean;
  /** Whether this is the next blank to fill. */
  isActive?: boolean;
  isDisabled?: boolean;
  fontSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A blank that is filled from a menu of words. */
export const BlankPicker = memo(function BlankPicker({
  index,
  options = [],
  word,
  isResultVisible = false,
  isResultFinal = false,
  setResult,
  isCorrect = false,
  isActive = false,
  isDisabled = false,
  fontSize = 24,
  containerStyle,
}: BlankPickerProps) {
  const { t } = useTranslation();
  const label = word || t('lp.blank', { number: index + 1 });
  const languageProps = useLanguageProps(label);
  const colors = useColors();
  const { primary } = useFont();
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);

  const items = useMemo(
    () =>
      options.map((option, position) => (
        <Fragment key={position}>
          {position > 0 && <Divider />}
          <MenuItem
            title={option}
            titleStyle={[primary.regular, { color: colors.gray }]}
            onPress={() => {
              setResult(index, option);
              close();
            }}
          />
        </Fragment>
      )),
    [options, setResult, index, close, primary, colors],
  );

  if (isResultFinal) {
    return (
      <View style={[styles.result, containerStyle]}>
        <ThemedText2 type="primary" fontWeightStyle="bold" fontSize={fontSize}>
          {word}
        </ThemedText2>
      </View>
    );
  }
  const isWrong = isResultVisible && !isCorrect;
  const blankStyle: StyleProp<ViewStyle> = word
    ? [styles.filled, { borderColor: colors.borderColor, backgroundColor: colors.background }]
    : [
        styles.empty,
        { backgroundColor: colors.grayLight, borderColor: colors.lightSilverGray },
        isOpen && { borderColor: colors.primary, backgroundColor: colors.primaryLight },
        isActive && { backgroundColor: rgba(colors.primary, 0.1) },
        isWrong && { backgroundColor: rgba(colors.error, 0.1), borderColor: colors.error },
      ];
  return (
    <View style={containerStyle}>
      <PopupMenu
        visible={isOpen}
        onDismiss={close}
        contentStyle={[styles.menu, { borderColor: colors.darkGray }]}
        anchor={
          <Pressable
            {...languageProps}
            accessibilityRole="button"
            accessibilityLabel={label}
            aria-expanded={isOpen}
            disabled={isDisabled}
            hitSlop={8}
            onPress={() => setOpen(true)}
            style={[styles.blank, blankStyle]}
          >
            {!!word && <ThemedText2 style={styles.word}>{word}</ThemedText2>}
          </Pressable>
        }
      >
        {items}
      </PopupMenu>
    </View>
  );
});

const styles = StyleSheet.create({
  result: { justifyContent: 'center' },
  /** An empty and a filled blank have the same size, so that the text around them doesn't move. */
  blank: {
    minWidth: isWebPlatform ? 120 : 100,
    minHeight: isWebPlatform ? 32 : 26,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { borderWidth: 1, borderBottomWidth: 3, borderRadius: 10, paddingHorizontal: 10 },
  word: { lineHeight: 22, textAlign: 'center' },
  empty: { borderWidth: 1, borderStyle: 'dashed', borderRadius: 4 },
  menu: { borderWidth: 1, paddingVertical: 0, overflow: 'hidden' },
});
