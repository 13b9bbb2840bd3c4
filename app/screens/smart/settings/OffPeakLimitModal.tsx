import { useState } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import {
  BottomModal,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { Input, InputError } from '#/components/Molecules/Input/Input';
import { Slider } from '#/components/Molecules/Slider/Slider';
import { useDemoMode } from '#/demo/useDemoMode';
import { formatMinorUnits, getCurrency } from '#/i18n/currency';
import { translate } from '#/i18n/translator';
import { getSelectedCarById } from '#/redux/carsById/slice';
import {
  getChargingSettingsRequest,
  updateChargingSettingsRequest,
} from '#/redux/chargingSettings/slice';
import { selectors } from '#/redux/selectors';
import { useAskOnOpening } from '#/redux/useAskOnOpening';
import {
  getPriceRange,
  isInRange,
  normalisePrice,
  type PriceRange,
  readPrice,
  writePrice,
} from './priceLimit';

/** The limit as it is being typed or moved; until then the stored one, which may change elsewhere. */
function usePriceEdit(range: PriceRange) {
  const stored = useSelector(selectors.getPriceThreshold) ?? 0;
  const [typed, setTyped] = useState<string>();
  const [moved, setMoved] = useState<number>();
  const text = typed ?? writePrice(stored);
  const isTouched = typed !== undefined;
  // A stored limit may lie outside the range of a newer tariff; it is judged once it is touched.
  const isValid = !isTouched || isInRange(readPrice(text), range);

  const move = (value: number) => {
    setTyped(writePrice(value));
    setMoved(value);
  };
  /** Gives the price that is meant, and shows it in the field and on the slider. */
  const settle = () => {
    const price = normalisePrice(text, range);
    setTyped(price.text);
    setMoved(price.value);
    return price.value;
  };
  const leaveField = () => {
    if (isTouched && isValid) settle();
  };
  const sliderValue = moved ?? stored;
  return { text, sliderValue, isTouched, isValid, type: setTyped, move, settle, leaveField };
}

type EditorProps = {
  closeModal: () => void;
  /** Called once the new limit is stored. */
  onSuccess: () => void;
};

function PriceLimitEditor({ closeModal, onSuccess }: EditorProps) {
  const dispatch = useDispatch();
  const range = getPriceRange(
    useSelector(selectors.getOffPeakMin),
    useSelector(selectors.getOffPeakMax),
  );
  const currency = useSelector(selectors.getTariffCurrency);
  const price = usePriceEdit(range);
  const error = price.isValid ? undefined : translate('offPeakSettingsScreen.invalidRate');
  const carId = useSelector(getSelectedCarById);
  const { isDemoMode } = useDemoMode();
  useAskOnOpening(
    isDemoMode ? undefined : getChargingSettingsRequest({ carId }),
    ({ chargingSettings }) => chargingSettings,
  );

  const save = () => {
    if (!price.isValid) return;
    closeModal();
    if (!price.isTouched) return;
    const chargingSettings = { price_threshold: String(price.settle()) };
    dispatch(updateChargingSettingsRequest({ chargingSettings, onSuccess }));
  };

  return (
    <Stack gap="16">
      <BottomModalHeading>{translate('offPeakSettingsScreen.title')}</BottomModalHeading>
      <BottomModalText>{translate('offPeakSettingsScreen.subtitle')}</BottomModalText>
      <Box>
        <Box direction="row" alignItems="center" justifyContent="center" gap="8">
          <Box width={120}>
            <Input
              hideLabel
              label={translate('smartTab.titlePriceLimit')}
              value={price.text}
              onChangeText={price.type}
              onBlur={price.leaveField}
              hasError={!price.isValid}
              accessibilityHint={error}
              // With a minus sign: some tariffs pay for taking energy.
              keyboardType={Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric'}
              returnKeyType="done"
              style={{ textAlign: 'right' }}
              testID="input-price-limit"
            />
          </Box>
          <Text variant="body.regular">{`${getCurrency(currency).symbolMinor}/${translate('unit.KWH')}`}</Text>
        </Box>
        {error && <InputError textAlign="center">{error}</InputError>}
      </Box>
      <Slider
        accessibilityLabel={translate('smartTab.titlePriceLimit')}
        value={price.sliderValue}
        minValue={range.lowest}
        maxValue={range.highest}
        step={1}
        format={(value) => formatMinorUnits(value, currency)}
        onValueChange={price.move}
      />
      <Text variant="footnote.body">{translate('offPeakSettingsScreen.note')}</Text>
      <Button
        variant="filled"
        action="primary"
        label={translate('Save')}
        inactive={!price.isValid}
        onPress={save}
        testID="button-save-price-limit"
      />
    </Stack>
  );
}

/**
 * Sets the price above which the car doesn't charge; field and slider move together. The editor
 * lives while the sheet is open, so it starts with the limit in force.
 */
export const OffPeakLimitModal = ({ visible, ...props }: EditorProps & { visible: boolean }) => (
  <BottomModal visible={visible} closeModal={props.closeModal} withCloseIcon>
    <PriceLimitEditor {...props} />
  </BottomModal>
);
