/*
 * Lists the companion apps for the More tab and draws their icons. moreApps writes an image
 * address from an app's id, and appIcon finds the app again by the file name at the end of that
 * address, so both must build the name in the same way.
 */
import type { MoreTabData } from "@quarvel/features/more";
import type { GuestCall } from "../../frame/routes";

export const APP_ICONS_PATH = "/content/apps";

const APPS = [
  {
    id: "domivo",
    title: "Domivo",
    description: { en: "Manage your home Wi-Fi and its devices.", es: "Administra tu Wi-Fi y sus equipos." },
    color: "#0079B1",
    glyph: "M13 24l11-10 11 10v10H13Zm8 10v-7h6v7",
  },
  {
    id: "ringmoat",
    title: "Ringmoat",
    description: { en: "Block spam and fraud calls.", es: "Bloquea llamadas de spam y fraude." },
    color: "#0B4A6B",
    glyph: "M14 15h20v8c0 7-5 11-10 13-5-2-10-6-10-13Zm6 9 3 3 6-6",
  },
  {
    id: "tessaly",
    title: "Tessaly",
    description: {
      en: "See your cameras, locks and sensors.",
      es: "Mira tus cámaras, cerraduras y sensores.",
    },
    color: "#0B7A55",
    glyph: "M12 17h17v14H12Zm17 5 7-4v12l-7-4",
  },
];

const WORDS = {
  en: { description: "Get more from your Quarvel services with these apps.", action: "Open" },
  es: { description: "Aprovecha más tus servicios de Quarvel con estas apps.", action: "Abrir" },
};

export const moreApps = ({ language, site }: GuestCall): MoreTabData["apps"] => ({
  ...WORDS[language],
  list: APPS.map(({ id, title, description }) => ({
    title,
    description: description[language],
    image: `${site}${APP_ICONS_PATH}/${id}.svg`,
    appUrl: `${id}://`,
    storeUrls: { ios: `${site}/support/apps/ios/${id}`, android: `${site}/support/apps/android/${id}` },
  })),
});

export function appIcon(file: string | undefined): string | undefined {
  // Compares the whole name: "domivo.svg" finds its app, while "domivo" or undefined finds none
  // and gives undefined.
  const app = APPS.find(({ id }) => `${id}.svg` === file);
  return (
    app &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48" viewBox="0 0 48 48"><rect width="48" height="48" rx="12" fill="${app.color}"/><path d="${app.glyph}" fill="none" stroke="#FFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>`
  );
}
