/*
 * Ties the sheet of days to the range in view and reports what is done with it. Cancelling and
 * saving both pass through one step that reports the page view and closes the sheet; saving then
 * hands the new range to the shared usage state. A device's page and the home's page take their
 * analytics from different places.
 */
import { AnalyticsManager, type PageLoad } from "@quarvel/core/analytics";
import { getAtPath } from "@quarvel/core/utils/pure";
import { rangeOfSpan, type UsageDateRange, useUsage } from "@quarvel/features/home-network/usage-data";
import { Button } from "@quarvel/ui/design-system/button";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { reportSpanSaved, usagePageUrl } from "../analytics";
import { text } from "../texts";
import { useRangeLabel } from "../useRangeWords";
import { TimeRangeModal } from "./TimeRangeModal";

/** Opens the sheet of days, and shows the span that is saved in it. */
export function DateRangeButton() {
  const { isDeviceSpecific, chosenDevice, dataUsageAnalytics, selectedRange, setRange } = useUsage();
  const rangeLabel = useRangeLabel();
  const [isOpen, setIsOpen] = useState(false);
  // Before the usage answer has come this is undefined: the sheet still opens and closes, but its
  // clicks go unreported.
  const clicks = dataUsageAnalytics?.[isDeviceSpecific ? "modalConnectedDate" : "modalUsageDate"];

  function open() {
    // The label of the range in view overrides the link name that came with the click data.
    if (clicks?.linkClick) AnalyticsManager.sendRNLinkClick({ ...clicks.linkClick, linkName: rangeLabel });
    setIsOpen(true);
  }

  function returnToPage() {
    // The path is plain text and the result is cast, so the compiler will not notice if the shape
    // of the device's analytics changes.
    const pageLoad = isDeviceSpecific
      ? (getAtPath(chosenDevice?.analytics, "dataUsageAnalytics.pageLoad.data") as PageLoad | undefined)
      : dataUsageAnalytics?.internetLander?.pageLoad?.data;
    // It is seen once more, and no repeat.
    AnalyticsManager.sendRNPageLoad(pageLoad, false);
    setIsOpen(false);
  }

  function cancel(by: "button" | "swipe") {
    const click = by === "swipe" ? clicks?.closeDrawer : clicks?.closeX;
    // For the home this is false, and spreading false adds nothing, so the click keeps its own
    // destination.
    const destination = isDeviceSpecific && { linkDestinationUrl: usagePageUrl(true) };
    if (click) AnalyticsManager.sendRNLinkClick({ ...click, ...destination });
    returnToPage();
  }

  function save(span: UsageDateRange) {
    // Here the page view goes out before the report of the action, the reverse of cancelling,
    // where the click comes first.
    returnToPage();
    reportSpanSaved(span, isDeviceSpecific);
    setRange(rangeOfSpan(span));
  }

  return (
    <>
      <Button
        type="icon"
        variant="secondary"
        icon={MyQuarvelIcons.Calendar1}
        accessibilityLabel={text("networkUsage.days.open")}
        onPress={open}
      />
      <TimeRangeModal isVisible={isOpen} span={selectedRange} onClose={cancel} onSave={save} />
    </>
  );
}
