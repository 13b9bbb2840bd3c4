import type { Texts } from './locales/en/table';

/** What a text may name without its screen's doing. */
export type EditionPlaceholder = 'appName' | 'supportEmail';

/** "rewardsScreen.balancePoints" stands for its two forms, "….one" and "….other". */
type PluralKey = keyof Texts extends infer Key
  ? Key extends `${infer Stem}.one`
    ? Stem
    : never
  : never;

type PlaceholdersIn<Text> = Text extends `${string}%{${infer Name}}${infer Rest}`
  ? Name | PlaceholdersIn<Rest>
  : never;

type Placeholders = {
  [Key in keyof Texts]: Exclude<PlaceholdersIn<Texts[Key]>, EditionPlaceholder>;
} & { [Key in PluralKey]: 'count' } & { [Key in `country.${string}`]: never };

type Key = keyof Placeholders;

/**
 * The key of a text that can be shown as it stands. `TranslationKey<'price'>` may also be that of
 * one which names a %{price}, and `TranslationKey<string>` any.
 */
export type TranslationKey<Placeholder extends string = never> = {
  [Each in Key]: [Placeholders[Each]] extends [Placeholder] ? Each : never;
}[Key];

/** How the keys below a prefix go on, for a key that is put together at run time. */
export type KeyBelow<Prefix extends string, Placeholder extends string = never> =
  TranslationKey<Placeholder> extends infer Each
    ? Each extends `${Prefix}.${infer End}`
      ? End
      : never
    : never;

type Value = string | number;
type EditionValues = { [Name in EditionPlaceholder]?: Value };

/**
 * What `translate` must be given with a key: a value for each of the text's placeholders. A
 * misspelt key counts as any key; asking for nothing then leaves the error to the key.
 */
export type ValuesFor<Each extends Key> = Key extends Each
  ? [values?: object]
  : [Placeholders[Each]] extends [never]
    ? [values?: EditionValues]
    : [values: { [Name in Placeholders[Each]]: Value } & EditionValues];
