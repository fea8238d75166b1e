/*
 * Serves guests the onboarding content, its pictures, and an empty object for the doors pages.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { onboardingContent } from "../data/setup/onboarding";
import { onboardingPicture } from "../data/setup/pictures";
import { defineGuestRoutes, fail, text } from "../frame/routes";

export default defineGuestRoutes({
  // A missing `native-locale`, or one that does not start with "es", gives English.
  [`GET ${API_ROUTES.ONBOARDING_FLOW.url}`]: ({ headers }) =>
    onboardingContent(headers["native-locale"]?.startsWith("es") ? "es" : "en"),
  [`GET ${API_ROUTES.DOORS_PAGES.url}`]: () => ({}),

  "GET /content/onboarding/:file": ({ params }) => {
    // Pictures are keyed without the ending, so `a.svg` looks up `a`.
    const picture = onboardingPicture(params.file?.replace(/\.svg$/, "") ?? "");
    return picture ? text(picture, "image/svg+xml") : fail(404);
  },
});
