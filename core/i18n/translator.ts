import { getAtPath, smartMerge } from "@quarvel/core/utils/pure";
import { getCurrentLanguage, Language } from "./language";

/** Texts in groups, as deep as a room likes. */
export interface Texts {
  [key: string]: string | readonly string[] | Texts;
}

export type TranslateOptions = { locale?: string } & Record<string, string | number | undefined>;

export interface Translate {
  /** The text at a dotted key ("wifi.title"), its placeholders (`{name}`) filled by the options. */
  (key: string, options?: TranslateOptions): string;
  /** A key that ends at a group gives the whole group. */
  <Group extends object>(key: string, options?: TranslateOptions): Group;
}

/** The dotted keys of a room's texts. */
export type TextKey<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string | readonly string[]
    ? Key
    : `${Key}.${TextKey<Group[Key]>}`;
}[keyof Group & string];

function fill(text: unknown, values: TranslateOptions): unknown {
  if (typeof text !== "string") return text;
  // `{{name}}` is the same: labels that come with the content are written so.
  return text.replace(/\{\{(\w+)\}\}|\{(\w+)\}/g, (placeholder, twice, once) =>
    String(values[twice ?? once] ?? placeholder),
  );
}

/** A lookup over bundles of its own. Its language is settled at the first text and stays until the next start. */
export function createTranslator(first: { en: Texts; es: Texts } = { en: {}, es: {} }) {
  const bundles: Record<Language, Texts> = { ...first };
  let chosen: string | undefined;

  const lookUp = (key: string, { locale, ...values }: TranslateOptions = {}) => {
    const language = (locale ?? translator.locale).toLowerCase().startsWith("es")
      ? Language.SPANISH
      : Language.ENGLISH;
    const text = getAtPath(bundles[language], key) ?? getAtPath(bundles.en, key);
    return text === undefined ? key : fill(text, values);
  };

  const translator = {
    get locale(): string {
      chosen ??= getCurrentLanguage();
      return chosen;
    },
    set locale(locale: string) {
      chosen = locale;
    },
    translate: lookUp as Translate,
    t: lookUp as Translate,
    add(texts: { en: Texts; es: Texts }) {
      bundles.en = smartMerge(bundles.en, texts.en);
      bundles.es = smartMerge(bundles.es, texts.es);
    },
  };
  return translator;
}
