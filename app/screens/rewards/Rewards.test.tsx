/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { demoStore } from '#/demo/demoStore';
import { getCurrentScene, pop } from '#/navigation/navigationService';
import { getRewardsOffersSuccess, rewardsSpendOffersSelector } from '#/redux/rewards/slice';
import { resetStore } from '#/redux/rootReducer';
import { isSaving } from '#/redux/saving';
import { store } from '#/redux/store';
import { patchUserPaymentDetailRequest } from '#/redux/userPaymentDetail/slice';
import { modalsSeenOnceSelector } from '#/redux/userProfile/slice';
import { apiService } from '#/utils/rest/apiService';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { reopenApp } from '../../../jest/appState';
import { MINUTE, passTime } from '../../../jest/clock';
import { press, pressText, type } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, holdAnswer, signIn } from '../../../jest/session';
import { untilOpened, untilRead } from '../../../jest/ways';

const setReachable = (isInternetReachable: boolean) =>
  act(async () =>
    netInfoStore.getState().setNetworkStatus({ isInternetReachable, networkType: 'wifi' }),
  );
/** Unlike the helper for the store alone, it lets the screen follow. */
const until = (condition: () => boolean) => waitFor(() => expect(condition()).toBe(true));
const SEEN = { mobile_app_settings: { modalsSeenOnce: ['REWARDS_INFO_POPUP'] } };

const untilLoaded = () =>
  until(() => {
    const { privacyConsent, rewards } = store.getState();
    const { balance, offers } = rewards;
    return !balance.fetching && !offers.fetching && Boolean(privacyConsent.knownData.name);
  });

async function openTab(settings: object = SEEN, name: 'anna' | 'jon' = 'anna') {
  await control(`user/${name}`, settings);
  await openSession(name);
  await setReachable(true);
  await renderScreen('TabStack', { screen: 'Rewards' });
  await untilLoaded();
}

const OFFER = 'Grid Helper bonus';
const COFFEE = 'Coffee and cake for two';
const openOffer = async (name: string | RegExp) => press((await screen.findAllByText(name))[0]);

async function claimCoffeeElsewhere() {
  const offers = rewardsSpendOffersSelector(store.getState());
  const { id = 0 } = offers.find(({ name }) => name === COFFEE) ?? {};
  await act(() => apiService.postRedeemReward(id));
}

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
});

afterEach(() => demoStore.getState().setIsDemoMode(false));

test('each user is told once how points are earned', async () => {
  await openTab({ mobile_app_settings: { modalsSeenOnce: ['OTHER'] } });
  await untilRead(
    'Get bonus pointsInvite a friend, get rewarded ✉️ 🎉Take a look',
    'Get rewards for smart chargingEarn 1 point for every smart charge over 7 kWh. ',
    'Track smart charges on your dashboard.Got it',
  );
  await press('button-rewards-modalOverlay');
  expect(screen.queryByTestId('button-rewards-modalOverlay')).toBeNull();
  await until(() => modalsSeenOnceSelector(store.getState()).length === 2);
  await press('button-rewards-balance');
  expect(await screen.findByText(/^Earn 1 point for every smart charge/)).toBeOnTheScreen();
  await pressText('Got it');
  await untilRead(
    'RewardsCurrent balance42 pointsSpend your pointsSee allCoffee and cake for two20',
  );
  for (const [name, target, texts] of [
    [
      'See all: Spend your points',
      'InternalRewardsList',
      'Spend your pointsCoffee and cake for two20Grid Helper bonus25Lone Star wind reward30',
    ],
    [
      'See all: Partner offers',
      'PartnerRewardsList',
      'Partner offersThree months of cheaper motorway charging10% off solar panels',
    ],
    ['Take a look', 'InviteFriend', 'YOUR INVITE CODEANNA-'],
  ]) {
    await press(await screen.findByRole('button', { name }));
    await untilScene(target);
    await untilRead(texts);
    await act(async () => pop());
  }
});

test('without a network the known points stay, and those of now come with it', async () => {
  await openTab();
  expect(await screen.findByText('42 points')).toBeOnTheScreen();
  await setReachable(false);
  expect(screen.getByText('42 points')).toBeOnTheScreen();
  await claimCoffeeElsewhere();
  passTime(5 * MINUTE);
  await setReachable(true);
  expect(await screen.findByText('22 points')).toBeOnTheScreen();

  await setReachable(false);
  await act(async () => store.dispatch(resetStore()));
  await untilRead(
    'Oh dear! There is no internet connectionPlease go online and try again.Try again',
  );
  await press('button-rewards-retry');
  expect(await screen.findByText('22 points')).toBeOnTheScreen();
});

