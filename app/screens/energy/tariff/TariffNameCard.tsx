import type { BoxProps } from '#/components/Atoms/Box/Box';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem, ListItemTitle } from '#/components/Molecules/ListItem/ListItem';
import { translate } from '#/i18n/translator';

type TariffNameCardProps = BoxProps & { supplierName?: string; tariffName: string };

export const TariffNameCard = ({ supplierName, tariffName, ...props }: TariffNameCardProps) => (
  <CardList {...props}>
    <ListItem
      title={translate('tariffDetails.supplierTitle')}
      trailingComponent={<ListItemTitle textAlign="right">{supplierName}</ListItemTitle>}
    />
    <ListItem
      title={translate('tariffDetails.tariffTitle')}
      trailingComponent={<ListItemTitle textAlign="right">{tariffName}</ListItemTitle>}
    />
  </CardList>
);
