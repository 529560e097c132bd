import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RATIO_16_9, RATIO_9_16, VimeoPlayer, VTButton, VTText } from '@talkvane/components';
import { serviceUrl } from '@talkvane/platform';

export const group = 'Kit';
export const title = 'Video';

const videos = serviceUrl('prod', 'videos');
const clips = {
  Landscape: { src: `${videos}/video/dialogue`, ratio: RATIO_16_9 },
  Portrait: { src: `${videos}/video/welcome`, ratio: RATIO_9_16 },
  'No such video': { src: `${videos}/video/lost`, ratio: RATIO_16_9 },
};

export const Page = () => {
  const [clip, setClip] = useState<keyof typeof clips>('Landscape');
  const [events, setEvents] = useState<string[]>([]);
  const logEvent = (name: string) => () =>
    setEvents((logged) => (logged.at(-1) === name ? logged : [...logged, name]));
  return (
    <View style={styles.page}>
      <View style={styles.row}>
        {(Object.keys(clips) as (keyof typeof clips)[]).map((name) => (
          <VTButton
            key={name}
            mode={name === clip ? 'contained' : 'outlined'}
            onPress={() => {
              setEvents([]);
              setClip(name);
            }}
          >
            {name}
          </VTButton>
        ))}
      </View>
      <VimeoPlayer
        key={clip}
        autoplay
        {...clips[clip]}
        onLoaded={logEvent('loaded')}
        onPlay={logEvent('play')}
        onPause={logEvent('pause')}
        onTimeUpdate={logEvent('timeupdate')}
        onEnded={logEvent('ended')}
        onError={logEvent('error')}
      />
      <VTText testID="events">{events.join(' ')}</VTText>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, width: '100%', maxWidth: 420 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
