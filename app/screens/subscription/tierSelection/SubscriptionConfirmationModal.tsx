import { Image } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import type { SubscriptionTier } from '#/redux/subscriptions/types';
import { formatDateAsMonthDay } from '../plans';
import { SubscriptionPlanBar } from '../SubscriptionPlanBar';

export const getTierSelectionImage = () => images.tierSelectionImage;

const BAR_WIDTH = 335;

/** The plan in front of the edition's picture; alone where there is none. */
function PlanPicture({ tier }: { tier: SubscriptionTier }) {
  const picture = getTierSelectionImage();
  const bar = <SubscriptionPlanBar subscription={tier} active small={Boolean(picture)} />;
  if (!picture) return bar;
  return (
    <Box alignItems="center">
      <Box width="100%" style={{ aspectRatio: 1.5 }}>
        <Image
          source={picture}
          resizeMode="cover"
          style={{ width: '100%', height: '100%' }}
          testID="subscription-confirm-image"
        />
      </Box>
      <Box position="absolute" top={70} width={BAR_WIDTH}>
        {bar}
      </Box>
    </Box>
  );
}

type ModalProps = { selectedTier: SubscriptionTier; startDate: string; onPress: () => void };

/** Says from when on the chosen plan holds. */
export const SubscriptionConfirmationModal = ({ selectedTier, startDate, onPress }: ModalProps) => (
  <>
    <PlanPicture tier={selectedTier} />
    <BottomModalContent>
      <BottomModalHeading>{translate('tierSelection.confirmationModal.title')}</BottomModalHeading>
      {startDate && (
        <BottomModalText>
          {translate('tierSelection.confirmationModal.body', {
            date: formatDateAsMonthDay(startDate),
          })}
        </BottomModalText>
      )}
    </BottomModalContent>
    <Button
      variant="filled"
      action="primary"
      label={translate('tierSelection.confirmationModal.cta')}
      onPress={() => {
        BottomModalProvider.hide();
        onPress();
      }}
      testID="button-plan-confirmed"
    />
  </>
);
