/** The demo's answer to a request for the offers. */
export const demoRewardsOffers = {
  balance: 3,
  'partner-offers': [],
  'internal-offers': [],
  'internal-webview-offers': [],
  'paypal-offers': [],
};

export const rewardsBalance = demoRewardsOffers.balance;