test('a first load that fails says so and can be tried again', async () => {
  for (const path of ['/rewards/account', '/rewards/offers']) {
    await control('next', { path, status: 500 });
  }
  await openTab();
  const [retry] = await screen.findAllByTestId('button-load-retry');
  expect(screen.queryByText('No rewards available.')).toBeNull();
  await press(retry);
  expect(await screen.findByText('42 points')).toBeOnTheScreen();
  await untilLoaded();
});

test('a reload that fails can be reported to the support team', async () => {
  await openTab();
  expect(await screen.findByText('42 points')).toBeOnTheScreen();
  await control('next', { path: '/rewards/offers', status: 500 });
  await reopenApp(5 * MINUTE);
  await pressText(/Error ID: \w{9}/);
  expect(await screen.findByText(/^We will report the Error ID: \w{9} along/)).toBeOnTheScreen();
});

test('the demo has points of its own, also offline', async () => {
  store.dispatch(resetStore());
  demoStore.getState().setIsDemoMode(true);
  await setReachable(false);
  await renderScreen('TabStack', { screen: 'Rewards' });
  expect(await screen.findByText('3 points')).toBeOnTheScreen();
  await setReachable(true);
});

test('a page that a link opens ahead of the tab loads the offers, and says when it can’t', async () => {
  await openSession('anna');
  await control('next', { path: '/rewards/offers', status: 500 });
  await renderScreen('InternalRewardsList');
  await press('button-load-retry');
  expect(await screen.findByText(OFFER)).toBeOnTheScreen();
  await untilLoaded();
});

test('what an offer opens depends on which keys it has', async () => {
  await openTab();
  await screen.findByText('42 points');
  const offer = { cost: 1, starts: '2020-01-01T00:00:00Z', expires: null };
  const detail = { title: 'Cake', description: '', image: '' };
  await act(async () =>
    store.dispatch(
      getRewardsOffersSuccess({
        offers: {
          'internal-offers': [{ ...offer, id: 1, name: 'Details', detail, webview_url: null }],
          'internal-webview-offers': [{ ...offer, id: 2, name: 'Nothing', webview_url: '' }],
          'partner-offers': [
            { ...offer, id: 5, name: 'No page', webview_url: null },
            { ...offer, id: 3, name: 'Page', webview_url: 'https://partner.example' },
          ],
          // The app has no words for a consent of this type.
          'paypal-offers': [{ ...offer, id: 4, name: 'Consent', consent_type: 9 as 1 }],
        },
      }),
    ),
  );
  for (const name of ['Nothing', 'No page', 'Consent']) {
    await openOffer(name);
    expect(getCurrentScene()).toBe('TabStack');
  }
  await openOffer('Page');
  await untilScene('Webview');
  await act(async () => pop());
  await openOffer('Details');
  await untilScene('RewardDetail');
});

