import { countAsLoading } from '@talkvane/components';
import { corner, space } from '@talkvane/themes';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { HOME_WIDTH } from '../ui/width';
import { SkeletonBar, ThemedContainer } from '../ui';

/**
 * The home's shape from the log-in until its sections are there, so that students see one page come
 * in.
 */
export const LateHome = () => {
  useEffect(countAsLoading, []);
  return (
    <ThemedContainer safeArea edges={['top', 'right', 'left']}>
      <ScrollView
        role="progressbar"
        aria-label="Talkvane"
        scrollEnabled={false}
        contentContainerStyle={styles.page}
      >
        <SkeletonBar height={68} radius={corner.field} />
        <SkeletonBar height={62} radius={corner.chip} />
        <SkeletonBar height={158} radius={corner.field} />
        <SkeletonBar width="45%" height={26} style={styles.title} />
        <SkeletonBar height={60} radius={corner.card} />
        <View style={styles.cards}>
          {[0, 1, 2, 3].map((card) => (
            <SkeletonBar key={card} width={250} height={300} radius={corner.card} />
          ))}
        </View>
      </ScrollView>
      <View style={styles.tabs} />
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: HOME_WIDTH,
    alignSelf: 'center',
    padding: space.m,
    paddingTop: space.l,
    gap: space.m,
  },
  title: { marginTop: space.s },
  cards: { flexDirection: 'row', gap: space.l },
  tabs: { height: 50, borderTopWidth: 1, borderColor: MD2Colors.grey300 },
});
