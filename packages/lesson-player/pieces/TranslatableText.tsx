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

/** A text with a switch of its own between the languages. */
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
  /** A text, or runs of it that are elements of their own. */
  children?: ReactNode;
  /** The same element at each drawing, when it is one. */
  translation?: ReactNode;
  translateButtonColor?: string;
  translateButtonActiveColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}) => {
  const { t } = useTranslation();
  const colors = useColors();
  /** Which translation is shown; a new one starts hidden. */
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
