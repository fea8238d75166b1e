/*
 * Turns the question whether a store is the preferred one into the icon, colour and label of its
 * button. The answer and the toggle both come from useIsPreferredStore, so nothing is stored here.
 */
import type { StoreFinderAnalytics, StoreRecord } from "@quarvel/features/store-finder/names";
import { useIsPreferredStore } from "@quarvel/features/store-finder/records";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";

/**
 * Kept as constants, so that the colour keys retain their exact names as types and the icon stays
 * the same component between renders.
 */
const MINE = { buttonColorKey: "iconInverseNeutral", ButtonIcon: MyQuarvelIcons.HeartFilled } as const;
const OTHER = { buttonColorKey: "iconLink", ButtonIcon: MyQuarvelIcons.Heart } as const;

/** The look of the my-store button, and its press. */
export function usePreferredStore(
  store: StoreRecord,
  myStoreLabel?: string,
  setStoreLabel?: string,
  analytics?: StoreFinderAnalytics,
) {
  const { isPreferredStore, togglePreferred } = useIsPreferredStore(store, analytics);
  const look = isPreferredStore ? MINE : OTHER;
  const buttonText = isPreferredStore ? myStoreLabel : setStoreLabel;
  return { isPreferredStore, ...look, buttonText, handleButtonPress: togglePreferred };
}
