import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { getIsCoreApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getAppIconName } from '#/platform/appIcon';
import { measurementSystemSelector } from '#/redux/device/slice';

/** How the app measures and looks on this phone. */
export function Preferences() {
  const navigation = useAppStackNavigation();
  const unit = useSelector(measurementSystemSelector);
  const [iconName, setIconName] = useState(getAppIconName);
  // It may have been changed on the next screen.
  useFocusEffect(useCallback(() => setIconName(getAppIconName()), []));
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('preferencesScreen.title')} />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16 }}>
        <CardList>
          <ListItem
            title={translate('preferencesScreen.measureUnits')}
            trailingComponent={<ListItemButton label={translate(`preferencesScreen.${unit}`)} />}
            onPress={() => navigation.push(AppStackRouteNames.MeasurementUnits)}
            testID="row-measurement-units"
          />
          {getIsCoreApp() && iconName && (
            <ListItem
              title={translate('preferencesScreen.appIcon')}
              trailingComponent={<ListItemButton label={translate(`appIconScreen.${iconName}`)} />}
              onPress={() => navigation.push(AppStackRouteNames.AppIcon)}
              testID="row-app-icon"
            />
          )}
        </CardList>
      </ScrollView>
    </ScreenFrame>
  );
}
