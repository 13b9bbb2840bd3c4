/*
 * Shows the smart charging summary and, as soon as it mounts, dispatches the time until which it
 * is to rest. The button calls the parent's rating request and then closes the modal. Nothing on
 * the way out has to store the rest period, since that was dispatched on mount.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { images } from '#/config/pictures';
import { moment } from '#/i18n/dates';
import { translate } from '#/i18n/translator';
import { updateAppDataRequest } from '#/redux/userProfile/slice';
import { useMount } from '#/utils/hooks/useMount';
import { Announcement } from './Announcement';

const DAYS_BETWEEN = 30;

type SummaryProps = { closeModal: () => void; sessionCount: number; requestAppRating: () => void };

/** Thanks the user for a month of smart charging. However it is left, it rests for a while. */
export function SmartChargeSummaryModal({
  closeModal,
  sessionCount,
  requestAppRating,
}: SummaryProps) {
  const dispatch = useDispatch();
  // Once it has shown, a reload no longer counts the month.
  const [count] = useState(sessionCount);
  useMount(() => {
    // Counted from the moment of mounting, not from the press: shown on 1 May, the stored ISO time
    // falls on 31 May, however long the modal stays open.
    const smartChargeSummaryModalNextVisible = moment().add(DAYS_BETWEEN, 'days').toISOString();
    dispatch(updateAppDataRequest({ mobileAppSettings: { smartChargeSummaryModalNextVisible } }));
  });
  const goOn = () => {
    requestAppRating();
    closeModal();
  };
  return (
    <>
      <Announcement
        picture={images.worldInHands}
        heading={translate('smartChargeSummaryModal.headline', { sessionCount: count })}
        title={translate('smartChargeSummaryModal.title')}
        body={translate('smartChargeSummaryModal.body')}
        testID="smart-charge-summary"
      />
      <Button
        variant="filled"
        action="primary"
        label={translate('smartChargeSummaryModal.buttonTitle')}
        onPress={goOn}
        testID="button-smart-charge-summary"
      />
    </>
  );
}
