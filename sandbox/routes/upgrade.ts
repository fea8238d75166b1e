import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { bookUpgrade } from "../data/upgrade/bookUpgrade";
import { deviceSelection } from "../data/upgrade/deviceSelection";
import { defineRoutes } from "../frame/routes";

const { baseUrl, deviceSelection: selectionPath, order } = API_ROUTES.DEVICE_UPGRADE;

export default defineRoutes({
  [`GET ${baseUrl}/${selectionPath}`]: deviceSelection,
  [`POST ${API_EXPERIENCE}${order}`]: bookUpgrade,
});
