// Where postal codes are in use, what they are called and how they look.
import { postcodeValidator, postcodeValidatorExistsForCountry } from 'postcode-validator';

const COUNTRIES_WITHOUT_POSTAL_CODE =
  'AE AG AO AW BF BI BJ BO BQ BS BW BZ CD CF CG CI CK CM CW DJ DM ER FJ GA GD GM GQ GY HK HM KM ' +
  'KP LY ML MO MR NR NU QA RW SB SC SL SR SS ST SX SY TD TF TG TK TL TO TV UG VU YE ZW';

/** By the name of their postal code, which is also the last word of its text's key. */
const COUNTRIES_BY_POSTAL_CODE_NAME = {
  eircode: 'IE',
  postCode:
    'AF AU AZ BA BD BH BN BT CC CV CX EG ET FK GB GE GG GH GI GN GS IM KE KG KI KZ LC LR LS LU ' +
    'MG MS MT MW MY NE NF NL NZ PN SA SD SH TC TZ VC WS ZM',
  postNumber: 'NO SJ',
  postalAddressingCode: 'BR RS',
  postalCode: 'IO',
  postalExpeditionCode: 'IT SM VA',
  postalIndex: 'BY MD RU UA',
  postalIndexNumber: 'IN',
  postalRoutingNumber: 'AT CH CZ DE LI SK',
  postalZone: 'VE',
  zipCode: 'AQ AS BG CR DO FM GU HN HU KH LT MH MP PH PK PR PW SV UM US VI',
};

export type PostalCodeName = keyof typeof COUNTRIES_BY_POSTAL_CODE_NAME;

const NAMES = Object.keys(COUNTRIES_BY_POSTAL_CODE_NAME) as PostalCodeName[];

const isIn = (countries: string, code: string) => countries.split(' ').includes(code);

/** Null where there are no postal codes. */
export function getPostalCodeName(countryCode: string): PostalCodeName | null {
  if (isIn(COUNTRIES_WITHOUT_POSTAL_CODE, countryCode)) return null;
  const name = NAMES.find((one) => isIn(COUNTRIES_BY_POSTAL_CODE_NAME[one], countryCode));
  return name ?? 'postalCode';
}

/** A country whose pattern nobody knows takes any code. */
export const validatePostalCode = (postalCode: string, countryCode: string) =>
  isIn(COUNTRIES_WITHOUT_POSTAL_CODE, countryCode) ||
  !postcodeValidatorExistsForCountry(countryCode) ||
  postcodeValidator(postalCode.trim().toUpperCase(), countryCode);
