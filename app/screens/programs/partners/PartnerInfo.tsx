import { memo } from 'react';
import { Image } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getEVSE } from '#/redux/evses/slice';
import type { PartnerPresentation } from '#/redux/partner';
import { tariffDataSelector } from '#/redux/userProfile/slice';

type Field = string | null;
type PartnerInfoProps = { title?: Field; description?: Field; heroUrl?: Field; infoUrl?: Field };

/** Who a partner is; what isn't known of them is left out. */
export const PartnerInfo = memo(({ title, description, heroUrl, infoUrl }: PartnerInfoProps) => {
  const navigation = useAppStackNavigation();
  return (
    <ScreenFrame testID="screen-partner">
      <NavBar hasBackButton />
      <ScrollView
        showsVerticalScrollIndicator={false}
        tabIndex={0}
        contentContainerStyle={{ padding: 16, gap: 16 }}
      >
        {heroUrl && (
          <Image
            source={{ uri: heroUrl }}
            resizeMode="contain"
            style={{ width: '100%', aspectRatio: 1.875 }}
          />
        )}
        {title && (
          <Text variant="title.xs" accessibilityRole="header">
            {title}
          </Text>
        )}
        {description && <Text variant="body.regular">{description}</Text>}
      </ScrollView>
      {infoUrl && (
        <StickyBottomNav withShadow={false}>
          <Button
            variant="filled"
            action="primary"
            label={translate('partnershipInfo.FindOutMore')}
            onPress={() => navigation.push(AppStackRouteNames.Webview, { source: infoUrl })}
            testID="button-partner-more"
          />
        </StickyBottomNav>
      )}
    </ScreenFrame>
  );
});

const toProps = (partner?: Partial<PartnerPresentation> | null): PartnerInfoProps => ({
  title: partner?.partner_title,
  description: partner?.partner_description,
  heroUrl: partner?.card_large,
  infoUrl: partner?.partner_url,
});

/** The partner behind the user's tariff. */
export const UtilityPartnerInfo = () => (
  <PartnerInfo {...toProps(useSelector(tariffDataSelector))} />
);

/** The partner behind the user's home charger. */
export const ChargerPartnerInfo = () => <PartnerInfo {...toProps(useSelector(getEVSE))} />;
