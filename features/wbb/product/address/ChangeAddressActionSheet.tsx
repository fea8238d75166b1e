/*
 * Fills an information sheet with a single section of address labels and a support button, and
 * reports its opening, its closing and the press of the button. The reason given on closing ties
 * the two exits together: the button hides the sheet with `Support` as the reason, and the close
 * handler reports a `Close` click for any other reason. The caller's `onContactSupport` runs last,
 * after the hiding.
 */
import { reportedSheet } from "@quarvel/core/analytics";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import type { WbbLabels } from "@quarvel/features/wbb/feed";
import { WbbAnalyticsComponentIds } from "@quarvel/features/wbb/names";
import { Button } from "@quarvel/ui/design-system/button";
import { SheetManager } from "@quarvel/ui/library/sheet";
import {
  createChangeAddressActionSheetLinkClickAnalyticIDs,
  createChangeAddressActionSheetPageLoadAnalyticIDs,
} from "../analyticsIds";
import { text } from "../texts";
import { InformationSheet } from "./InformationSheet";

type ChangeAddressLabels = NonNullable<WbbLabels["serviceAddressSection"]>["addressServiceModal"];

interface ChangeAddressActionSheetProps {
  actionSheetId: string;
  /** The page that the sheet stands on. */
  rootAnalyticsPageId: string;
  changeAddressLabels?: ChangeAddressLabels;
  onOpen?: () => void;
  onClose?: () => void;
  onContactSupport: () => void;
}

const { Support, Close } = WbbAnalyticsComponentIds.ContactSupport;

/** Tells how the address of an offer is changed. Not everybody can do it alone. */
export function ChangeAddressActionSheet({
  actionSheetId,
  rootAnalyticsPageId,
  changeAddressLabels = {},
  onOpen,
  onClose,
  onContactSupport,
}: ChangeAddressActionSheetProps) {
  const { windowOf, linkClick } = useWbbAnalytics();
  const { onModalShow, onModalHide } = reportedSheet(
    windowOf(createChangeAddressActionSheetPageLoadAnalyticIDs()),
    () => {},
  );

  async function contactSupport() {
    // No destination page is given here, whereas a plain close names the page beneath the sheet.
    linkClick(createChangeAddressActionSheetLinkClickAnalyticIDs(undefined, Support));
    // Two windows at once would hide each other.
    await SheetManager.hide(actionSheetId, Support);
    // Reached when the promise of `hide` has resolved; if it rejects, support is not opened.
    onContactSupport();
  }

  return (
    <InformationSheet
      id={actionSheetId}
      sections={[changeAddressLabels]}
      onOpen={() => {
        onModalShow();
        onOpen?.();
      }}
      onClose={(reason) => {
        // `contactSupport` has reported its own click by now. Without this check that exit would
        // be counted as a close, too.
        if (reason !== Support) {
          linkClick(createChangeAddressActionSheetLinkClickAnalyticIDs(rootAnalyticsPageId, Close));
        }
        onModalHide();
        onClose?.();
      }}
    >
      <Button
        variant="secondary"
        label={changeAddressLabels.contactSupportLabel || text("wbbProduct.contactSupport")}
        onPress={contactSupport}
      />
    </InformationSheet>
  );
}