test('the consent is a gate: refused it opens nothing, allowed it opens that very offer', async () => {
  await openTab();
  await openOffer(OFFER);
  await untilRead(
    'We need your consentTo claim rewards, we need your permission to share data about charging ',
    'with the third-party Grid Operator in your areaEarn rewards when you chargeRewards are funded ',
    'by our energy partners in return for our users helping to balance demand on the grid.',
    'You’ll help balance the grid…If there is extra flexibility within your charging schedule, ',
    "we'll automatically select the best times for the grid....and save the planet!Improved grid ",
    'management supports the introduction of renewable energy to the grid, preventing the use of ',
    'fossil fuels.',
  );
  await untilRead(
    "We'll shareAddressNottingham 12 Willow Lane NG1 5FSBy tapping Allow, you confirm that the ",
    'information above is correct and agree to share it under the Orvane privacy policy, so that ',
    'grid services can be delivered.AllowDeny',
  );
  await pressText('Deny');
  await untilScene('TabStack');
  await untilRead('You must agree to data sharing before you can claim rewards.');

  await openOffer(OFFER);
  for (const [link, page] of [
    ['Help', /\/help\/your-data/],
    ['privacy policy', /\/legal\/privacy.*#section-6$/],
  ] as const) {
    await pressText(link);
    await untilOpened(page);
    await act(async () => pop());
  }
  expect(await screen.findByTestId('privacy-consent-address')).toHaveTextContent(/12 Willow Lane/);
  expect(screen.queryByText(/You must agree to data sharing/)).toBeNull();
  await press('privacy-consent-address');
  await untilRead(
    'Enter addressEnter the address where energy is delivered, such as your home address.',
    'AddressAddress line 2CityZIP codeSet address',
  );
  await type('input-address-Line1-input', '');
  await type('input-address-Postcode-input', 'ZZ9  ');
  await press('button-address-submit');
  expect(screen.getByTestId('input-address-Line1-errorText')).toHaveTextContent(/^You must/);
  expect(screen.getByTestId('input-address-Postcode-errorText')).toBeOnTheScreen();
  await type('input-address-Line1-input', '3 Mill Yard');
  await type('input-address-Postcode-input', 'ZZ99 9ZZ');
  await press('button-address-submit');
  await press('button-privacyConsent-allowButton');
  await pressText('The ZIP code supplied is invalid');
  expect(screen.queryByText('The ZIP code supplied is invalid')).toBeNull();
  await press('button-privacyConsent-allowButton');
  await untilRead('The ZIP code supplied is invalid');

  // The reason stands beside the address until that is another.
  await press('privacy-consent-address');
  expect(screen.getAllByText(/supplied is invalid/).length).toBeGreaterThan(0);
  await type('input-address-Postcode-input', '');
  expect(screen.queryByText(/supplied is invalid/)).toBeNull();
  await press('button-address-submit');
  expect(screen.getByText('You must enter a ZIP code')).toBeOnTheScreen();
  await type('input-address-Postcode-input', ' NG2 1AA ');
  expect(screen.queryByTestId('input-address-Postcode-errorText')).toBeNull();
  await press('button-address-submit');
  await press('button-privacyConsent-allowButton');
  expect(await screen.findByTestId('text-rewardDetail-title')).toHaveTextContent(OFFER);
});

test('a consent that is stored late moves nobody who has left', async () => {
  await openTab();
  await openOffer(OFFER);
  await control('next', { path: '/consents', delay_ms: 300 });
  await press('button-privacyConsent-allowButton');
  await press(screen.getByLabelText('Back'));
  expect(screen.queryByText(/^You must agree to data sharing/)).toBeNull();
  await until(() => !store.getState().privacyConsent.fetching);
  await untilLoaded();
  expect(getCurrentScene()).toBe('TabStack');
});

test('a refusal that comes late says nothing on the next consent', async () => {
  await openTab();
  await openOffer(OFFER);
  await control('next', { path: '/consents', status: 500 });
  const { release } = holdAnswer('/consents/', 'POST');
  await press('button-privacyConsent-allowButton');
  expect(screen.getByTestId('button-privacyConsent-denyButton')).toBeDisabled();
  await press(screen.getByLabelText('Back'));
  await openOffer('Lone Star wind reward');
  expect(await screen.findByTestId('privacy-consent-name')).toBeOnTheScreen();
  release();
  await until(() => Boolean(store.getState().privacyConsent.error));
  expect(screen.queryByTestId('privacy-consent-error')).toBeNull();
});

test('a Texan consent asks for the name and sends the one that was corrected', async () => {
  await openTab();
  await openOffer('Lone Star wind reward');
  await untilRead("We'll shareNameAnna AshbyAddress");
  await press('privacy-consent-name');
  await type('edit-name-input', 'Annabel Ashby');
  await press('button-save-name');
  expect(await screen.findByText('Annabel Ashby')).toBeOnTheScreen();
  await press('privacy-consent-address');
  await untilRead('AddressAddress line 2CityStateZIP CodeSet address');
  await act(async () => pop());
  await press('button-privacyConsent-allowButton');
  await untilScene('RewardDetail');
  await until(() => store.getState().privacyConsent.knownData.name?.name === 'Annabel Ashby');
});

test('a claim that fails says so and can be repeated; one that succeeds takes the offer away', async () => {
  await openTab();
  await openOffer(COFFEE);
  expect(await screen.findByTestId('scrollView-rewardDetail')).toHaveTextContent(
    /^Coffee and cake for twoTake a break.+claim it once\.DetailsCost to redeem20 pointsOffer valid until\w+ \d+, \d+$/,
  );
  await control('next', { path: '/rewards/account/redeem', status: 400 });
  await press('button-rewardDetail');
  await untilRead(
    'Unfortunately something went wrong. Please try again or contact support@orvane.example ',
    'if this persists.',
  );
  await press('button-rewardDetail');
  await untilRead(
    'Request received!Our support team will process your rewards request within 7 days. ',
    'If you don’t hear back from us, please email support@orvane.exampleGot it',
  );
  const button = screen.getByTestId('button-rewardDetail', { includeHiddenElements: true });
  expect(button).toHaveTextContent('Reward claimed');
  await press('button-rewardDetail-modalOverlay');
  await untilScene('TabStack');
  expect(await screen.findByText('22 points')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText(COFFEE)).toBeNull());
});

