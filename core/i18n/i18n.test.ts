/*
 * Checks how the device's language is chosen and how texts are looked up, with the platform's
 * locale module replaced by a mutable `device` object. The mock reads that object at call time, so
 * a test changes the language by assigning to it.
 */
import { beforeEach, expect, it, vi } from "vitest";

/**
 * `vi.mock` is moved above the imports, so the object its factory refers to has to be hoisted as
 * well.
 */
const device = vi.hoisted(() => ({ android: undefined as string | undefined, languages: ["en"] }));
vi.mock("@quarvel/platform/locale", () => ({
  androidLocaleId: () => device.android,
  locales: () => device.languages.map((languageCode) => ({ languageCode, languageTag: languageCode })),
}));

const { createTranslator, getCurrentLocale, i18n, registerTexts, translate } = await import(".");

beforeEach(() => {
  Object.assign(device, { android: undefined, languages: ["en"] });
  // Setting the locale also keeps the shared `i18n` from settling on whatever language a test
  // gives the device.
  i18n.locale = "en";
});

// Only the first language counts: "pt" before "es" gives English. An Android id goes first, so
// "es_US" is cut to "es" and beats the list's "en".
it.each([
  { device: "in Portuguese", android: undefined, languages: ["pt", "es"], locale: "en-US" },
  { device: "in Spanish, written in capitals", android: undefined, languages: ["ES"], locale: "es-US" },
  { device: "on Android with the app set to Spanish", android: "es_US", languages: ["en"], locale: "es-US" },
  { device: "on Android without a locale id", android: undefined, languages: ["es"], locale: "es-US" },
  { device: "without any language", android: undefined, languages: [], locale: "en-US" },
])("a device $device gets $locale", ({ android, languages, locale }) => {
  Object.assign(device, { android, languages });
  expect(getCurrentLocale()).toBe(locale);
});

it("keeps the language of the first text until the next start", () => {
  const titles = createTranslator({ en: { tabs: { Home: "Home" } }, es: { tabs: { Home: "Inicio" } } });
  device.languages = ["es"];
  expect(titles.translate("tabs.Home")).toBe("Inicio");
  device.languages = ["en"];
  expect(titles.translate("tabs.Home")).toBe("Inicio");
});

it("merges what rooms hand over, fills placeholders and falls back to English", () => {
  registerTexts({
    en: { wifi: { title: "{name} is on", hint: "Restart" } },
    es: { wifi: { title: "{name} está activo" } } as never,
  });
  registerTexts({ en: { wifi: { saved: "Saved" } }, es: { wifi: { saved: "Guardado" } } });

  // `$&` would insert the matched placeholder if it were a plain replacement string; the replacer
  // function keeps it literal.
  expect(translate("wifi.title", { name: "Casa $&" })).toBe("Casa $& is on");
  i18n.locale = "es";
  expect(translate("wifi.title", { name: "Casa" })).toBe("Casa está activo");
  expect(translate("wifi.hint")).toBe("Restart");
  expect(translate<{ saved: string }>("wifi")).toMatchObject({ saved: "Guardado" });
  expect(translate("wifi.saved", { locale: "en-US" })).toBe("Saved");
});
