/*
 * Shows what is lost and what remains when the tariff setup is skipped, and asks for a decision.
 * The points come from a fixed table, filtered by whether steering is hidden for this user. The
 * modal keeps no state of its own: the parent owns its visibility and decides through onPressSkip
 * what skipping means.
 */
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import {
  BottomModal,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { type TranslationKey, translate } from '#/i18n/translator';
import { isSteeringHiddenSelector } from '#/redux/userProfile/slice';

type Point = {
  text: TranslationKey;
  /** What the app will do all the same. */
  isKept?: boolean;
  /** Says nothing to those whose charging isn't steered. */
  isAboutSmartCharging?: boolean;
};

/**
 * The order here is the order on the screen. The text also serves as the React key of its row, so
 * each one may appear just once.
 */
const POINTS: Point[] = [
  { text: 'skipTariffModal.bullet1', isAboutSmartCharging: true },
  { text: 'skipTariffModal.bullet2' },
  { text: 'skipTariffModal.bullet3', isKept: true, isAboutSmartCharging: true },
  { text: 'skipTariffModal.bullet4', isKept: true },
];

/**
 * A kept point gets a check in the primary colour and any other a cross in the caution colour. A
 * missing isKept therefore counts as a loss.
 */
const PointRow = ({ text, isKept }: Point) => (
  <Box direction="row" alignItems="center" gap="12">
    <Icon
      set="solid"
      name={isKept ? 'Check' : 'Xmark'}
      size="sm"
      fill={isKept ? 'primary.9' : 'caution.11'}
    />
    <Text variant="body.regular" shrink={1}>
      {translate(text)}
    </Text>
  </Box>
);

type SkipTariffSetupModalProps = {
  visible: boolean;
  closeModal: () => void;
  onPressSkip: () => void;
};

/** Tells those who would rather not name their tariff what they will miss. */
export function SkipTariffSetupModal(props: SkipTariffSetupModalProps) {
  const { visible, closeModal, onPressSkip } = props;
  // When this is true, the points about smart charging drop out: bullet2 and bullet4 remain, one
  // cross and one check. Otherwise all four are shown.
  const isSteeringHidden = useSelector(isSteeringHiddenSelector);
  return (
    <BottomModal
      visible={visible}
      closeModal={closeModal}
      withCloseIcon
      outsideTapCanDismiss={false}
      testID="skip-tariff-modal"
    >
      <BottomModalContent>
        <BottomModalHeading>{translate('skipTariffModal.title')}</BottomModalHeading>
        <BottomModalText>{translate('skipTariffModal.description')}</BottomModalText>
      </BottomModalContent>
      <Box gap="8">
        {POINTS.filter((point) => !(isSteeringHidden && point.isAboutSmartCharging)).map(
          (point) => (
            <PointRow key={point.text} {...point} />
          ),
        )}
      </Box>
      <Box direction="row" wrap="wrap" gap="12">
        <Button
          variant="filled"
          action="caution"
          label={translate('skipTariffModal.skip')}
          onPress={() => {
            // The modal must be closed explicitly, because onPressSkip isn't expected to touch the
            // visibility: in EnergySetup it just dispatches an action. The other button closes
            // without that call and leaves the step as it was.
            closeModal();
            onPressSkip();
          }}
          testID="skip-tariff-confirm"
        />
        <Button
          variant="filled"
          action="primary"
          label={translate('skipTariffModal.add')}
          onPress={closeModal}
          testID="skip-tariff-cancel"
        />
      </Box>
    </BottomModal>
  );
}
