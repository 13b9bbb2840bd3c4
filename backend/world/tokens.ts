import { type Clock, HOUR } from '../clock.ts';

type Session = {
  email: string;
  /** Access tokens and the moments at which they expire; the newest is the last. */
  access: Map<string, number>;
  refresh: string;
  /** Still good until the new pair is first used: its answer may be lost on the way. */
  previousRefresh?: string;
};

export type Pair = { access_token: string; refresh_token: string };

export function createTokens(clock: Clock) {
  let sessions: Session[] = [];

  const renew = (session: Session): Pair => {
    const access_token = crypto.randomUUID();
    session.access.set(access_token, clock.now() + HOUR);
    session.refresh = crypto.randomUUID();
    return { access_token, refresh_token: session.refresh };
  };

  return {
    signIn(email: string) {
      const session: Session = { email, access: new Map(), refresh: '' };
      sessions.push(session);
      return renew(session);
    },

    refresh(token: string): Pair | undefined {
      const session = sessions.find((one) => [one.refresh, one.previousRefresh].includes(token));
      if (!session) return undefined;
      session.previousRefresh = token;
      return renew(session);
    },

    /** The e-mail of the session that this access token opens. */
    check(token: string): string | undefined {
      const session = sessions.find(({ access }) => access.has(token));
      if (!session || (session.access.get(token) ?? 0) <= clock.now()) return undefined;
      if (token === [...session.access.keys()].at(-1)) session.previousRefresh = undefined;
      return session.email;
    },

    expireAll({ refresh }: { refresh?: boolean }) {
      for (const session of sessions) session.access.clear();
      if (refresh) sessions = [];
    },
  };
}
