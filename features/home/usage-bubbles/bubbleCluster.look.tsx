/*
 * Renders the cluster twice from the same fixed figures, once at rest with three bubbles and once
 * with the first two and the texts expanded; the callback does nothing, so expandedKind stays as
 * written.
 */
import { BubbleCluster } from "./BubbleCluster";
import type { UsageBubble } from "./bubbles";

const bubbles: UsageBubble[] = [
  { kind: "mobileData", label: "Mobile data", value: "18.4", unit: "GB" },
  { kind: "textMessages", label: "Texts", value: "386", detail: "Unlimited in your plan" },
  { kind: "hotspot", label: "Hotspot", value: "16.2", unit: "GB" },
];

const stay = () => {};

export default function BubbleClusters() {
  return (
    <>
      <BubbleCluster bubbles={bubbles} onExpand={stay} />
      <BubbleCluster bubbles={bubbles.slice(0, 2)} expandedKind="textMessages" onExpand={stay} />
    </>
  );
}
