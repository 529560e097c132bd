import { useEffect, useEffectEvent, useState } from 'react';
import { useProfileContext } from '../../session';
import { LatePage } from '../../ui';
import { EditProfileForm } from './EditProfileForm';
import { FormPage } from './FormPage';

/** All fields are sent, so the form must not begin with what another device has changed since. */
export const EditProfileScreen = () => {
  const { updateProfile } = useProfileContext();
  const [isUpToDate, setUpToDate] = useState(false);
  const update = useEffectEvent(async () => {
    await updateProfile();
    // The context hands it on with a timer of its own, which was set before this one.
    setTimeout(setUpToDate, 0, true);
  });
  useEffect(() => void update(), []);
  if (!isUpToDate) return <LatePage />;
  return (
    <FormPage>
      <EditProfileForm />
    </FormPage>
  );
};
