/*
 * Shows the partners behind the user's energy and charger, and opens the matching screen on a
 * press. Two hooks each turn store data into a tile and a flag that says whether it may be shown,
 * and the component chooses the layout from the two flags: a titled row of cards for both, a
 * banner for one, nothing for none. Store data passes through the presentation functions first, so
 * the layout deals with a single shape.
 */
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { userProgramDetailDataSelector } from '#/redux/config/slice';
import { getEVSE } from '#/redux/evses/slice';
import { tariffDataSelector } from '#/redux/userProfile/slice';
import { LegacyColors } from '#/theme/legacyColors';
import { PartnerBanner, PartnerCard } from './PartnerTiles';
import {
  areProgramScreensInUse,
  presentPartner,
  reconcileProgramInformation,
} from './presentation';

const WHITE = LegacyColors.LIGHT_BACKGROUND;
const HAS_PARTNERS = APP_CONFIG.FF_IN_PARTNERSHIP_FEATURES;

/** The partner behind the user's energy: the program that they are in, or their tariff's supplier. */
function useProgramPartner() {
  const navigation = useAppStackNavigation();
  const tariff = useSelector(tariffDataSelector);
  const program = useSelector(userProgramDetailDataSelector);
  const partner = reconcileProgramInformation(tariff, program?.program_config);
  // A member's own program is no feature of partnerships: its tile leads to the verification.
  const isMember = Boolean(program) && areProgramScreensInUse();
  // Only a member can be unverified: without a program, or while the program screens are out of
  // use, this is false whatever the status.
  const isUnverified = isMember && program?.verification_status === 'UNVERIFIED';

  const open = () => {
    if (!isMember) {
      navigation.navigate(AppStackRouteNames.UtilityPartnerInfo);
    } else if (isUnverified) {
      navigation.navigate(AppStackRouteNames.ProgramVerification);
    } else {
      navigation.navigate(AppStackRouteNames.ProgramPartnerInfo);
    }
  };
  // A member's tile passes even with the partnership flag off, but still needs an icon and a
  // title. The badge asks for more than the verification route does: the program must also carry
  // the key program_tier_id.
  return {
    isShown: Boolean(
      (HAS_PARTNERS || isMember) && partner.isPartner && partner.icon && partner.title,
    ),
    notification: isUnverified && 'program_tier_id' in program,
    tile: {
      text: partner.title,
      imageSource: partner.icon,
      backgroundColor: partner.colour,
      onPress: open,
    },
  };
}

function useChargerPartner() {
  const navigation = useAppStackNavigation();
  // An empty object stands in while there is no charger, which makes isPartner false and the rest
  // null.
  const { isPartner, icon, colour, title } = presentPartner(useSelector(getEVSE) ?? {});
  return {
    isShown: Boolean(HAS_PARTNERS && isPartner && icon && colour && title),
    tile: {
      text: title,
      imageSource: icon,
      backgroundColor: colour,
      onPress: () => navigation.navigate(AppStackRouteNames.ChargerPartnerInfo),
    },
  };
}

/** The firms behind the user's energy and home charger, where they are partners of ours. */
export function Partners() {
  const program = useProgramPartner();
  const charger = useChargerPartner();
  if (program.isShown && charger.isShown) {
    return (
      <Box>
        <ListHeader title={translate('dashboardScreen.partnersTitle')} />
        <Box direction="row" gap="12">
          <PartnerCard {...program.tile} />
          <PartnerCard {...charger.tile} />
        </Box>
      </Box>
    );
  }
  if (charger.isShown) return <PartnerBanner {...charger.tile} foregroundColor={WHITE} />;
  if (!program.isShown) return null;
  // A partner from the program config has a null colour and so gets dark grey text on the light
  // banner; a tariff's partner with a colour gets white.
  return (
    <PartnerBanner
      {...program.tile}
      foregroundColor={program.tile.backgroundColor ? WHITE : LegacyColors.DARK_GREY}
      notification={program.notification}
    />
  );
}
