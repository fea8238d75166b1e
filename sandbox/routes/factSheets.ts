import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { FACT_SHEETS_PATH, factSheetPage, factSheetUrls } from "../data/shop/factSheets";
import { defineGuestRoutes, fail, html } from "../frame/routes";

const { PPU_MODAL } = QUERY_API_ROUTES;

export default defineGuestRoutes({
  [`POST ${PPU_MODAL.baseUrl}/${PPU_MODAL.getNutritionLabel}`]: factSheetUrls,

  [`GET ${FACT_SHEETS_PATH}/:plan`]: ({ params, query }) => {
    const page = factSheetPage(params.plan ?? "", query.language === "es" ? "es" : "en");
    return page ? html(page) : fail(404);
  },
});
