import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from 'react-i18next';
import { Icon } from '@talkvane/components';
import { useColors } from '../provider';
import { smallPaddingBox } from './styles';
import { ThemedText, type ThemedTextProps } from './Texts';

/** A text with a translation button of its own. */
export const TranslatableText = ({
  children,
  translation,
  translateButtonColor,
  translateButtonActiveColor,
  containerStyle,
  textStyle,
  isMarkdown = true,
  isHtml = false,
  fontSize = 'small',
}: Pick<ThemedTextProps, 'isMarkdown' | 'isHtml' | 'fontSize'> & {
  /** A string, or an element such as `KaraokeText`. */
  children?: ReactNode;
  /** If this is an element, memoize it, because each new element counts as a new translation. */
  translation?: ReactNode;
  translateButtonColor?: string;
  translateButtonActiveColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}) => {
  const { t } = useTranslation();
  const colors = useColors();
  /** The translation that the student has opened. A new translation is hidden at first. */
  const [shown, setShown] = useState<ReactNode>();
  const isTranslated = !!translation && shown === translation;

  return (
    <View style={containerStyle}>
      {!!translation && (
        <TouchableOpacity
          accessibilityRole="switch"
          accessibilityLabel={t('nav.translation')}
          aria-checked={isTranslated}
          onPress={() => setShown(isTranslated ? undefined : translation)}
          style={styles.button}
        >
          <Icon
            name="language"
            type="solid"
            size={25}
            color={
              isTranslated
                ? (translateButtonActiveColor ?? colors.primary)
                : (translateButtonColor ?? colors.gray)
            }
          />
        </TouchableOpacity>
      )}
      <ThemedText
        fontType="secondary"
        fontSize={fontSize}
        isMarkdown={isMarkdown}
        isHtml={isHtml}
        style={[smallPaddingBox, textStyle]}
      >
        {isTranslated ? translation : children}
      </ThemedText>
    </View>
  );
};

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', marginRight: 12, marginTop: 8, marginBottom: -8, zIndex: 1 },
});
