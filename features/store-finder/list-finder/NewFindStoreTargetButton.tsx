/*
 * Draws a target icon that looks up the user's location when pressed, with a spinner in its place
 * while the lookup runs.
 */
import { useLocateMe } from "@quarvel/features/store-finder/search";
import type { Coordinates } from "@quarvel/platform/location";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { TargetButton } from "@quarvel/ui/icons/outline-a";
import { Touchable } from "@quarvel/ui/library/touchable";
import { newFindAStoreTestIds } from "./testIds";

const SIZE = 30;

interface NewFindStoreTargetButtonProps {
  onPress: (coords: Coordinates) => void;
  targetButtonRuduLabel?: string;
}

/** Finds the stores around the customer. */
export function NewFindStoreTargetButton({
  onPress,
  targetButtonRuduLabel = "",
}: NewFindStoreTargetButtonProps) {
  // The Touchable calls locate, while onPress is handed to the hook: it takes coordinates, so it
  // cannot answer the press directly. The hitSlop widens the press area by 7 on each side without
  // changing the layout.
  const { locate, isLocating } = useLocateMe(onPress);
  return (
    <Touchable
      testID={newFindAStoreTestIds.targetButton}
      accessibilityLabel={targetButtonRuduLabel}
      hitSlop={7}
      onPress={locate}
    >
      {isLocating ? <LoadingIndicator variation="spinner" size={SIZE} /> : <TargetButton />}
    </Touchable>
  );
}
