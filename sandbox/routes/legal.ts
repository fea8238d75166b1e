import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { licenseHtml } from "@quarvel/core/license";
import { longLegal } from "../data/legal/texts";
import { legalDocument } from "../data/shop/legal";
import { languageOf } from "../frame/language";
import { defineGuestRoutes, fail } from "../frame/routes";

export default defineGuestRoutes({
  [`GET ${API_ROUTES.GENERAL.licenseAgreement}`]: (call) => licenseHtml(languageOf(call)),
  [`GET ${API_EXPERIENCE}${API_ROUTES.DEVICE_UPGRADE.generalLegal}`]: (call) => {
    const { legalPath, skuId, relativeUrl } = call.query;
    if (relativeUrl) return legalDocument(call, relativeUrl.replace(/^.*\/|\.json$/g, "")) ?? fail(404);
    // The terms of a phone's price.
    if (skuId) return { content: { longLegal: longLegal(languageOf(call), skuId) } };
    return legalPath ? longLegal(languageOf(call), legalPath) : fail(404);
  },
});
