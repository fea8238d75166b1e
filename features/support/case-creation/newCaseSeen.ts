import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { RetryPositions, showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

const SECONDS_TO_READ = 10;

/** The list has a new case, and nothing in it tells whether that is the customer's or one that an agent has opened. */
export class NewCaseSeen extends Error {
  override name = "NewCaseSeen";

  constructor(readonly caseNumber: string) {
    super("There is a new case");
  }
}

/** The customer decides: the form stays as it is, and the next press sends. */
export function tellNewCase(failure: Error): boolean {
  if (!(failure instanceof NewCaseSeen)) return false;
  const { caseNumber } = failure;
  showToast({
    title: text("caseCreation.newCaseTitle", { caseNumber }),
    text: text("caseCreation.newCase"),
    iconType: ToastIconType.INFO,
    toastCustomTimeout: SECONDS_TO_READ,
    actionButtonLabel: text("caseCreation.viewCase"),
    actionPosition: RetryPositions.RIGHT,
    action: () => rootNavigation.navigate(SupportStackScreenName.CASE_DETAILS_SCREEN, { caseNumber }),
  });
  return true;
}