test('a reward can be claimed for as long as there are points', async () => {
  await signIn('jon');
  // Without a car there is nothing to spend.
  await apiService.createVehicleFromTrim({ description: 'Zoe', trimId: 60 });
  await openTab(SEEN, 'jon');
  for (const points of [190, 70]) {
    await openOffer(/second charger/);
    await untilScene('RewardDetail');
    expect(screen.queryByText('Request received!')).toBeNull();
    await press('button-rewardDetail');
    await press('button-rewardDetail-modalOverlay');
    await untilScene('TabStack');
    expect(await screen.findByText(`${points} points`)).toBeOnTheScreen();
  }
  await openOffer(/second charger/);
  expect(await screen.findByText('Earn 50 more points to claim')).toBeOnTheScreen();
});

test('the page of a reward that somebody else has just claimed closes', async () => {
  await openTab();
  await openOffer(COFFEE);
  await claimCoffeeElsewhere();
  await press('button-rewardDetail');
  await untilScene('TabStack');
  expect(await screen.findByText('Offer ended')).toBeOnTheScreen();
  expect(await screen.findByText('22 points')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText(COFFEE)).toBeNull());
});

test('whoever comes back to the page of a reward after a while learns that it is gone', async () => {
  await openTab();
  await openOffer(COFFEE);
  await claimCoffeeElsewhere();
  await reopenApp(5 * MINUTE);
  await untilScene('TabStack');
  expect(await screen.findByText('Offer ended')).toBeOnTheScreen();
});

test('while a claim runs there is no other, nor the same again for who comes back to its offer', async () => {
  await openTab();
  await openOffer(COFFEE);
  const { release } = holdAnswer('/rewards/account/redeem/', 'POST');
  await press('button-rewardDetail');
  await act(async () => pop());
  await openOffer('£5 to your PayPal account');
  expect(await screen.findByTestId('button-rewardDetail')).toBeDisabled();
  await act(async () => pop());
  await openOffer(COFFEE);
  expect(await screen.findByTestId('reward-detail-loading-overlay')).toBeOnTheScreen();
  release();
  expect(await screen.findByText('Request received!')).toBeOnTheScreen();
});

test('money goes to the address that the user has seen', async () => {
  await openTab();
  await control('next', { path: '/users/payment-detail', status: 500 });
  await openOffer('£5 to your PayPal account');
  await press('button-rewardDetail');
  await untilRead(
    'Redeem your rewards via PayPal',
    'We will use your PayPal account details to process your rewards.',
    "We'll need",
    'Your PayPal email address',
    'PayPal',
    'Add email address',
    'Confirm',
  );
  expect(screen.getByTestId('button-rewardPayPalDetail')).toBeDisabled();
  await press('button-rewardPayPalDetail-editEmail');
  await untilRead('Your PayPal email addressYour PayPal email addressSave');
  await fireEvent.changeText(screen.getByPlaceholderText('name@paypal.example'), 'anna@@example');
  await waitFor(() => expect(screen.getByTestId('button')).toBeDisabled());
  await type('paypal-email-input', 'anna@pay.example');
  await waitFor(() => expect(screen.getByTestId('button')).toBeEnabled());
  await control('next', { path: '/users/payment-detail', status: 500 });
  await press('button');
  await until(() => !isSaving(patchUserPaymentDetailRequest)(store.getState()));
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  expect(screen.queryByText('anna@pay.example')).toBeNull();
  // What was typed is still there.
  await press('button');
  expect(await screen.findByText('anna@pay.example')).toBeOnTheScreen();
  await press('button-rewardPayPalDetail');
  expect(
    await screen.findByText(/will process your rewards request within 7 days/),
  ).toBeOnTheScreen();
  expect(store.getState().rewards.balance.points).toBe(7);
});
