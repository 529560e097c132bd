import { StyleSheet } from 'react-native';
import { Icon, VTButton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { Button, PureButton, ThemedText, useColors } from '../../src/ui';
import { Sample } from '../Sample';

export const group = 'Base';
export const title = 'Buttons';

const press = () => {};
const types = ['primary', 'accent', 'dark0', 'success', 'error'] as const;
const modes = ['contained', 'outlined', 'text'] as const;
const sizes = ['small', 'regular', 'large', 'huge'] as const;

export const Page = () => {
  const { color } = useStyledTheme();
  const colors = useColors();
  return (
    <>
      {modes.map((mode) => (
        <Sample key={mode} name={mode}>
          {types.map((type) => (
            <VTButton key={type} mode={mode} type={type} onPress={press}>
              {type}
            </VTButton>
          ))}
          <VTButton mode={mode} disabled>
            disabled
          </VTButton>
          <VTButton mode={mode} loading onPress={press}>
            loading
          </VTButton>
        </Sample>
      ))}
      <Sample name="Sizes">
        {sizes.map((size) => (
          <VTButton key={size} size={size} onPress={press}>
            {size}
          </VTButton>
        ))}
      </Sample>
      <Sample name="With an icon before or after, in capitals, in another color">
        {sizes.map((size) => (
          <VTButton
            key={size}
            size={size}
            mode="outlined"
            onPress={press}
            icon={(look) => <Icon name="play" type="solid" {...look} />}
          >
            Listen
          </VTButton>
        ))}
        <VTButton
          onPress={press}
          IconRight={<Icon name="arrow-right" size={12} color={color.white} />}
        >
          Next
        </VTButton>
        <VTButton uppercase onPress={press}>
          Start
        </VTButton>
        <VTButton color={color.aquamarine} onPress={press}>
          Join the tour
        </VTButton>
      </Sample>
      <Sample name="Ghost" style={[styles.band, { backgroundColor: color.primary }]}>
        <VTButton ghost onPress={press}>
          Sign up
        </VTButton>
        <VTButton ghost size="large" onPress={press}>
          Sign up
        </VTButton>
        <VTButton ghost disabled>
          disabled
        </VTButton>
      </Sample>
      <Sample name="The app's own">
        <Button onPress={press}>Continue</Button>
        <Button rounded color={colors.secondary} onPress={press}>
          See lessons
        </Button>
        <Button outline rounded onPress={press}>
          Later
        </Button>
        <Button rounded loading onPress={press}>
          Sending
        </Button>
        <Button rounded disabled onPress={press}>
          Disabled
        </Button>
        <PureButton color={colors.primaryLight} onPress={press}>
          <ThemedText type="primaryDark">Any content</ThemedText>
        </PureButton>
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  band: { padding: 24, borderRadius: 16 },
});
