/*
 * Draws the bottom sheet from the shared sheet state and sends both ways out of it through the
 * same hide call. Closing lets the page below report itself again, while a choice hides the sheet
 * first and navigates afterwards. The buttons are parsed from the link on each render, so the
 * component keeps no copy that could go stale.
 */
import { translate } from "@quarvel/core/i18n";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { afterInteractions } from "@quarvel/platform/app-state";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Buttons } from "./Buttons";
import { type ButtonListItem, getButtonListData } from "./buttonListData";
import { buttonListSheet } from "./buttonListSheet";

/** The sheet with the buttons of a link; drawn once, above every screen. */
export function ButtonListActionSheet() {
  const { isVisible, payload } = buttonListSheet.useState();
  // Before the first show there is no payload: the link's address falls back to an empty text,
  // which yields no buttons.
  const { link, linkClicks } = payload ?? {};

  const close = () =>
    buttonListSheet.hide({
      sendModalClosedPageLoad: true,
      analyticsLinkClick: linkClicks?.offerSelectionModalCloseLinkClick,
    });

  // No page load is sent for the page below, since the choice leads on from it. An id without an
  // entry in linkClicks sends no click either.
  function choose({ action, nativeFlowId, linkClickId }: ButtonListItem) {
    buttonListSheet.hide({
      sendModalClosedPageLoad: false,
      analyticsLinkClick: linkClickId ? linkClicks?.[linkClickId] : undefined,
    });
    // The next screen would slide in under a sheet that is still leaving.
    afterInteractions(() => nativeFlowNavigationHandler.navigate({ url: action, nativeFlowId }));
  }

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={close}
      accessibilityCloseButtonRole="button"
      accessibilityCloseButtonLabel={translate("genericTexts.closeText")}
    >
      <Buttons buttonData={getButtonListData(link?.url ?? "")} onPressButton={choose} />
    </Modal>
  );
}
