/*
 * Picks at most one notice for the map and renders it, or nothing. A layer that failed comes
 * before an empty one, and the customer's missing position counts only while there is no area to
 * show.
 */
import { InlineMessage, type InlineMessageProps } from "@quarvel/ui/design-system/message";
import { text } from "../texts";
import type { Exploration } from "./useExploration";
import type { NetworkMapData } from "./useNetworkMapData";

function noticeOf(
  { own, area }: Exploration,
  { cellTowers, wifi }: NetworkMapData,
): InlineMessageProps | undefined {
  const tryAgain = (onPress: () => void) => ({ text: text("networkMap.tryAgain"), onPress });
  if (cellTowers.hasFailed || wifi.hasFailed) {
    const link = tryAgain(() => {
      // Both are called whichever of them failed; a layer without an error ignores the call.
      cellTowers.retry();
      wifi.retry();
    });
    return { preset: "urgent", header: text("networkMap.notices.notLoaded"), link };
  }
  if (cellTowers.isEmpty || wifi.isEmpty) {
    // When both layers are empty, the title speaks of the cell towers.
    const header = text(`networkMap.notices.${cellTowers.isEmpty ? "cellTowerTitle" : "wifiTitle"}`);
    return { preset: "informative", header, message: text("networkMap.notices.anotherSearch") };
  }
  // Once there is an area, such as a searched address, the map can do without the customer's own
  // position.
  if (area) return undefined;
  if (own.state === "unknown")
    return { preset: "warning", header: text("networkMap.notices.noPosition"), link: tryAgain(own.locate) };
  if (own.state !== "denied") return undefined;
  return {
    preset: "informative",
    header: text("networkMap.notices.denied"),
    message: text("networkMap.notices.deniedText"),
    link: { text: text("networkMap.notices.allow"), onPress: own.askForPermission },
  };
}

/** Why the map has no markers, and what to do about it. */
export function MapNotice({ exploration, data }: { exploration: Exploration; data: NetworkMapData }) {
  const notice = noticeOf(exploration, data);
  if (!notice) return null;
  return <InlineMessage isSpoken showBackplate {...notice} />;
}
