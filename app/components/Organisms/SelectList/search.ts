/** The text by which an entry is found. */
function getSearchText(item: unknown, itemTitleKey?: string): string {
  const fields = item as Record<string, unknown>;
  const title = itemTitleKey === undefined ? undefined : fields[itemTitleKey];
  return typeof title === 'string' ? title : String(fields.value ?? '');
}

/** An entry without a text is none that anybody could choose. */
export function findItems<Item>(items: readonly Item[], term: string, itemTitleKey?: string) {
  const wanted = term.toLowerCase();
  return items.filter((item) => {
    const text = getSearchText(item, itemTitleKey).toLowerCase();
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
