/**
 * Names the map's route and types it as taking no parameters; the interface key must repeat this
 * text.
 */
export const LOCATION_EXPANDED_SCREEN = "ActivityLocationExpanded";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ActivityLocationExpanded: undefined;
  }
}
