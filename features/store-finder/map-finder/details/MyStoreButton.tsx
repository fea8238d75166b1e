/*
 * Draws the button that makes a store the user's own or gives it up again. What it shows and what
 * a press does come from usePreferredStore; the colours of the chosen state are added here.
 */
import type { StoreFinderAnalytics, StoreRecord } from "@quarvel/features/store-finder/names";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { usePreferredStore } from "./usePreferredStore";

interface MyStoreButtonProps {
  store: StoreRecord;
  myStoreLabel?: string;
  setStoreLabel?: string;
  analytics?: StoreFinderAnalytics;
}

export function MyStoreButton({ store, myStoreLabel, setStoreLabel, analytics }: MyStoreButtonProps) {
  const colors = useColors();
  // ButtonIcon is a component and keeps its capital, without which JSX would take it for a
  // built-in element. For a store that is not preferred, both styles below are false and the
  // button keeps its usual secondary look.
  const { isPreferredStore, buttonColorKey, ButtonIcon, buttonText, handleButtonPress } = usePreferredStore(
    store,
    myStoreLabel,
    setStoreLabel,
    analytics,
  );
  return (
    <Button
      variant="secondary"
      size="small"
      label={buttonText}
      icon={<ButtonIcon size={IconSize._SM} colorKey={buttonColorKey} />}
      onPress={handleButtonPress}
      style={isPreferredStore && { backgroundColor: colors.surfaceActive, borderColor: colors.surfaceActive }}
      textStyle={isPreferredStore && { color: colors.textInverseHeading }}
    />
  );
}
