import { StyleSheet } from 'react-native';
import { VTButton, type VTButtonProps } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';

type Props = Pick<VTButtonProps, 'size' | 'disabled' | 'loading'> & {
  title: string;
  onPress: () => void;
};

export const StepButton = ({ title, ...rest }: Props) => {
  const { color } = useStyledTheme();
  return (
    <VTButton
      size="huge"
      mode="outlined"
      style={[styles.button, { backgroundColor: color.white }]}
      // Keeps the label's color while loading, so that only the border turns gray.
      labelStyle={rest.loading && { color: color.primary }}
      {...rest}
    >
      {title}
    </VTButton>
  );
};

const styles = StyleSheet.create({
  button: { width: '100%', maxWidth: 380, alignSelf: 'center', borderWidth: 2 },
});
