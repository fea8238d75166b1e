import { API_AEM } from "@quarvel/core/config/routes";
import { defineGuestRoutes } from "../frame/routes";

/** What the content editors changed of the feedback prompt: how rare it is. The words are the app's own. */
const appFeedback = () => ({ config: { displayDays: "180", loginNum: "3" } });

export default defineGuestRoutes({
  [`GET /${API_AEM}/appfeedback.cmsfeed.js`]: appFeedback,
  [`GET /es-us/${API_AEM}/appfeedback.cmsfeed.js`]: appFeedback,
});
