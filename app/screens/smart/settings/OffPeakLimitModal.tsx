import { useState } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';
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
import { getCurrency } from '#/i18n/currency';
import { translate } from '#/i18n/translator';
import { updateChargingSettingsRequest } from '#/redux/chargingSettings/slice';
import { selectors } from '#/redux/selectors';
import { getPriceRange, isInRange, normalisePrice, readPrice } from './priceLimit';

type OffPeakLimitModalProps = {
  visible: boolean;
  closeModal: () => void;
  /** Called once the new limit is stored. */
  onSuccess: () => void;
};

/** Sets the price above which the car doesn't charge; field and slider move together. */
export function OffPeakLimitModal({ visible, closeModal, onSuccess }: OffPeakLimitModalProps) {
  const dispatch = useDispatch();
  const stored = useSelector(selectors.getPriceThreshold) ?? 0;
  const range = getPriceRange(
    useSelector(selectors.getOffPeakMin),
    useSelector(selectors.getOffPeakMax),
  );
  const unit = getCurrency(useSelector(selectors.getTariffCurrency)).symbolMinor;
  const [text, setText] = useState(String(stored));
  const [sliderValue, setSliderValue] = useState(stored);
  // A stored limit may lie outside the range of a newer tariff; it is judged once it is touched.
  const [isTouched, setIsTouched] = useState(false);
  const isValid = !isTouched || isInRange(readPrice(text), range);

  const settle = () => {
    const price = normalisePrice(text, range);
    setText(price.text);
    setSliderValue(price.value);
    return price.value;
  };
  const save = () => {
    if (!isValid || range.lowest > range.highest) return;
    const chargingSettings = { price_threshold: String(settle()) };
    dispatch(updateChargingSettingsRequest({ chargingSettings, onSuccess }));
    closeModal();
  };

  return (
    <BottomModal visible={visible} closeModal={closeModal} withCloseIcon>
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
        keyboardVerticalOffset={Platform.OS === 'ios' ? 200 : 0}
      >
        <Stack gap="16">
          <BottomModalHeading>{translate('offPeakSettingsScreen.title')}</BottomModalHeading>
          <BottomModalText>{translate('offPeakSettingsScreen.subtitle')}</BottomModalText>
          <Box>
            <Box direction="row" alignItems="center" justifyContent="center" gap="8">
              <Box width={120}>
                <Input
                  hideLabel
                  label={translate('smartTab.titlePriceLimit')}
                  value={text}
                  onChangeText={(typed) => {
                    setIsTouched(true);
                    setText(typed);
                  }}
                  onBlur={() => {
                    if (isTouched && isValid) settle();
                  }}
                  hasError={!isValid}
                  // With a minus sign: some tariffs pay for taking energy.
                  keyboardType={Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric'}
                  returnKeyType="done"
                  style={{ textAlign: 'right' }}
                  testID="input-price-limit"
                />
              </Box>
              <Text variant="body.regular">{`${unit}/${translate('unit.KWH')}`}</Text>
            </Box>
            {!isValid && (
              <InputError textAlign="center">
                {translate('offPeakSettingsScreen.invalidRate')}
              </InputError>
            )}
          </Box>
          <Slider
            accessibilityLabel={translate('smartTab.titlePriceLimit')}
            value={sliderValue}
            minValue={range.lowest}
            maxValue={range.highest}
            step={1}
            unit={unit}
            onValueChange={(value) => {
              setIsTouched(true);
              setText(String(value));
              setSliderValue(value);
            }}
          />
          <Text variant="footnote.body">{translate('offPeakSettingsScreen.note')}</Text>
          <Button
            variant="filled"
            action="primary"
            label={translate('Save')}
            inactive={!isValid}
            onPress={save}
            testID="button-save-price-limit"
          />
        </Stack>
      </KeyboardAvoidingView>
    </BottomModal>
  );
}
