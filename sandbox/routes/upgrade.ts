import { API_EXPERIENCE, API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { allDevicesSpecs } from "../data/upgrade/allDevicesSpecs";
import { bookUpgrade } from "../data/upgrade/bookUpgrade";
import { deviceSelection } from "../data/upgrade/deviceSelection";
import { defineRoutes, forGuests } from "../frame/routes";

const { baseUrl, deviceSelection: selectionPath, order } = API_ROUTES.DEVICE_UPGRADE;

const { ALL_DEVICES } = QUERY_API_ROUTES;

export default defineRoutes({
  [`GET ${ALL_DEVICES.baseUrl}/${ALL_DEVICES.allDevicesSpecs}`]: forGuests(allDevicesSpecs),
  [`GET ${baseUrl}/${selectionPath}`]: deviceSelection,
  [`POST ${API_EXPERIENCE}${order}`]: bookUpgrade,
});
