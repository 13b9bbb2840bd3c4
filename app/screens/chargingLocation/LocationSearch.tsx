import type { Dispatch } from '@reduxjs/toolkit';
import { Pressable, StyleSheet } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { Header1 } from '#/components/legacy/Header1/Header1';
import { ModalNavView } from '#/components/legacy/ModalNavView/ModalNavView';
import { placeholderTextColor } from '#/components/legacy/Molecules/SearchInput/SearchInput';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { RouteParams } from '#/navigation/routeParams';
import {
  getLocationSuccess,
  searchLocationRequest,
  searchLocationUnmount,
} from '#/redux/locationSearch/slice';
import type { LocationSuggestion } from '#/redux/locationSearch/types';
import { mapLocationSearchProps } from '#/redux/viewData';
import { LegacyColors } from '#/theme/legacyColors';
import { Search } from './search/Search';
import { toSearchedLocation } from './search/toSearchedLocation';

type Scene = RouteParams['LocationSearch']['scene'];

const mapDispatchToProps = (dispatch: Dispatch, scene?: Scene) => ({
  onCancel: () => dispatch(searchLocationUnmount()),
  onTextChange: (payload: { location: string }) =>
    dispatch(payload.location ? searchLocationRequest(payload) : searchLocationUnmount()),
  /** The search stays open below the map, for whoever comes back to pick another address. */
  onSearchItemPress: (suggestion: LocationSuggestion) => {
    push(AppStackRouteNames.ConfirmLocation, {
      returnTo: scene,
      scene: scene ?? 'onboarding',
      showSearchButton: false,
    });
    dispatch(getLocationSuccess({ location: toSearchedLocation(suggestion) }));
  },
});

type ViewProps = { openSearch: () => void; openMap: () => void };

function LocationSearchView({ openSearch, openMap }: ViewProps) {
  const navigation = useAppStackNavigation();
  return (
    <ScreenFrame>
      <ModalNavView onPress={navigation.goBack} containerStyle={styles.bar} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Icon set="regular" name="House" size="xl" />
        <Header1
          alignLeft
          title={translate('locationSearchScreen.title')}
          subtitle={translate('locationSearchScreen.subtitle')}
        />
        <Pressable
          accessibilityRole="button"
          style={styles.field}
          onPress={openSearch}
          testID="button-searchInput-open"
        >
          <Icon set="regular" name="MagnifyingGlass" size="xs" />
          <Text variant="body.regular" color={placeholderTextColor} numberOfLines={1}>
            {translate('locationSearchScreen.placeholder')}
          </Text>
        </Pressable>
        <Box alignItems="flex-end" mt="8">
          <Button
            variant="text"
            action="primary"
            leadingIcon={{ set: 'solid', name: 'LocationArrow' }}
            label={translate('locationSearchScreen.pickFromMap')}
            onPress={openMap}
            testID="button-locationSearch-map"
          />
        </Box>
      </ScrollView>
    </ScreenFrame>
  );
}

/** Asks for the home address: searched for, or shown on the map. */
export function IntegratedLocationSearch() {
  const dispatch = useDispatch();
  const { scene } = useAppRoute<'LocationSearch'>().params;
  const search = useSelector(mapLocationSearchProps, shallowEqual);
  return (
    <Search {...search} {...mapDispatchToProps(dispatch, scene)} scene={scene}>
      {(openSearch) => (
        <LocationSearchView
          openSearch={openSearch}
          openMap={() => search.setLocationFromMap(scene)}
        />
      )}
    </Search>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent' },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24, paddingBottom: 40 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: LegacyColors.GREY050,
  },
});
