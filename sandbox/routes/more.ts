/*
 * Answers the lists of links around the More tab, its apps with their icons, and whether a
 * customer has a linked account. The lists share one shape: a page report spread in first, then
 * links chosen by key in the language of the call. The settings list and the status route are not
 * wrapped in forGuests, and the status reads customer.accounts directly.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { MoreListPage, MoreTabData } from "@quarvel/features/more";
import { APP_ICONS_PATH, appIcon, moreApps } from "../data/more/apps";
import { moreLinks } from "../data/more/links";
import { pageReport } from "../data/services/reports";
import { defineRoutes, fail, forGuests, text } from "../frame/routes";

const { GENERAL, TELLIRA } = API_ROUTES;

const PERMISSIONS_NOTE = {
  en: "The app asks before it uses your location or camera. You can change your answer at any time.",
  es: "La app pregunta antes de usar tu ubicación o tu cámara. Puedes cambiar tu respuesta cuando quieras.",
};

export default defineRoutes({
  [`GET ${GENERAL.moreTabSettings}`]: ({ language }): MoreListPage => ({
    ...pageReport("More settings", "more-tab/settings"),
    moreTabItems: moreLinks(language, "notifications", "emails", "permissions", "policies"),
  }),
  [`GET ${GENERAL.policiesAndPermissions}`]: forGuests(
    ({ language }): MoreListPage => ({
      ...pageReport("Policies and permissions", "more-tab/policies"),
      moreTabItems: moreLinks(language, "privacy", "privacyChoices", "terms", "license", "permissions"),
      note: PERMISSIONS_NOTE[language],
    }),
  ),
  [`GET ${GENERAL.guestOptions}`]: forGuests(
    ({ language }): MoreListPage => ({
      ...pageReport("Guest options", "more-tab/guestoptions"),
      moreTabItems: moreLinks(language, "stores", "apps", "feedback", "permissions", "policies"),
    }),
  ),
  [`GET ${GENERAL.moreTab}`]: forGuests((call): MoreTabData => ({ apps: moreApps(call) })),
  [`GET ${APP_ICONS_PATH}/:file`]: forGuests(({ params }) => {
    // A file for which appIcon gives nothing becomes a 404 rather than an empty picture.
    const icon = appIcon(params.file);
    return icon ? text(icon, "image/svg+xml") : fail(404);
  }),
  // One linked account among several is enough for true, and a customer without accounts gets
  // false.
  [`GET ${TELLIRA.telliraStatus}`]: ({ customer }) => ({
    isTelliraAccount: customer.accounts.some(({ combinedBill }) => combinedBill === "linked"),
  }),
});
