import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network, RequestMethod } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "../texts";
import { type ForYouToast, showForYouToast } from "./forYouToast";

/** The page's lists hold a dismissed card until they are fetched again. */
const dismissedIds = sessionValue<string[]>(() => []);

export const useIsDismissed = (id: string) => dismissedIds.useValue().includes(id);

/** The card goes at once, and comes back if the back end could not be told. */
export async function dismissCard(id: string, toast?: ForYouToast): Promise<void> {
  if (dismissedIds.value.includes(id)) return;
  dismissedIds.value = [...dismissedIds.value, id];
  const [error] = await until(
    network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.SKELETON_PAGE.dismissCard, {
      requestMethod: RequestMethod.POST,
      bodyParams: { id },
    }),
  );
  if (!error) return toast && showForYouToast(toast);

  logger.error("dismissCard failed", getErrorMessage(error));
  dismissedIds.value = dismissedIds.value.filter((each) => each !== id);
  showToast({ text: text("dynamicHome.notDismissed"), iconType: ToastIconType.ERROR_ALERT_ICON });
}
