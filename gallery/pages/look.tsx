import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BodyText,
  Dialog,
  EmptyState,
  FailedState,
  Heading,
  MedalIcon,
  LoadingState,
  PillButton,
  Skeleton,
  VTButton,
} from '@talkvane/components';
import { radii, shadow, space, textStyles, useStyledTheme } from '@talkvane/themes';
import { Sample } from '../Sample';

export const group = 'Look';
export const title = 'Scales, texts, buttons and states';

const headings = ['display', 'title', 'section'] as const;
const texts = ['row', 'body', 'small', 'caption'] as const;
const otherTextStyles = (Object.keys(textStyles) as (keyof typeof textStyles)[]).slice(
  headings.length + texts.length,
);
const sizeOf = (name: keyof typeof textStyles) =>
  `${name} ${textStyles[name].fontSize}/${textStyles[name].lineHeight}`;

const wait = () => new Promise((done) => setTimeout(done, 1500));

export const Page = () => {
  const { color } = useStyledTheme();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <View>
      <Sample name="Texts" style={styles.column}>
        {headings.map((level) => (
          <Heading key={level} level={level}>
            {sizeOf(level)}
          </Heading>
        ))}
        {texts.map((size) => (
          <BodyText key={size} size={size}>
            {sizeOf(size)}
          </BodyText>
        ))}
      </Sample>
      <Sample name="Texts outside the scale, each for one purpose" style={styles.column}>
        {otherTextStyles.map((size) => (
          <BodyText key={size} size={size}>
            {sizeOf(size)}
          </BodyText>
        ))}
      </Sample>
      <Sample name="Space">
        {Object.entries(space).map(([name, size]) => (
          <View key={name} style={styles.step}>
            <View style={{ width: size, height: size, backgroundColor: color.primary }} />
            <BodyText size="caption">{`${name} ${size}`}</BodyText>
          </View>
        ))}
      </Sample>
      <Sample name="Corners and shadows">
        {Object.entries(radii).map(([name, radius]) => (
          <View
            key={name}
            style={[styles.tile, { borderRadius: radius, borderColor: color.border }]}
          >
            <BodyText size="caption">{`${name} ${radius}`}</BodyText>
          </View>
        ))}
        {Object.entries(shadow).map(([name, style]) => (
          <View key={name} style={[styles.tile, { borderRadius: radii.card }, styles.bare, style]}>
            <BodyText size="caption">{name}</BodyText>
          </View>
        ))}
      </Sample>
      <Sample name="Buttons">
        <VTButton type="accent" size="huge" onPress={wait}>
          Start
        </VTButton>
        <PillButton title="Save" onPress={wait} />
        <PillButton title="Choose a day" kind="outlined" icon="calendar" onPress={wait} />
        <PillButton title="Later" kind="text" onPress={wait} />
        <PillButton title="Not now" disabled onPress={wait} />
        <PillButton title="Not now" kind="outlined" disabled onPress={wait} />
        <PillButton
          title="A long label takes two lines and stays in its pill"
          onPress={wait}
          style={styles.narrow}
        />
      </Sample>
      <Sample name="Windows">
        <PillButton title="Open the dialog" kind="outlined" onPress={() => setOpen(true)} />
      </Sample>
      <Sample name="Empty, failed, loading" style={styles.states}>
        <EmptyState
          image={<MedalIcon />}
          title="No classes yet"
          text="Book your first class and meet your teacher."
          actionTitle="Book a class"
          onAction={wait}
        />
        <FailedState onRetry={wait} />
        <LoadingState>
          <View style={styles.skeleton}>
            <Skeleton width={240} height={120} radius={radii.card} />
            <Skeleton width={160} />
          </View>
        </LoadingState>
      </Sample>
      <Dialog
        isOpen={isOpen}
        onClose={close}
        title="Leave the lesson?"
        text="We keep your answers, so you can go on where you stopped."
      >
        <PillButton title="Stay" onPress={close} />
        <PillButton title="Leave" kind="text" onPress={close} />
      </Dialog>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flexDirection: 'column', alignItems: 'flex-start', gap: space.s },
  step: { alignItems: 'center', gap: space.xs },
  tile: {
    width: 110,
    height: 64,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bare: { borderWidth: 0, backgroundColor: 'white' },
  narrow: { maxWidth: 220 },
  states: { alignItems: 'flex-start' },
  skeleton: { gap: space.s },
});
