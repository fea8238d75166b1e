/*
 * Names the dynamic home's screen and skeleton, and declares the screen's optional parameters.
 */
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

export const DynamicHomeStackScreenName = { DYNAMIC_HOME: "DynamicHome" } as const;

export const DYNAMIC_HOME_SKELETON_ID = "dynamic-home-skeleton";

declare module "@quarvel/frame/navigation/screens" {
  // Merged into the shared interface; the key must match the value of DYNAMIC_HOME.
  interface Screens {
    DynamicHome: { originatingLink?: LinkDescriptor } | undefined;
  }
}
