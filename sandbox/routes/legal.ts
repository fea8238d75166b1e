import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { licenseHtml } from "@quarvel/core/license";
import { longLegal } from "../data/legal/texts";
import { languageOf } from "../frame/language";
import { defineGuestRoutes, fail } from "../frame/routes";

export default defineGuestRoutes({
  [`GET ${API_ROUTES.GENERAL.licenseAgreement}`]: (call) => licenseHtml(languageOf(call)),
  [`GET ${API_EXPERIENCE}${API_ROUTES.DEVICE_UPGRADE.generalLegal}`]: (call) => {
    const { legalPath } = call.query;
    return legalPath ? longLegal(languageOf(call), legalPath) : fail(404);
  },
});
