import { expect, it } from "vitest";
import type { Localized } from "../../frame/language";
import { SUBJECTS } from "../conversations/subjects";
import { pageAbout, searchSite } from "./searchSite";

it.each([
  ["wifi password", "contraseña wifi", "/acctmgmt/internet"],
  ["forgot my wifi password", "olvidé la contraseña del wifi", "/acctmgmt/internet"],
  ["change my wifi password", "cambiar la contraseña del wifi", "/acctmgmt/internet"],
  ["turn off autopay", "desactivar AutoPay", "/acctmgmt/billandpay/autopay"],
  ["upgrade", "renovar mi teléfono", "/buy/upgrade"],
  ["trade in", "canjear teléfono", "/buy/upgrade"],
  ["slow internet", "mi internet está lento", "/acctmgmt/internet"],
  ["restart", "reiniciar", "/acctmgmt/internet"],
  ["add a line", "agregar una línea", "/buy/add-a-line"],
  ["activate", "activar mi línea", "/acctmgmt/wireless/activate"],
  ["suspend a line", "suspender una línea", "/acctmgmt/wireless/suspend"],
  ["cancel my line", "cancelar mi línea", "/support/cancel-service"],
  ["cancel my internet", "cancelar internet", "/support/cancel-service"],
  ["cancel my phone line", "cerrar mi cuenta", "/support/cancel-service"],
  ["moving house", "mudanza", "/internet/moving"],
  ["I’m moving", "me voy a mudar", "/internet/moving"],
  ["SIM", "cambiar SIM", "/acctmgmt/wireless/sim"],
  ["voicemail password", "clave del buzón", "/acctmgmt/wireless/voicemail"],
  ["change my email", "cambiar mi correo", "/acctmgmt/profile"],
  ["change my password", "cambiar mi contraseña", "/acctmgmt/profile"],
  ["forgot password", "olvidé mi contraseña", "/acctmgmt/profile"],
  ["unlock my account", "desbloquear mi cuenta", "/acctmgmt/wireless/lock"],
  ["talk to a person", "hablar con un agente", "/support/contact-us"],
  ["customer service", "atención al cliente", "/support/contact-us"],
  ["internet not working", "no tengo internet", "/support/internet-outages"],
  ["my wifi doesn’t work", "no hay internet", "/support/internet-outages"],
  ["refund", "reembolso", "/support/contact-us"],
  ["complaint", "queja", "/support/contact-us"],
  ["repair", "reparación", "/support/contact-us"],
  ["guest wifi", "wifi para invitados", "/acctmgmt/internet"],
  ["pause internet", "pausar internet", "/acctmgmt/internet"],
  ["downtime", "descanso", "/acctmgmt/internet"],
  ["rename a device", "cambiar el nombre de un equipo", "/acctmgmt/internet"],
  ["block spam calls", "bloquear llamadas de spam", "/wireless/call-blocking/start"],
  ["coverage", "cobertura", "/support/coverage-map"],
  ["notifications", "notificaciones", "/acctmgmt/notifications"],
  ["my case", "mi caso", "/support/cases"],
  ["usage history", "historial de uso", "/acctmgmt/usage"],
  ["usage of last month", "uso del mes pasado", "/acctmgmt/usage"],
  ["change my wi fi password", "clave del wi fi", "/acctmgmt/internet"],
  // No page has all of these words.
  ["Where is my daughter’s phone?", "¿Dónde está el teléfono de mi hija?", "/acctmgmt/wireless/locations"],
  ["Who uses my Wi-Fi? Any parental controls?", "pausar la tableta de mi hijo", "/acctmgmt/internet"],
  ["stop sending me notifications", "no quiero más notificaciones", "/acctmgmt/notifications"],
  ["what’s new with my case", "¿cómo va mi caso?", "/support/cases"],
  ["why was I charged twice?", "me cobraron dos veces", "/acctmgmt/billandpay/bill"],
  ["the wifi went down again", "se cayó el internet", "/support/internet-outages"],
])("“%s” and “%s” find %s", (english, spanish, path) => {
  for (const [query, language] of [
    [english, "en"],
    [spanish, "es"],
  ] as const) {
    const { directLinks = [], categorySuggestions = [] } = searchSite(query, language);
    expect(
      [...directLinks, ...categorySuggestions].map(({ url }) => url),
      query,
    ).toContain(path);
  }
});

it("has nothing, rather than a wrong page, for “no signal on my phone”, and a page for each subject that names one", () => {
  expect(searchSite("no signal on my phone", "en")).toMatchObject({
    directLinks: [],
    categorySuggestions: [],
  });
  for (const { title, page } of Object.values<{ title: Localized; page?: string }>(SUBJECTS))
    if (page) expect(pageAbout(title.en), title.en).toMatchObject([{ path: page }]);
});

it("finds words by their beginning alone: “email” is no voicemail", () => {
  const { directLinks = [], categorySuggestions = [] } = searchSite("email", "en");
  expect([...directLinks, ...categorySuggestions].map(({ url }) => url)).toEqual(["/acctmgmt/profile"]);
});

it.each([
  ["change my password", "en", "/acctmgmt/profile"],
  ["olvidé mi contraseña", "es", "/acctmgmt/profile"],
  ["change my wifi password", "en", "/acctmgmt/internet"],
] as const)("answers “%s” first with the page of that password", (query, language, path) => {
  expect(searchSite(query, language).directLinks?.[0]?.url).toBe(path);
});

it("shows the pages that are called so before those that only have to do with it", () => {
  const first = (query: string) => searchSite(query, "en").directLinks?.[0]?.label;
  expect(["phone", "sim"].map(first)).toEqual(["Upgrade or trade in your phone", "Your SIM"]);
  expect(searchSite("phone", "en").directLinks?.map(({ label }) => label)).toContain("Shop phones");
});

it.each([
  ["phone plan", "en"],
  ["my account", "en"],
  ["mi cuenta", "es"],
  ["internet service", "en"],
  ["mi servicio", "es"],
] as const)("doesn’t offer who types “%s” to cancel it", (query, language) => {
  const { directLinks = [] } = searchSite(query, language);
  expect(directLinks.map(({ url }) => url)).not.toContain("/support/cancel-service");
});
