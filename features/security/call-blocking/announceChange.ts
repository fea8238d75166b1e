import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";

/** Has everything reloaded that tells how a phone is protected. */
export const announceChange = () =>
  void realTimeUpdateService.invokeRefresh(UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT);
