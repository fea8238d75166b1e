/**
 * Names the page and its server-driven cards, and declares that the page takes no navigation
 * parameters.
 */
export const NETWORK_HEALTH_PAGE = "NetworkHealthPage";
export const NETWORK_HEALTH_SKELETON = "network-health-skeleton";

export const NetworkHealthCards = {
  RECOMMENDATIONS: "NETWORK_HEALTH_RECOMMENDATIONS_CARD",
  GUARANTEE: "QUARVEL_GUARANTEE_CARD",
} as const;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    NetworkHealthPage: undefined;
  }
}
