import { sessionValue } from "@quarvel/core/session";
import { sendDismissal } from "@quarvel/frame/pages/skeleton-page/api";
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
  if (await sendDismissal(id)) return toast && showForYouToast(toast);

  dismissedIds.value = dismissedIds.value.filter((each) => each !== id);
  showToast({ text: text("dynamicHome.notDismissed"), iconType: ToastIconType.ERROR_ALERT_ICON });
}
