/*
 * Names the flow's stack and its two screens, and merges their parameters into the shared Screens
 * type, so that code reading them is checked.
 */
import type { Nested } from "@quarvel/frame/navigation/screens";

export const CSI_FLOW_STACK = "CSIFlowStack";

export const CSIFlowStackScreenName = { CSI_PAGE: "CSIPage", CSI_MODAL: "CSIModal" } as const;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    CSIFlowStack: Nested<"CSIPage" | "CSIModal">;
    CSIPage: { ban?: string; flowType?: string } | undefined;
    CSIModal: { ban?: string; type?: string } | undefined;
  }
}
