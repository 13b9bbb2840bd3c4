import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { SelectList } from '#/components/Organisms/SelectList/SelectList';
import { SelectListItem } from '#/components/Organisms/SelectList/SelectListItem';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { checkCarTrimForAuth, setCarMake, setCarModel, setCarTrim } from '#/redux/evSetup/slice';
import {
  createVehicleFromTrimRequest,
  getSetUpError,
  isSettingUpCar,
} from '#/redux/vehicleCreation/slice';
import {
  getVehicleDatabase,
  type VehicleDatabase,
  vehicleDatabaseRequest,
  vehicleDatabaseSelector,
} from '#/redux/vehicleDatabase/slice';
import { openEmailClient } from '#/utils/mail';
import { FailureMessage } from '../support/FailureMessage';

type Entry = { id: number; name: string; icon?: string | null };

type CatalogueListProps<Item> = {
  title: string;
  heading?: string;
  items: Item[];
  /** Stands in for an entry's own picture. */
  placeholderIcon?: IconName<'regular'>;
  onPick: (item: Item) => void;
  /** What has become of the last pick. */
  failure?: ReactNode;
  children?: ReactNode;
};

/** A part of the car catalogue, to pick one entry from. */
function CatalogueList<Item extends Entry>(props: CatalogueListProps<Item>) {
  const dispatch = useDispatch();
  const { database, error, fetching } = useSelector(vehicleDatabaseSelector);
  const isKnown = database.makes.length > 0;
  const isLoading = fetching && !isKnown;
  const isBusy = useSelector(isSettingUpCar);
  return (
    <SelectList.Container>
      <SelectList.NavBar title={props.title} />
      <SelectList.ContentContainer>
        <SelectList.SearchInput placeholder={translate('Search')} />
        {props.failure}
        {error && !isKnown ? (
          <LoadFailure error={error} onRetry={() => dispatch(vehicleDatabaseRequest())} />
        ) : (
          <SelectList.FlatList
            title={props.heading}
            data={props.items}
            itemTitleKey="name"
            keyExtractor={({ id }) => String(id)}
            fetching={isLoading}
            renderItem={({ item }) => (
              <SelectListItem
                title={item.name}
                image={item.icon ?? undefined}
                placeholderIcon={props.placeholderIcon}
                onPressItem={() => props.onPick(item)}
              />
            )}
          />
        )}
      </SelectList.ContentContainer>
      {props.children}
      <SelectList.LoadingOverlay fetching={isLoading || isBusy} />
    </SelectList.Container>
  );
}

export function SelectCarMake() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { makes } = useSelector(getVehicleDatabase);
  return (
    <CatalogueList
      title={translate('selectCarMakeScreen.title')}
      items={makes}
      placeholderIcon="Car"
      onPick={(make) => {
        navigation.push(AppStackRouteNames.SelectCarModel, { make });
        dispatch(setCarMake({ make }));
      }}
    />
  );
}

export function SelectCarModel() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { make } = useAppRoute<'SelectCarModel'>().params;
  const { models } = useSelector(getVehicleDatabase);
  return (
    <CatalogueList
      title={translate('selectCarModelScreen.title')}
      heading={make.name}
      items={models.filter(({ makeId }) => makeId === make.id)}
      onPick={(model) => {
        navigation.push(AppStackRouteNames.SelectCarTrim, { make, model });
        dispatch(setCarModel({ model }));
      }}
    />
  );
}

const askForTrim = () =>
  openEmailClient({
    to: APP_CONFIG.EMAIL_SUPPORT,
    subject: translate('evManualDetailsScreen.emailSubject'),
    body: translate('evManualDetailsScreen.emailBody'),
  });

/** The last pick: the car is linked to its maker's account if it can be, else created at once. */
export function SelectCarTrim() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { make, model } = useAppRoute<'SelectCarTrim'>().params;
  const { trims } = useSelector(getVehicleDatabase);
  const error = useSelector(getSetUpError);

  const pick = (trim: VehicleDatabase['trims'][number]) => {
    dispatch(setCarTrim({ trim }));
    if (make.name === 'Tesla') {
      navigation.push(AppStackRouteNames.CarApiInfo, {
        carMakeName: make.name,
        secureCredentialService: false,
        trimId: trim.id,
      });
      return;
    }
    const onSuccess = () => dispatch(createVehicleFromTrimRequest());
    dispatch(checkCarTrimForAuth({ trim, onSuccess }));
  };

  return (
    <CatalogueList
      title={translate('selectCarTrimScreen.title')}
      heading={`${make.name} ${model.name}`}
      items={trims.filter(({ modelId }) => modelId === model.id)}
      onPick={pick}
      failure={<FailureMessage about={model.id} error={error} mx="16" mb="16" />}
    >
      <SelectList.Footer
        title={translate('evManualDetailsScreen.footerTitle')}
        onPressFooter={askForTrim}
        testID="text-selectTrim-footerTitle"
      />
    </CatalogueList>
  );
}
