/**
 * Names the map's screen and declares that it takes no parameters.
 */
export const NetworkMapScreenName = { NETWORK_MAP: "NetworkMap" } as const;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    NetworkMap: undefined;
  }
}
