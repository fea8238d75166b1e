/*
 * Connects real-time triggers to the refresh of cards. The code that does the refresh is imported
 * when a trigger comes, which keeps it out of the start of the app.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";

const AccountOverviewUpdateService = {
  init() {
    realTimeUpdateService.subscribeToInvokeRefresh(AccountOverviewUpdateService.invokeRefresh);
  },

  async invokeRefresh(trigger: string): Promise<void> {
    // The import stands inside the `try` too, so a failure to load the code is logged like a
    // failed refresh.
    try {
      // Web pages send the name in quotes.
      await (await import("./invokeRefresh")).invokeRefresh(trigger.replaceAll('"', ""));
    } catch (error) {
      logger.warn("invokeRefresh failed", getErrorMessage(error));
    }
  },
};

export default AccountOverviewUpdateService;
