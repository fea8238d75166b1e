import { changeService, SERVICE_CHANGES_PATH } from "../data/web/serviceForms";
import { defineRoutes } from "../frame/routes";

export default defineRoutes({
  /** What the buttons of the site's pages about lines and plans do. */
  [`POST ${SERVICE_CHANGES_PATH}`]: (call) => {
    changeService(call, call.body);
    return { status: "SUCCESS" };
  },
});
