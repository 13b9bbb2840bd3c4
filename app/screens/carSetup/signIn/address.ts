function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    // Makers' pages may have broken escapes in their addresses.
    return text;
  }
}

/** What follows the first question mark, up to a fragment. */
const queryOf = (address: string) => address.split('#')[0].split('?').slice(1).join('?');

/** A parameter's value, empty when it has none. A plus stays one: the codes of makers hold some. */
export function readParameter(address: string, name: string): string | undefined {
  for (const part of queryOf(address).split('&')) {
    const [key, ...value] = part.split('=');
    if (decode(key) === name) return decode(value.join('='));
  }
  return undefined;
}

/** The address that another one carries in its query, such as the one to return to. */
export function findCarriedAddress(address: string): string {
  const query = decode(queryOf(address));
  const start = query.split('?')[0].split(/[&=]/).at(-1) ?? '';
  return query.slice(query.indexOf(start));
}
