import { Animated, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, NoConnectionIcon, ToolsIcon, VTButton } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { useDimension } from '@talkvane/themes';
import { Drawer } from '../frame/Drawer';
import { useEntrance } from '../frame/presence';
import type { RequestErrorType } from '../protocol/request-error';

const notices = {
  server: {
    Picture: ToolsIcon,
    text: 'vtapp.chatbot.noResponseDescription',
    button: 'vtapp.chatbot.noResponseCTA',
  },
  connection: {
    Picture: NoConnectionIcon,
    text: 'vtapp.chatbot.noConnectionDescription',
    button: 'vtapp.chatbot.noConnectionCTA',
  },
  bad_request: {
    Picture: ToolsIcon,
    text: 'vtapp.chatbot.badRequestDescription',
    button: 'vtapp.chatbot.badRequestCTA',
  },
};

const isNoticed = (type: RequestErrorType): type is keyof typeof notices =>
  Object.hasOwn(notices, type);

const Notice = ({ type, onPress }: { type: keyof typeof notices; onPress: () => void }) => {
  const { t } = useTranslation();
  const { isLargeScreen } = useDimension();
  const opacity = useEntrance({ delay: 600, duration: 300 }, { duration: 0 }, false);
  const { Picture, text, button } = notices[type];
  const label = t(button);
  useAnnounced(t(text));
  return (
    <Drawer showOverlay={false}>
      <Animated.View role="alert" style={[styles.content, isLargeScreen && styles.centered]}>
        <Picture />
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

/** Why no answer came, and what to do about it. */
export const ErrorNotification = ({
  type,
  onPress,
}: {
  type: RequestErrorType;
  onPress: () => void;
}) => (isNoticed(type) ? <Notice type={type} onPress={onPress} /> : null);

const styles = StyleSheet.create({
  // No higher than the field and the room above it: the message that it speaks of stays in sight.
  content: {
    width: '100%',
    maxWidth: 720,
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
