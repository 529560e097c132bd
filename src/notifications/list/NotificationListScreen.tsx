import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { convertArrayToDate } from '@talkvane/utils';
import { memo, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { NotificationsRoute, RootRoute } from '../../navigation/routes';
import {
  ActionDialog,
  Colors,
  FailedState,
  FontAwesomePro,
  PullToRefresh,
  ThemedContainer,
  useSheet,
} from '../../ui';
import { removeHTMLTags, type UserNotification } from '../notification';
import { useNotificationContext } from '../NotificationProvider';
import { NeedsUpdateAlert } from './NeedsUpdateAlert';
import { NotificationListItem } from './NotificationListItem';

export const EmptyNotificationView = () => {
  const { t } = useTranslation();
  return (
    <ActionDialog
      title={t('notification.empty.title')}
      icon={<FontAwesomePro name="bell" size={30} color={Colors.primary} />}
      message={t('notification.empty.description')}
    />
  );
};

const Row = memo(function Row({ notification }: { notification: UserNotification }) {
  const { navigate } = useNavigation();
  const { id, title, createdDate, readDate } = notification;
  const description = useMemo(
    () => removeHTMLTags(notification.notification),
    [notification.notification],
  );
  const date = useMemo(() => convertArrayToDate(createdDate), [createdDate]);
  return (
    <NotificationListItem
      title={title}
      description={description}
      date={date}
      read={!!readDate}
      onPress={() =>
        navigate(RootRoute.NOTIFICATION, {
          screen: NotificationsRoute.NOTIFICATION_SELECTOR,
          params: { notificationId: id, title },
        })
      }
    />
  );
});

const keyOf = ({ id }: UserNotification, index: number) => `${id ?? index}`;
const renderRow = ({ item }: { item: UserNotification }) => <Row notification={item} />;

export const NotificationListScreen = () => {
  const { notifications, loading, hasFailed, needsUpdate, nextPage, resetNotifications } =
    useNotificationContext();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { ground, sheet } = useSheet();
  const list = useRef<FlatList<UserNotification>>(null);
  useScrollToTop(list);
  const hasRows = !!notifications.length;

  if (isRefreshing && !loading) setIsRefreshing(false);

  const reset = () => {
    setIsRefreshing(true);
    resetNotifications();
  };

  return (
    <ThemedContainer style={hasRows && ground}>
      <FlatList
        ref={list}
        data={notifications}
        keyExtractor={keyOf}
        renderItem={renderRow}
        ListHeaderComponent={needsUpdate ? <View style={styles.roomForAlert} /> : null}
        ListEmptyComponent={
          loading ? null : hasFailed ? (
            <FailedState onRetry={resetNotifications} />
          ) : (
            <EmptyNotificationView />
          )
        }
        onEndReached={nextPage}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={reset} />}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={25}
        removeClippedSubviews={false}
        // Rows that didn't change its height would ask for no further page.
        contentContainerStyle={hasRows ? sheet : styles.empty}
      />
      <NeedsUpdateAlert
        visible={needsUpdate}
        onPress={() => {
          reset();
          list.current?.scrollToOffset({ offset: 0, animated: true });
        }}
      />
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center' },
  roomForAlert: { height: 45 },
});
