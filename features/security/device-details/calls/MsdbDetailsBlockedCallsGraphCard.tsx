/*
 * Adds a pressable row to BlockedCalls that opens the full-screen details for the same line
 * number.
 */
import { MsdbScreenName } from "@quarvel/features/security/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { BlockedCallsData } from "../cardData";
import { BlockedCalls } from "./BlockedCalls";
import { MsdbDetailsBlockedCallsGraphCardBottom } from "./MsdbDetailsBlockedCallsGraphCardBottom";

export default function MsdbDetailsBlockedCallsGraphCard(calls: BlockedCallsData) {
  const { bottom, lineNumber } = calls;
  // Without a label the child is false, so BlockedCalls draws no row and keeps its bottom padding.
  return (
    <BlockedCalls {...calls}>
      {!!bottom?.label && (
        <MsdbDetailsBlockedCallsGraphCardBottom
          {...bottom}
          onPress={() => rootNavigation.navigate(MsdbScreenName.MSDB_DEVICE_DETAILS_FS, { lineNumber })}
        />
      )}
    </BlockedCalls>
  );
}
