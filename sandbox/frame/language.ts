export type Language = "en" | "es";

/** The language that the app asks for. */
export const languageOf = ({ headers }: { headers: Record<string, string | undefined> }): Language =>
  headers["native-locale"]?.startsWith("es") ? "es" : "en";

/** A text in both languages. */
export type Localized = Record<Language, string>;

/** `const say = speaking(call)`, then `say("Hello", "Hola")`. */
export const speaking =
  ({ language }: { language: Language }) =>
  (en: string, es: string) =>
    language === "es" ? es : en;
