/** A copy of a demo record in another currency: ours are written in pounds. */
export const updateCurrency = <Fixture>(fixture: Fixture, code: string): Fixture =>
  JSON.parse(JSON.stringify(fixture).replaceAll('GBP', code));
