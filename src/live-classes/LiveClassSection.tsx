import { View } from 'react-native';
import { HomeSectionType, type HomeSectionProps } from '../home/section-type';
import { useIsPCRevampBetaTester } from '../session';
import { LiveClassRevampSection } from './group/LiveClassRevampSection';
import { LegacyLiveClassSection } from './legacy/LegacyLiveClassSection';
import { LiveClassProvider } from './state/LiveClassProvider';

/** The home's live classes. They are followed for as long as this is there, in either layout. */
export const LiveClassSection = ({ updateSectionY }: Pick<HomeSectionProps, 'updateSectionY'>) => {
  const { isPCRevampUser } = useIsPCRevampBetaTester();
  return (
    <LiveClassProvider>
      <View
        onLayout={({ nativeEvent }) =>
          updateSectionY(nativeEvent.layout.y, HomeSectionType.LIVECLASS)
        }
      >
        {isPCRevampUser ? <LiveClassRevampSection /> : <LegacyLiveClassSection />}
      </View>
    </LiveClassProvider>
  );
};
