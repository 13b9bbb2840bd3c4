/*
 * Opens a help card in the bottom modal for one of two setup problems. The topic only picks the
 * title and body; the buttons are the same for both. One hides the modal, while the other opens an
 * e-mail to support and does not itself close the card.
 */
import { Button } from '#/components/Atoms/Button/Button';
import {
  BottomModalButtonGroup,
  BottomModalContent,
  BottomModalHeading,
} from '#/components/legacy/BottomModal/BottomModal';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { getEmailSupportAddress } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { openEmailClient } from '#/utils/mail';

/**
 * The address and both texts are looked up at each press, not when the module loads.
 */
const writeToSupport = () =>
  openEmailClient({
    to: getEmailSupportAddress(),
    subject: translate('smartenIt.helpCard.email.subject'),
    body: translate('smartenIt.helpCard.email.body'),
  });

/**
 * Each value is also part of a translation key: 'wifiDetailsErrorCard' reads
 * `smartenIt.wifiDetailsErrorCard.title` and `.body`, so a new topic needs both texts.
 */
type Topic = 'cannotFindNetworkCard' | 'wifiDetailsErrorCard';

const HelpCard = ({ topic }: { topic: Topic }) => (
  <>
    <BottomModalContent>
      <BottomModalHeading>{translate(`smartenIt.${topic}.title`)}</BottomModalHeading>
      <HTMLView
        value={translate(`smartenIt.${topic}.body`)}
        testID="text-cannot-find-network-body"
      />
    </BottomModalContent>
    <BottomModalButtonGroup>
      <Button
        variant="filled"
        action="primary"
        label={translate('smartenIt.helpCard.gotIt')}
        onPress={BottomModalProvider.hide}
      />
      <Button
        variant="outline"
        action="primary"
        label={translate('smartenIt.helpCard.contactSupport')}
        onPress={writeToSupport}
      />
    </BottomModalButtonGroup>
  </>
);

export const showHelpCard = (topic: Topic) =>
  BottomModalProvider.show({
    children: <HelpCard topic={topic} />,
    options: { withCloseIcon: true },
  });
