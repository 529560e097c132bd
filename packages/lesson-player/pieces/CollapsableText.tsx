import { useState } from 'react';
import { Dimensions, TouchableOpacity, type StyleProp, type TextStyle } from 'react-native';
import { Icon, useLanguageProps } from '@talkvane/components';
import { useColors, type ColorName } from '../provider';
import { Card } from './Card';
import { SizeBreakpoint } from './sizes';
import { extraSmallPaddingBox } from './styles';
import { ThemedText } from './Texts';
import { TranslatableText } from './TranslatableText';

/** The line that opens or closes a text. */
export const CollapsebleTextButton = ({
  text = 'Hide text',
  nameIcon = 'angle-up',
  typeText = 'primary',
  buttonColor,
  style,
}: {
  text?: string;
  nameIcon?: string;
  typeText?: ColorName;
  buttonColor?: string;
  style?: StyleProp<TextStyle>;
}) => {
  const colors = useColors();
  const isWide = Dimensions.get('screen').width >= SizeBreakpoint.MD;
  return (
    <ThemedText type={typeText} fontSize="extraSmall" style={extraSmallPaddingBox}>
      {text}{' '}
      <Icon
        name={nameIcon}
        type="solid"
        size={isWide ? 16 : 8}
        color={buttonColor ?? colors.primary}
        style={style}
      />
    </ThemedText>
  );
};

/** A text that is hidden until the student opens it. */
export const CollapsableText = ({
  text,
  translationText,
  isMarkdown = false,
  isHtml = true,
  showHideBottom = true,
}: {
  text?: string;
  translationText?: string;
  isMarkdown?: boolean;
  isHtml?: boolean;
  showHideBottom?: boolean;
}) => {
  const colors = useColors();
  const [isOpen, setOpen] = useState(false);
  const languageProps = useLanguageProps();
  const toggle = (line = <CollapsebleTextButton />) => (
    <TouchableOpacity
      {...languageProps}
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
    >
      {line}
    </TouchableOpacity>
  );
  if (!isOpen) {
    return toggle(
      <CollapsebleTextButton
        text="Show text"
        nameIcon="angle-down"
        typeText="onPrimary"
        buttonColor={colors.onPrimary}
      />,
    );
  }
  return (
    <Card>
      {toggle()}
      <TranslatableText translation={translationText} isMarkdown={isMarkdown} isHtml={isHtml}>
        {text}
      </TranslatableText>
      {showHideBottom && toggle()}
    </Card>
  );
};
