/*
 * Loads the sets of support labels once, with the module, and answers with each set's texts in the
 * call's language under its name.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { loadFolder } from "../frame/folders";
import type { Language } from "../frame/language";
import { defineRoutes } from "../frame/routes";

const sets = await loadFolder<Record<Language, object>>("data/support-labels");

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${API_ROUTES.SUPPORT.labels}`]: ({ language }) =>
    Object.fromEntries([...sets].map(([name, set]) => [name, set[language]])),
});
