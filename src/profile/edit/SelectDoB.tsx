import { FieldLabel, Icon, SelectInputButton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { format } from 'date-fns';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TextInput } from 'react-native-paper';
import { getDateFnsLocale } from '@talkvane/utils';
import { Dialog, Heading, PillButton } from '../../ui';
import { DatePicker } from './DatePicker';
import { dateToText, stringToDate } from './profile-form';

type Props = {
  dob?: string;
  onSetDob: (dob: string) => void;
  language?: string;
  error?: boolean;
};

export const SelectDoB = ({ dob, onSetDob, language = 'en', error = false }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const [pending, setPending] = useState(dob);
  const [isOpen, setIsOpen] = useState(false);
  const [isValidDate, setIsValidDate] = useState(true);
  const label = t('preferences.labels.birthDate');
  const formatDate = (text: string) =>
    format(stringToDate(text), 'PPP', { locale: getDateFnsLocale(language) });
  const title = dob ? formatDate(dob) : undefined;

  const open = () => {
    setIsValidDate(true);
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  const cancel = () => {
    setPending(dob);
    close();
  };
  const confirm = () => {
    if (pending) onSetDob(pending);
    close();
  };

  return (
    <>
      {/* The value "-" is never visible. It keeps the label in its raised position. */}
      <TextInput
        mode="outlined"
        label={<FieldLabel>{label}</FieldLabel>}
        value="-"
        error={error}
        outlineColor={color.frame}
        render={({ onLayout }) => (
          <SelectInputButton
            label={label}
            title={title}
            placeholder={t('preferences.labels.addBirthDate')}
            error={error}
            icon={<Icon name="calendar" size={16} color={color.dark2} />}
            onPress={open}
            onLayout={onLayout}
          />
        )}
      />
      <Dialog isOpen={isOpen} onClose={cancel} onPressOutside={close} label={label}>
        <Heading level="row">{label}</Heading>
        <DatePicker
          date={stringToDate(pending ?? '')}
          latest={new Date()}
          title={formatDate(pending ?? '')}
          label={label}
          onChange={(date) => {
            setIsValidDate(!!date);
            if (date) setPending(dateToText(date));
          }}
        />
        <PillButton title={t('buttons.CONFIRM')} disabled={!isValidDate} onPress={confirm} />
        <PillButton kind="text" title={t('buttons.CANCEL')} onPress={cancel} />
      </Dialog>
    </>
  );
};
