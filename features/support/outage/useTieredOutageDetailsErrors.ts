/*
 * Wraps a load in tiered snackbar errors: the first set of options has a link to try again, the
 * second has none, and both share the icon and close button.
 */
import { useTieredSnackbarErrors } from "@quarvel/features/home-network/cards";
import { ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

export function useTieredOutageDetailsErrors(load: () => Promise<unknown>) {
  const alert = { iconType: ToastIconType.ERROR_ALERT_ICON, showCloseButton: true };
  return useTieredSnackbarErrors(
    load,
    {
      ...alert,
      text: text("outage.noDetails"),
      linkText: text("outage.tryAgain"),
      linkTextBottomPosition: true,
      showChevron: true,
    },
    { ...alert, text: text("outage.tryLater") },
  );
}
