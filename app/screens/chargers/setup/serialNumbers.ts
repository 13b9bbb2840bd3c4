// How each make's serial number is asked for, and what passes as one.
import type { ImageSourcePropType, KeyboardTypeOptions } from 'react-native';
import { ChargerMakes } from '#/config/enumerations';
import { images } from '#/config/pictures';
import { type TranslationKey, translate } from '#/i18n/translator';

export const validateChargepointSerialNumber = (text: string) => /^[0-9]{12}$/.test(text);
export const validateEOSerialNumber = (text: string) => text.length === 8;
export const validateSyncEVSerialNumber = (text: string) => text.length > 5;
export const validateWallboxSerialNumber = (text: string) => /^[0-9]{6,}$/.test(text);
export const validateZaptecSerialNumber = (text: string) => text.length > 0;

type SerialEntry = {
  /** The make's name in an import. */
  backendProvider: string;
  title: TranslationKey;
  description: TranslationKey;
  inputPlaceholder: TranslationKey;
  invalidTextInput: TranslationKey<'input'>;
  note: TranslationKey;
  buttonText: TranslationKey;
  keyboardType?: KeyboardTypeOptions;
  optionalImage?: ImageSourcePropType;
  validateMethod: (text: string) => boolean;
};

const ENTRIES = {
  [ChargerMakes.ChargePoint]: {
    backendProvider: 'ChargePoint',
    title: 'confirmChargerSerialNumber.title',
    description: 'confirmChargerSerialNumber.description',
    inputPlaceholder: 'confirmChargerSerialNumber.placeholder',
    invalidTextInput: 'confirmChargerSerialNumber.invalidSerial',
    note: 'confirmChargerSerialNumber.note',
    buttonText: 'confirmChargerSerialNumber.button',
    keyboardType: 'numeric',
    validateMethod: validateChargepointSerialNumber,
  },
  [ChargerMakes.EO]: {
    backendProvider: 'EO',
    title: 'confirmChargerSerialNumber.titleEO',
    description: 'confirmChargerSerialNumber.descriptionEO',
    inputPlaceholder: 'confirmChargerSerialNumber.placeholderEO',
    invalidTextInput: 'confirmChargerSerialNumber.invalidSerialEO',
    note: 'confirmChargerSerialNumber.noteEO',
    buttonText: 'confirmChargerSerialNumber.button',
    validateMethod: validateEOSerialNumber,
  },
  [ChargerMakes.BGSyncEV]: {
    backendProvider: 'SyncEV',
    title: 'confirmChargerSerialNumber.titleSyncEV',
    description: 'confirmChargerSerialNumber.descriptionSyncEV',
    inputPlaceholder: 'confirmChargerSerialNumber.placeholderSyncEV',
    invalidTextInput: 'confirmChargerSerialNumber.invalidSerialSyncEV',
    note: 'confirmChargerSerialNumber.noteSyncEV',
    buttonText: 'confirmChargerSerialNumber.button',
    validateMethod: validateSyncEVSerialNumber,
  },
  [ChargerMakes.Wallbox]: {
    backendProvider: 'Wallbox',
    title: 'wallbox.serialEntryPage.title',
    description: 'wallbox.serialEntryPage.description',
    inputPlaceholder: 'wallbox.serialEntryPage.inputPlaceholder',
    invalidTextInput: 'wallbox.serialEntryPage.invalidTextInput',
    note: 'wallbox.serialEntryPage.note',
    buttonText: 'wallbox.serialEntryPage.buttonText',
    keyboardType: 'numeric',
    optionalImage: images.wallboxSerial,
    validateMethod: validateWallboxSerialNumber,
  },
  [ChargerMakes.Zaptec]: {
    backendProvider: 'Zaptec',
    title: 'zaptec.serialNumber.title',
    description: 'zaptec.serialNumber.description',
    inputPlaceholder: 'zaptec.serialNumber.inputPlaceholder',
    invalidTextInput: 'zaptec.serialNumber.invalidTextInput',
    note: 'zaptec.serialNumber.note',
    buttonText: 'zaptec.serialNumber.button',
    optionalImage: images.zaptecSerial,
    validateMethod: validateZaptecSerialNumber,
  },
} satisfies Partial<Record<ChargerMakes, SerialEntry>>;

/** The makes whose chargers are found by their serial number. */
export type SerialMake = keyof typeof ENTRIES;

export function useConfigurationForCharger(selectedEVSE: SerialMake) {
  const entry: SerialEntry = ENTRIES[selectedEVSE];
  return {
    ...entry,
    title: translate(entry.title),
    description: translate(entry.description),
    inputPlaceholder: translate(entry.inputPlaceholder),
    note: translate(entry.note),
    buttonText: translate(entry.buttonText),
  };
}
