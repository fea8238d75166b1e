import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { wirelessUsage } from "../data/usage/wirelessUsage";
import { defineRoutes } from "../frame/routes";

export default defineRoutes({ [`POST ${API_EXPERIENCE}${API_ROUTES.USAGE.wirelessUsage}`]: wirelessUsage });
