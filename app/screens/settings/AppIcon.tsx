import { useState } from 'react';
import { Image } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { CardFlatList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { getAppIconName, setAppIcon } from '#/platform/appIcon';
import type { AppIconName } from '#/platform/appIcon.types';

/** Each stands under its name in the native project, too; the first is the app's own. */
const APP_ICONS_CONFIG = [
  { name: 'default', image: images.appIconDefault },
  { name: 'original', image: images.appIconOriginal },
  { name: 'darkMode', image: images.appIconDark },
  { name: 'pride', image: images.appIconPride },
] as const;

/** The choice of the app's icon on the phone's home screen. */
export function AppIcon() {
  const [current, setCurrent] = useState(getAppIconName);
  const choose = (name: AppIconName) => {
    if (name === current) return;
    setAppIcon(name);
    setCurrent(name);
  };
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('appIconScreen.title')} />
      <CardFlatList
        data={APP_ICONS_CONFIG}
        keyExtractor={({ name }) => name}
        extraData={current}
        contentContainerStyle={{ paddingHorizontal: 16 }}
        renderItem={({ item: { name, image } }) => (
          <ListItem
            title={translate(`appIconScreen.${name}`)}
            subtitle={translate(`appIconScreen.${name}Subtitle`)}
            checked={name === current}
            onPress={() => choose(name)}
            leadingComponent={
              image && (
                <Box borderRadius="base.sm" overflow="hidden">
                  <Image source={image} style={{ width: 32, height: 32 }} resizeMode="contain" />
                </Box>
              )
            }
            trailingComponent={
              name === current && <Icon set="solid" name="CircleCheck" size="md" fill="success.9" />
            }
            testID={`appicon-${name}-item`}
          />
        )}
      />
    </ScreenFrame>
  );
}
