import { httpError, service, studentOf } from '../service';
import { withoutPersonId } from './webapp-notifications';

export const notifications = service('bearer');

/** Registers a device for push notifications to this student. Replaces the device's earlier student. */
notifications.post('/notifications/push/devices', async (c) => {
  const { personId, token, deviceType } = await c.req.json();
  studentOf(c, personId);
  if (!token || !['IOS', 'ANDROID', 'UNDEFINED'].includes(deviceType)) {
    throw httpError(400, 'That is no device');
  }
  c.get('db').pushDevices.set(token, personId);
  return c.json({ registered: true });
});

notifications.get('/notifications/:id', (c) => {
  const found = c.get('db').notifications.find((one) => `${one.id}` === c.req.param('id'));
  if (!found) throw httpError(404, 'No such notification');
  studentOf(c, found.personId);
  return c.json(withoutPersonId(found));
});
