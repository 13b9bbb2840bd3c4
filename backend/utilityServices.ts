/** Where this backend has the services that only the American utility's editions ask. */
export const UTILITY_SERVICES = {
  BILLING_ACCOUNTS_URL: '/hallix/billing-accounts/',
  SERVICE_ADDRESS_URL: '/hallix/service-address/',
  SUBSCRIPTION_HISTORY_URL: '/hallix/subscription/history/',
  SUBSCRIPTION_TIERS_URL: '/hallix/subscription/tiers/',
  SUBSCRIPTION_USAGE_URL: '/hallix/subscription/usage/',
};

/** The build settings that name them, for those editions. */
export const getServiceSettings = (edition = ''): Record<string, string> =>
  edition.startsWith('hallix')
    ? Object.fromEntries(
        Object.entries(UTILITY_SERVICES).map(([name, path]) => [`EXPO_PUBLIC_${name}`, path]),
      )
    : {};
