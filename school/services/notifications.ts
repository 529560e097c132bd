import { refusal, service, studentOf } from '../service';

export const notifications = service('bearer');

/** Pushes for a student go to the devices that were registered for them. */
notifications.post('/notifications/push/devices', async (c) => {
  const { personId, token, deviceType } = await c.req.json();
  studentOf(c, personId);
  if (!token || !['IOS', 'ANDROID', 'UNDEFINED'].includes(deviceType)) {
    throw refusal(400, 'That is no device');
  }
  return c.json({ registered: true });
});
