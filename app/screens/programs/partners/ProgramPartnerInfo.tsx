import { memo, type ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import type { IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { HorizontalSeparator } from '#/components/legacy/Atoms/Separator/HorizontalSeparator';
import { Chip as LegacyChip, type LegacyChipType } from '#/components/legacy/Chip/Chip';
import { TextOrMarkup } from '#/components/Molecules/HTMLView/TextOrMarkup';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { getProgramDetailRequest, userProgramDetailDataSelector } from '#/redux/config/slice';
import { useMount } from '#/utils/hooks/useMount';
import { openLink } from '#/utils/openLink';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { MissingProgram } from '../MissingProgram';
import { ProgramNavBar } from '../ProgramNavBar';
import { TierLogo } from '../TierLogo';

type Status = { type: LegacyChipType; label: TranslationKey };

const STATUSES: Record<string, Status> = {
  VERIFIED: { type: 'SUCCESS', label: 'programPartnerScreen.statuses.verified' },
  PENDING: { type: 'WARNING', label: 'programPartnerScreen.statuses.pending' },
  REJECTED: { type: 'DANGER', label: 'programPartnerScreen.statuses.rejected' },
  UNVERIFIED: { type: 'DANGER', label: 'programPartnerScreen.statuses.unverified' },
};
const UNKNOWN: Status = { type: 'DANGER', label: 'programPartnerScreen.statuses.unknown' };

function StatusChip({ status = '' }: { status?: string }) {
  const { type, label } = safeObjectValue(STATUSES, status) ?? UNKNOWN;
  return <LegacyChip type={type} title={translate(label)} />;
}

type RowProps = { title: string; children: ReactNode };

export const PartnerInfoContentRow = memo(({ title, children }: RowProps) => (
  <>
    <Box direction="row" alignItems="center" gap="16" py="16">
      <Box flex={1}>
        <Text variant="body.regular">{title}</Text>
      </Box>
      <Box shrink={1}>{children}</Box>
    </Box>
    <HorizontalSeparator />
  </>
));

const CLOSE: IconDescriptor = { set: 'regular', name: 'Xmark' };

function Content() {
  const program = useSelector(userProgramDetailDataSelector);
  if (!program) return <MissingProgram />;
  const { display_name, description, program_url: url } = program.program_config;
  return (
    <>
      <ScrollView tabIndex={0} contentContainerStyle={{ padding: 16 }}>
        <Box alignItems="center">
          <TierLogo uri={program.selectedTier?.logo_svg} />
        </Box>
        <PartnerInfoContentRow title={translate('programPartnerScreen.accountVerification')}>
          <StatusChip status={program.verification_status} />
        </PartnerInfoContentRow>
        <PartnerInfoContentRow title={translate('programPartnerScreen.program')}>
          <Text variant="body.semibold" textAlign="right">
            {display_name}
          </Text>
        </PartnerInfoContentRow>
        <Box pt="16">
          <TextOrMarkup variant="body.regular">{description}</TextOrMarkup>
        </Box>
      </ScrollView>
      {url && (
        <StickyBottomNav withShadow={false}>
          <Button
            variant="text"
            action="primary"
            label={translate('programPartnerScreen.cta')}
            onPress={() => openLink(url)}
            testID="program-partner-cta-button"
          />
        </StickyBottomNav>
      )}
    </>
  );
}

/** The utility's program that the user takes part in, and whether the utility knows the user. */
export const ProgramPartnerInfo = memo(() => {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  useMount(() => {
    dispatch(getProgramDetailRequest());
  });
  return (
    <ScreenFrame testID="screen-program-partner">
      <ProgramNavBar
        rightIcon={CLOSE}
        rightIconLabel={translate('Close')}
        onRightIconPress={navigation.goBack}
        testIDRightIcon="button-program-partner-close"
      />
      <Content />
    </ScreenFrame>
  );
});
