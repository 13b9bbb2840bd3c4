/*
 * Builds the inputs for a tariff entered by hand from tables of field descriptions. NAMES holds
 * what is asked of every tariff and RATES what depends on its kind, and Fields turns either table
 * into inputs bound to the caller's form control. The same tables drive pickValues, so the values
 * handed on match the inputs shown and leave out what was typed for the other kind.
 */
import type { ComponentProps } from 'react';
import { type Control, useFormState } from 'react-hook-form';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { type TranslationKey, translate } from '#/i18n/translator';
import type { MissingTariff } from '#/redux/tariffs/slice';

/**
 * Every field is required in the form's values, even those of the kind not shown, so that one form
 * can serve both kinds. pickValues narrows them again to what applies.
 */
export type TariffValues = Required<MissingTariff>;
type FieldProps = Partial<ComponentProps<typeof FormInput<TariffValues>>>;

type Field = {
  name: keyof TariffValues;
  /** Stands above the first of several fields. */
  heading?: TranslationKey;
  /** What the field is called; its placeholder stands in where there is none. */
  label?: TranslationKey;
  placeholder: TranslationKey;
  testID: string;
  /** Says nothing of a missing value: the border does. */
  isTerse?: boolean;
  /**
   * Spread last onto the input, so an entry here overrides a prop that Fields sets itself.
   */
  input?: FieldProps;
};

const NUMBER: FieldProps = { keyboardType: 'numeric' };

const NAMES: Field[] = [
  {
    name: 'supplier',
    label: 'enterTariffScreen.supplierLabel',
    placeholder: 'enterTariffScreen.placeholderSupplier',
    testID: 'input-enterTariff-supplier',
  },
  {
    name: 'name',
    label: 'enterTariffScreen.tariffLabel',
    placeholder: 'enterTariffScreen.placeholderTariff',
    testID: 'input-enterTariff-name',
  },
];

/** What is asked of a tariff with one price, and of one whose price changes. */
const RATES: Record<'flat' | 'var', Field[]> = {
  flat: [
    {
      name: 'rate',
      heading: 'enterTariffScreen.aboutTariffTitle',
      placeholder: 'enterTariffScreen.placeholderFlatRate',
      testID: 'input-enterTariff-rate',
      input: NUMBER,
    },
  ],
  var: [
    {
      name: 'standardRate',
      heading: 'enterTariffScreen.aboutTariffTitle',
      placeholder: 'enterTariffScreen.placeholderVariableRate',
      testID: 'input-enterTariff-standardRate',
      isTerse: true,
      input: NUMBER,
    },
    {
      name: 'offPeakRate',
      placeholder: 'enterTariffScreen.placeholderOffPeakRate',
      testID: 'input-enterTariff-offPeakRate',
      isTerse: true,
      input: NUMBER,
    },
    {
      name: 'offPeakTime',
      label: 'enterTariffScreen.offPeakRateTitle',
      placeholder: 'enterTariffScreen.placeholderOffPeakTime',
      testID: 'input-enterTariff-time',
      isTerse: true,
      input: { keyboardType: 'numbers-and-punctuation', multiline: true, scrollEnabled: false },
    },
  ],
};

/**
 * Derived from the table, so a new kind of tariff starts with a new key in RATES and its Record
 * type.
 */
export type TariffKind = keyof typeof RATES;

const KINDS = Object.keys(RATES) as TariffKind[];
/**
 * The names of the rate fields of both kinds, in table order: rate, standardRate, offPeakRate,
 * offPeakTime. The supplier and the tariff's name aren't among them.
 */
export const RATE_NAMES = KINDS.flatMap((kind) => RATES[kind].map(({ name }) => name));

/** Only what the form shows for this kind. */
export const pickValues = (values: TariffValues, kind: TariffKind) =>
  Object.fromEntries(
    [...NAMES, ...RATES[kind]].map(({ name }) => [name, values[name]]),
  ) as MissingTariff;

type FieldsProps = { fields: Field[]; control: Control<TariffValues> };

function Fields({ fields, control }: FieldsProps) {
  // Subscribes to the form's errors, so that a failed validation redraws the fields. A terse field
  // has the rule required: true, which fails without a text, while the others carry the message to
  // show. The visible label takes the heading first, then the label, and is hidden when there is
  // neither, as for offPeakRate. The accessibility label passes over the heading: standardRate is
  // announced by its placeholder and not by the title of the group.
  const { errors } = useFormState({ control });
  return fields.map(({ name, heading, label, placeholder, isTerse, testID, input }) => (
    <FormInput
      key={name}
      control={control}
      name={name}
      rules={{ required: isTerse || translate('enterTariffScreen.invalidInputText') }}
      isFormErrorUsed={!isTerse}
      hasError={Boolean(errors[name])}
      label={translate(heading ?? label ?? placeholder)}
      hideLabel={!heading && !label}
      accessibilityLabel={translate(label ?? placeholder)}
      placeholder={translate(placeholder)}
      testID={testID}
      {...input}
    />
  ));
}

type TariffFormProps = { control: Control<TariffValues>; tariffType: TariffKind };

export const TariffNames = ({ control }: Pick<TariffFormProps, 'control'>) => (
  <Fields fields={NAMES} control={control} />
);

/**
 * Switching tariffType swaps the table, and since the fields are keyed by name, those of the other
 * kind are unmounted rather than reused.
 */
export const TariffForm = ({ control, tariffType }: TariffFormProps) => (
  <Fields fields={RATES[tariffType]} control={control} />
);
