/**
 * Names the ways of signing in that loginMethod can carry.
 */
export type SignInMethod = 'emailpass' | 'sunpower' | 'account_creation';
