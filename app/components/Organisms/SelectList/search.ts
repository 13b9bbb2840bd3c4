/** The text by which an entry is found. */
function getSearchText(item: unknown, itemTitleKey?: string): string {
  const fields = item as Record<string, unknown>;
  const title = itemTitleKey === undefined ? undefined : fields[itemTitleKey];
  return typeof title === 'string' ? title : String(fields.value ?? '');
}

export function findItems<Item>(items: readonly Item[], term: string, itemTitleKey?: string) {
  if (!term) return [...items];
  const wanted = term.toLowerCase();
  return items.filter((item) => getSearchText(item, itemTitleKey).toLowerCase().includes(wanted));
}

export type Section<Item> = { title: string; data: readonly Item[] };

/** Keeps the sections that hold a match; without a term all of them. */
export function findSections<Item>(
  sections: readonly Section<Item>[],
  term: string,
  itemTitleKey?: string,
) {
  if (!term) return [...sections];
  return sections
    .map((section) => ({ ...section, data: findItems(section.data, term, itemTitleKey) }))
    .filter(({ data }) => data.length > 0);
}
