import { Box } from '#/components/Atoms/Box/Box';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';

type RowProps = { title: string; icon: IconDescriptor; onPress: () => void };

const Row = ({ title, icon, onPress }: RowProps) => (
  <ListItem
    title={title}
    onPress={onPress}
    leadingComponent={<Icon {...icon} />}
    trailingComponent={<ListItemChevron />}
  />
);

/** Where users read more; the settings are explained to those who have any. */
export function AboutFAQ({ onPressSettings }: { onPressSettings?: () => void }) {
  const navigation = useAppStackNavigation();
  const open = (source: string) => () => navigation.push(AppStackRouteNames.Webview, { source });
  return (
    <Box>
      <ListHeader title={translate('smartTab.headerAbout')} />
      <CardList showDivider mb="0">
        {onPressSettings && (
          <Row
            title={translate('smartTab.titleAbout1')}
            icon={{ set: 'solid', name: 'CircleInfo' }}
            onPress={onPressSettings}
          />
        )}
        <Row
          title={translate('smartTab.titleAbout2')}
          icon={{ set: 'solid', name: 'CommentQuestion' }}
          onPress={open(APP_CONFIG.SMART_CHARGING_URL)}
        />
        <Row
          title={translate('smartTab.titleAbout3')}
          icon={{ set: 'regular', name: 'ChartMixedUpCircleCurrency' }}
          onPress={open(APP_CONFIG.SMART_CHARGING_ALGORITHM_URL)}
        />
      </CardList>
    </Box>
  );
}
