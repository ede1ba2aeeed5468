import dayjs from 'dayjs';

import type { PassengerFormProps } from '#/features/shared/passengers/PassengerFormProps';
import type { DatePickerProps } from '#/ui/kit/DatePicker';
import { Input } from '#/ui/kit/Input';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';
import { NonVeg, Veg } from '#/ui/tokens/vectorIcons';

import { DateField } from './DateField';
import { fieldLook } from './fieldLook';
import { IssuedCountryField } from './IssuedCountryField';
import { SurnameField } from './SurnameField';
import { ToggleButton } from './ToggleButton';

type TextField = 'firstName' | 'passportNumber' | 'passportIssueCity' | 'panCard';
type DateName = 'birthDay' | 'passportExpirationDate' | 'passportIssueDate';

const SALUTATIONS = {
  adult: [{ value: 'Mr' }, { value: 'Ms' }],
  child: [{ value: 'Master' }, { value: 'Miss' }],
};

const MEALS = [
  { value: 'VEG', label: 'Veg', icon: <Veg width={18} height={18} /> },
  { value: 'NON_VEG', label: 'Non-veg', icon: <NonVeg width={18} height={18} /> },
];

/** Where the calendar of a birthday opens. */
const USUAL_AGE = { adult: 30, child: 6 };

export function PassengerFields({ passenger, errors, onChange }: Omit<PassengerFormProps, 'place'>) {
  const today = dayjs().format(CONSTANT_voucherDateFormat);
  const yesterday = dayjs().subtract(1, 'day').format(CONSTANT_voucherDateFormat);
  const usualBirthday = dayjs()
    .subtract(USUAL_AGE[passenger.type], 'year')
    .format(CONSTANT_voucherDateFormat);

  const textField = (field: TextField, placeholder: string, autoCapitalize: 'words' | 'characters') => (
    <Input
      {...fieldLook(errors[field])}
      placeholder={placeholder}
      inputProps={{ autoCapitalize, autoCorrect: false }}
      value={passenger[field]}
      onChange={(text) => onChange({ [field]: text })}
    />
  );

  const dateField = (
    field: DateName,
    placeholder: string,
    days: Pick<DatePickerProps, 'min' | 'max' | 'opensAt'>,
  ) => (
    <DateField
      screen="years"
      displayFormat="DD/MM/YYYY"
      {...days}
      inputProps={{ ...fieldLook(errors[field]), placeholder, gap: 0 }}
      value={passenger[field]}
      onChange={(date) => onChange({ [field]: date })}
    />
  );

  return (
    <Column gap={12}>
      <Row gap={12}>
        <ToggleButton
          name="Salutation"
          options={SALUTATIONS[passenger.type]}
          value={passenger.salutation}
          hasError={errors.salutation}
          onChange={(salutation) => onChange({ salutation })}
        />
        {textField('firstName', 'Enter your Given Name', 'words')}
      </Row>
      <SurnameField passenger={passenger} errors={errors} onChange={onChange} />
      <Row gap={12}>
        {dateField('birthDay', 'Date of Birth', { max: today, opensAt: usualBirthday })}
        {textField('passportNumber', 'Passport Number', 'characters')}
      </Row>
      <Row gap={12}>
        {dateField('passportExpirationDate', 'Expires on', { min: today })}
        {dateField('passportIssueDate', 'Issued Date', { max: yesterday })}
      </Row>
      <Row gap={12}>
        {textField('passportIssueCity', 'Issued City', 'words')}
        <IssuedCountryField
          code={passenger.passportIssuedCountry}
          hasError={errors.passportIssuedCountry}
          onChange={(passportIssuedCountry) => onChange({ passportIssuedCountry })}
        />
      </Row>
      <Row gap={12}>
        {textField('panCard', 'Pan Number', 'characters')}
        <ToggleButton
          name="Meal preference"
          options={MEALS}
          value={passenger.mealPreference}
          hasError={errors.mealPreference}
          onChange={(mealPreference) => onChange({ mealPreference })}
        />
      </Row>
    </Column>
  );
}
