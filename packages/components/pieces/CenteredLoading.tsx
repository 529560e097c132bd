import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { flex } from '@talkvane/themes';
import { Loading } from '../base/Loading';

export const CenteredLoading = ({ style, ...indicator }: ComponentProps<typeof Loading>) => (
  <View style={[flex('align-content-center', 'justify-content-center'), style]}>
    <Loading {...indicator} />
  </View>
);
