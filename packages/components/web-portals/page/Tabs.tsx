import { Children, isValidElement, useState, type ReactElement, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';

type Id = string | number;

type TabProps = { id: Id; title: string; children?: ReactNode };

export const Tab = ({ children }: TabProps) => <View style={styles.content}>{children}</View>;
Tab.displayName = 'Tab';

export const filterOnlyTabs = (children: ReactNode) =>
  Children.toArray(children).filter(
    (child): child is ReactElement<TabProps> => isValidElement(child) && child.type === Tab,
  );

export const getActiveId = (activeId: Id | undefined, defaultId: Id | undefined, ids: Id[]) =>
  [activeId, defaultId].find((id) => id !== undefined && ids.includes(id)) ?? ids[0];

export type TabsProps = {
  /** Children that aren't `Tab` elements are ignored. */
  children?: ReactNode;
  /** If set, the parent component controls the selection. */
  activeId?: Id;
  /** The initial selection, if `activeId` isn't set. */
  defaultActiveId?: Id;
  onChange?: (id: Id) => void;
};

const TabBar = ({ children, activeId, defaultActiveId, onChange }: TabsProps) => {
  const { color } = useStyledTheme();
  const tabs = filterOnlyTabs(children);
  const ids = tabs.map((tab) => tab.props.id);
  const [ownId, setOwnId] = useState(defaultActiveId);
  const isControlled = activeId !== undefined;
  const selectedId = getActiveId(activeId, isControlled ? undefined : ownId, ids);
  const press = (id: Id) => {
    if (id === selectedId || id === '') return;
    if (isControlled) onChange?.(id);
    else setOwnId(id);
  };
  return (
    <View>
      <View role="tablist" style={[styles.titles, { borderColor: color.lightPrimary }]}>
        {tabs.map(({ props: { id, title } }) => {
          const isSelected = id === selectedId;
          return (
            <Pressable key={id} role="tab" aria-selected={isSelected} onPress={() => press(id)}>
              <InterText
                fontType={isSelected ? 'semiBold' : 'regular'}
                fontSize={16}
                style={styles.title}
              >
                {title}
              </InterText>
              {isSelected && <View style={[styles.bar, { backgroundColor: color.primary }]} />}
            </Pressable>
          );
        })}
      </View>
      {tabs.find((tab) => tab.props.id === selectedId)}
    </View>
  );
};

/** A row of tabs above the content of the selected one. */
export const Tabs = Object.assign(TabBar, { Tab });

const styles = StyleSheet.create({
  titles: { flexDirection: 'row', borderBottomWidth: 1 },
  title: { paddingVertical: 8, paddingHorizontal: 16 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: -2, height: 4, borderRadius: 4 },
  content: { marginTop: 16 },
});
