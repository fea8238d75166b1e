/*
 * Draws the button that opens the fact sheet in full screen. Whether it appears and can be pressed
 * follows the card's shared state, and a press shows the sheet that `ServiceFactSheetActionSheet`
 * renders under the same id.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { sendAnalyticsLinkClickOnOpenSfsActionSheet } from "../analytics";
import { FullScreenIconFs } from "../FullScreenIconFs";
import { useSfsIds } from "../ids";
import { useServiceFactSheet } from "../ServiceFactSheetContext";
import { text } from "../texts";
import type { ServiceFactSheetAnalytics, ServiceFactSheetLabels } from "../types";

interface ServiceFactSheetFullScreenButtonFsProps {
  serviceFactSheetLabels?: ServiceFactSheetLabels;
  serviceFactSheetAnalytics?: ServiceFactSheetAnalytics;
}

export function ServiceFactSheetFullScreenButtonFs({
  serviceFactSheetLabels,
  serviceFactSheetAnalytics,
}: ServiceFactSheetFullScreenButtonFsProps) {
  const ids = useSfsIds();
  const { isExpandBtnDisabled, isError } = useServiceFactSheet();
  // Comes after both hooks, since React needs them to run in the same order on every render. A
  // card in error has no page to enlarge, so the button goes away instead of being disabled.
  if (isError) return null;
  return (
    <Button
      type="icon"
      variant="primary"
      icon={FullScreenIconFs}
      testID={ids.fullScreenButton}
      accessibilityLabel={
        serviceFactSheetLabels?.accessibilityExpandSfsBtnLabel || text("buyingFactSheet.expand")
      }
      disabled={isExpandBtnDisabled}
      onPress={() => {
        // Reports the press before the sheet is asked to show; the sheet reports its own page load
        // when it opens.
        sendAnalyticsLinkClickOnOpenSfsActionSheet(serviceFactSheetAnalytics?.onOpenSfsLinkClickModal);
        void SheetManager.show(ids.actionSheet);
      }}
    />
  );
}
