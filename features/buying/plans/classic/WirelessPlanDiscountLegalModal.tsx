/*
 * Shows long HTML terms in an action sheet that others open by its id. The defaults serve the
 * discounts; a caller with other terms passes its own id, test id and name.
 */
import { HeaderLegalInModal, PayloadType, RenderLongLegalMessage } from "@quarvel/ui/library/legal";
import { QuarvelActionSheet } from "@quarvel/ui/library/sheet";
import { useColors } from "@quarvel/ui/theme";
import { wirelessPlanConfTestIds } from "../names";
import { text } from "../texts";

/**
 * Showing and hiding must name the same id, so callers import this constant instead of repeating
 * the text.
 */
export const WIRELESS_PLAN_DISCOUNT_LEGAL_ACTION_SHEET = "WirelessPlanDiscounntLegalCardActionSheet";

interface TermsSheetProps {
  id?: string;
  testID?: string;
  name?: string;
  /** HTML. */
  termsAndConditionsText?: string;
  /**
   * Serves both the header's close control and the back button; the caller has to hide the sheet
   * here.
   */
  onDismiss: () => void;
}

/** The terms of a plan's discounts, or of the plan itself. */
export function WirelessPlanDiscountLegalModal({
  id = WIRELESS_PLAN_DISCOUNT_LEGAL_ACTION_SHEET,
  testID = wirelessPlanConfTestIds.wirelessPlanDiscountLegalModal,
  name = text("buyingPlans.discounts"),
  termsAndConditionsText,
  onDismiss,
}: TermsSheetProps) {
  const { GRAY_300 } = useColors();
  // With no terms, no sheet exists under the id, so an opener should appear only when there is
  // text.
  if (!termsAndConditionsText) return null;
  return (
    <QuarvelActionSheet
      id={id}
      testID={testID}
      accessibilityLabel={name}
      gestureEnabled
      indicatorColor={GRAY_300}
      keyboardShouldPersistTaps="always"
    >
      <HeaderLegalInModal hideNotch onDismiss={onDismiss} handleBackButton={onDismiss}>
        <RenderLongLegalMessage type={PayloadType.HTML} payload={termsAndConditionsText} />
      </HeaderLegalInModal>
    </QuarvelActionSheet>
  );
}
