import type { ReactNode } from 'react';
import { Image } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ChargerMakes } from '#/config/enumerations';
import { images } from '#/config/pictures';
import { useSelectListContext } from './context';

type SelectListItemProps = {
  title: string;
  onPressItem: () => void;
  /** A picture's address. */
  image?: string;
  placeholderIcon?: IconName<'regular'>;
  badge?: ReactNode;
  testID?: string;
};

function Leading({ title, image, placeholderIcon }: SelectListItemProps) {
  return (
    <Box width={75} alignItems="center" justifyContent="center">
      {image ? (
        <Image
          source={{ uri: image }}
          defaultSource={images.iconPlaceholder as number}
          resizeMode="contain"
          style={{ width: 75, height: 32 }}
          testID={`${title}-image`}
        />
      ) : (
        placeholderIcon && (
          <Icon set="regular" name={placeholderIcon} size="lg" testID={`${title}-icon`} />
        )
      )}
    </Box>
  );
}

/** The usual row of a searchable list; what is searched for stands out in its title. */
export function SelectListItem(props: SelectListItemProps) {
  const { title, onPressItem, badge, image, placeholderIcon } = props;
  const { testID = `${title}-supplier-item` } = props;
  const { searchTerm } = useSelectListContext();
  return (
    <ListItem
      title={title}
      highlightText={searchTerm}
      leadingComponent={(image || placeholderIcon) && <Leading {...props} />}
      trailingComponent={
        <Box direction="row" alignItems="center" gap="8">
          {badge}
          <Icon set="solid" name="ChevronRight" size="md" />
        </Box>
      }
      onPress={onPressItem}
      testID={testID}
    />
  );
}

const BETA: string[] = [ChargerMakes.ENPlus.toLowerCase(), ChargerMakes.Autel.toLowerCase()];

/** Makes whose chargers we have only begun to support. */
export const isBetaCharger = (make?: string | null) => BETA.includes(make?.toLowerCase() ?? '');
