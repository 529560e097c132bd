import { EditProfileForm } from './EditProfileForm';
import { FormPage } from './FormPage';

export const EditProfileScreen = () => (
  <FormPage>
    <EditProfileForm />
  </FormPage>
);
