import { removeAccents } from '#/utils/removeAccents';

/** The text by which an entry is found. */
function getSearchText(item: unknown, itemTitleKey?: string): string {
  const fields = item as Record<string, unknown>;
  const title = itemTitleKey === undefined ? undefined : fields[itemTitleKey];
  return typeof title === 'string' ? title : String(fields.value ?? '');
}

/** "id3" and "ID 3" are meant to find "ID.3". An iPhone's apostrophe is seldom that of a name. */
const simplify = (text: string) => removeAccents(text).replace(/[\s.&'’-]/g, '');

/** An entry without a text is none that anybody could choose. */
export function findItems<Item>(items: readonly Item[], term: string, itemTitleKey?: string) {
  const wanted = simplify(term);
  return items.filter((item) => {
    const text = simplify(getSearchText(item, itemTitleKey));
    return text !== '' && text.includes(wanted);
  });
}

export type Section<Item> = { title: string; data: readonly Item[] };

/** Keeps the sections that hold a match. */
export function findSections<Item>(
  sections: readonly Section<Item>[],
  term: string,
  itemTitleKey?: string,
) {
  return sections
    .map((section) => ({ ...section, data: findItems(section.data, term, itemTitleKey) }))
    .filter(({ data }) => data.length > 0);
}
