import { sendSystemEventOnGenericErrorDisplayOnAccountOverview } from "@quarvel/features/payments/analytics";
import { showGeneralErrorToast } from "@quarvel/features/payments/parts";

/** Tells the customer that a page could not be opened, because its data did not come. */
export function handleGenericGetDataError(): void {
  showGeneralErrorToast();
  sendSystemEventOnGenericErrorDisplayOnAccountOverview();
}
