import { Animated, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, NoConnectionIcon, ToolsIcon, VTButton } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { PAGE_WIDTH, useDimension } from '@talkvane/themes';
import { Drawer } from '../frame/Drawer';
import { usePresenceAnimation } from '../frame/presence';
import type { RequestErrorType } from '../protocol/request-error';

const messages = {
  server: {
    Icon: ToolsIcon,
    text: 'vtapp.chatbot.noResponseDescription',
    button: 'vtapp.chatbot.noResponseCTA',
  },
  connection: {
    Icon: NoConnectionIcon,
    text: 'vtapp.chatbot.noConnectionDescription',
    button: 'vtapp.chatbot.noConnectionCTA',
  },
  bad_request: {
    Icon: ToolsIcon,
    text: 'vtapp.chatbot.badRequestDescription',
    button: 'vtapp.chatbot.badRequestCTA',
  },
};

const hasMessage = (type: RequestErrorType): type is keyof typeof messages =>
  Object.hasOwn(messages, type);

type Props<Type> = {
  type: Type;
  onPress: () => void;
  /** Called with the message's height, so that the chat can make space for it. */
  onHeight: (height: number) => void;
};

const ErrorMessage = ({ type, onPress, onHeight }: Props<keyof typeof messages>) => {
  const { t } = useTranslation();
  const { isLargeScreen } = useDimension();
  const opacity = usePresenceAnimation({ delay: 600, duration: 300 }, { duration: 0 }, false);
  const { Icon, text, button } = messages[type];
  const label = t(button);
  useAnnounced(t(text));
  return (
    <Drawer showOverlay={false}>
      <Animated.View
        role="alert"
        onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
        style={[styles.content, isLargeScreen && styles.centered]}
      >
        <Icon />
        <BodyText size="small" style={!isLargeScreen && styles.text}>
          {t(text)}
        </BodyText>
        {!!label && (
          <Animated.View style={{ opacity }}>
            <VTButton
              mode="outlined"
              hitSlop={{ top: 8, bottom: 8, left: 12, right: 12 }}
              onPress={onPress}
            >
              {label}
            </VTButton>
          </Animated.View>
        )}
      </Animated.View>
    </Drawer>
  );
};

/** Explains why a question got no answer, with a button to retry or dismiss it. */
export const ErrorNotification = ({ type, ...props }: Props<RequestErrorType>) =>
  hasMessage(type) ? <ErrorMessage type={type} {...props} /> : null;

const styles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: PAGE_WIDTH,
    minHeight: 96,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    gap: 12,
  },
  centered: { justifyContent: 'center' },
  text: { flex: 1 },
});
