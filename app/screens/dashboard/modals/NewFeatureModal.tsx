import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { modalsSeenOnceSelector, updateAppDataRequest } from '#/redux/userProfile/slice';
import { Announcement } from './Announcement';

const NEW_FEATURE = 'TRICKLE_CHARGE';

/** Announces what the app has learned, and leads there. */
export function NewFeatureModal({ closeModal }: { closeModal: () => void }) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const seen = useSelector(modalsSeenOnceSelector);
  const open = () => {
    closeModal();
    const modalsSeenOnce = [...seen, `NEW_FEATURE_${NEW_FEATURE}`];
    dispatch(updateAppDataRequest({ mobileAppSettings: { modalsSeenOnce } }));
    navigation.navigate(AppStackRouteNames.Smart, {});
  };
  return (
    <>
      <Announcement
        picture={images.trickleCharge}
        heading={translate('newFeatureModal.heading')}
        title={translate('newFeatureModal.title')}
        body={translate('newFeatureModal.body')}
        testID="new-feature"
      />
      <Button
        variant="filled"
        action="primary"
        label={translate('newFeatureModal.titleButton')}
        onPress={open}
        testID="button-new-feature"
      />
    </>
  );
}
