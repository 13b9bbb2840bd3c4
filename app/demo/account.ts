import { translate } from '#/i18n/translator';

/** The demo's account: it has no charger and no legal pages. */
export const getDemoAccountData = () => ({
  carId: 0,
  cars: [{}],
  status: { description: translate('demoMode.carName'), id: 0, is_monitorable: true },
});
