import { View } from 'react-native';
import { Skeleton, SkeletonList } from '@talkvane/components';

export const group = 'Kit';
export const title = 'Skeletons';
export const Page = () => (
  <View style={{ gap: 24, overflow: 'hidden' }}>
    <Skeleton />
    <Skeleton width={40} height={40} radius={20} />
    <SkeletonList
      skeletons={[
        { width: '30%', height: 80 },
        { width: '30%', height: 80 },
        { width: '30%', height: 80 },
      ]}
    />
    <SkeletonList
      orientation="vertical"
      containerStyle={{ gap: 8 }}
      skeletons={[
        { width: '60%', height: 24 },
        { width: '100%', height: 14 },
        { width: '80%', height: 14 },
      ]}
    />
  </View>
);
