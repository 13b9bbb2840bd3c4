/*
 * Holds the contents of the sheets that explain the summary's figures. Three of them differ in
 * nothing but texts and picture and go through Explanation; the other two are put together from
 * the pieces of BaseSessionSummaryModal, one for its formatted body and one for its second button.
 * They are opened elsewhere through showExplanation, and they close through the shared
 * BottomModalProvider.
 */
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { APP_CONFIG } from '#/config/appConfig';
import type { PictureName } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { openLink } from '#/utils/openLink';
import { BaseSessionSummaryModal } from './BaseSessionSummaryModal';

type ExplanationProps = {
  /**
   * Also a part of the translation keys: a new name needs both a title and a body among the texts.
   */
  name: 'chargingDurationModal' | 'rewardPointsModal' | 'smartSavingsModal';
  image: PictureName;
  imageTestID: string;
};

/**
 * Has the primary button alone, which closes the sheet. An explanation that offers more has to be
 * built from the pieces, as EffectiveCostModal is.
 */
const Explanation = ({ name, image, imageTestID }: ExplanationProps) => (
  <BaseSessionSummaryModal>
    <BaseSessionSummaryModal.Image name={image} testID={imageTestID} />
    <BaseSessionSummaryModal.Title title={translate(`chargeSessionSummary.${name}.title`)} />
    <BaseSessionSummaryModal.Content content={translate(`chargeSessionSummary.${name}.body`)} />
    <BaseSessionSummaryModal.PrimaryButton />
  </BaseSessionSummaryModal>
);

export const ChargingDurationModal = () => (
  <Explanation name="chargingDurationModal" image="carSetup" imageTestID="car-setup-image" />
);
export const RewardPointsModal = () => (
  <Explanation name="rewardPointsModal" image="presentNoPoints" imageTestID="present-image" />
);
export const SmartSavingsModal = () => (
  <Explanation name="smartSavingsModal" image="piggySavings" imageTestID="piggy-savings-image" />
);

/**
 * The body comes as markup with paragraphs of its own, so the look that Content gives to plain
 * text has to be set for the p tag. Kept outside the component, it stays the same object from
 * render to render.
 */
const CENTRED = { p: { variant: 'body.regular', textAlign: 'center' } } as const;

/**
 * Uses HTMLView where the others use Content, which would show the tags of the text as characters.
 */
export const CarbonIntensityModal = () => (
  <BaseSessionSummaryModal>
    <BaseSessionSummaryModal.Image name="worldHeating" testID="world-heating-image" />
    <BaseSessionSummaryModal.Title
      title={translate('chargeSessionSummary.carbonIntensityModal.title')}
    />
    <HTMLView
      value={translate('chargeSessionSummary.carbonIntensityModal.body')}
      textPropOverrides={CENTRED}
    />
    <BaseSessionSummaryModal.PrimaryButton />
  </BaseSessionSummaryModal>
);

export function EffectiveCostModal() {
  // Opens the page and puts the sheet away, so that the user doesn't come back to an open
  // explanation. The result of openLink isn't awaited: the sheet closes whether or not the page
  // has opened by then.
  const onPressLearnMore = () => {
    openLink(APP_CONFIG.SOLAR_SMART_CHARGING_BLOG_URL ?? '');
    BottomModalProvider.hide();
  };
  return (
    <BaseSessionSummaryModal>
      <BaseSessionSummaryModal.Image name="sunnyIntervals" testID="sunny-intervals-image" />
      <BaseSessionSummaryModal.Title
        title={translate('chargeSessionSummary.effectiveCostModal.title')}
      />
      <BaseSessionSummaryModal.Content
        content={translate('chargeSessionSummary.effectiveCostModal.body')}
      />
      <BaseSessionSummaryModal.PrimaryButton />
      <BaseSessionSummaryModal.SecondaryButton onPress={onPressLearnMore} />
    </BaseSessionSummaryModal>
  );
}
