/*
 * This route takes in a new user and signs them in at once. The checks run from e-mail to password
 * to invite code, and the first that fails decides the answer; nothing is stored until all have
 * passed.
 */
import { type App, bodyOf } from '../http.ts';
import { newUser } from '../world/seeds/make.ts';
import type { User } from '../world/world.ts';

type SignUp = {
  email: string;
  name: string;
  password?: string;
  gdpr_consent: boolean;
  terms_consent: boolean;
  referred_by_code?: string;
};

const COMMON = ['password', 'password1', 'qwertyui', 'iloveyou'];

/**
 * Only the codes listed here are refused; others, or none, let the sign-up go on.
 */
const INVITE_CODES: Record<string, string> = {
  USED: 'Promo code already used',
  NOPE: 'Promo code does not exist',
};

/** What is wrong with a password stands in a list. */
function judgePassword({ password, email }: SignUp) {
  // Comparing in lower case means that 'PassWord' is found in the list too. A missing password is
  // no fault, since an account can do without one.
  const word = password?.toLowerCase();
  if (!word) return undefined;
  if (COMMON.includes(word)) return ['This password is too common.'];
  if (/^\d+$/.test(word)) return ['This password is entirely numeric.'];
  // The whole password must occur within the e-mail, so 'anna' is refused where the e-mail
  // contains 'anna'.
  if (email.includes(word)) return ['The password is too similar to the username.'];
  return undefined;
}

/**
 * The first word is the first name and the rest the last name: 'Ada King Noel' gives 'Ada' and
 * 'King Noel'. A single word leaves the last name empty.
 */
const splitName = (name: string): [string, string] => {
  const [first, ...others] = name.trim().split(/\s+/);
  return [first, others.join(' ')];
};

function makeNewcomer(signUp: SignUp, number: number, now: number): User {
  // Without a password a random one fills the field, and passwordless_account records that the
  // user didn't choose it.
  const { email, name, password = crypto.randomUUID() } = signUp;
  return newUser({ email, password, names: splitName(name), number }, now, {
    profile: {
      name,
      legal_country: null,
      timezone: null,
      timezone_name: null,
      date_joined: new Date(now).toISOString(),
      passwordless_account: !signUp.password,
      gdpr_consent: signUp.gdpr_consent,
      terms_consent: signUp.terms_consent,
    },
  });
}

export function signUpArea(app: App) {
  app.post('/users', async (c) => {
    const { users, tokens, clock } = c.get('world');
    const signUp = await bodyOf<SignUp>(c);
    if (users.some(({ account }) => account.email === signUp.email)) {
      return c.json({ reason: 'User already exists' }, 409);
    }
    const reason = judgePassword(signUp) ?? INVITE_CODES[signUp.referred_by_code ?? ''];
    if (reason) return c.json({ reason }, 400);
    // The number is the count of users before this one is added, so the push must not come first.
    users.push(makeNewcomer(signUp, users.length, clock.now()));
    return c.json(tokens.signIn(signUp.email), 201);
  });
}
