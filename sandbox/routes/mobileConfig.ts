import { MOBILE_CONFIG_PATH } from "@quarvel/core/config/routes";
import { defineGuestRoutes } from "../frame/routes";

/** Nothing differs from the app's built-in values, unless a test wants it to. */
export default defineGuestRoutes({
  [`GET ${MOBILE_CONFIG_PATH}`]: ({ state }) => state("mobileConfig", () => ({})),
  "POST /sandbox/mobile-config": ({ state, body }) =>
    Object.assign(
      state<Record<string, unknown>>("mobileConfig", () => ({})),
      body,
    ),
});
