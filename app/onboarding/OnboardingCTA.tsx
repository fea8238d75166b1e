/*
 * Draws a panel's call to action as a text button with a chevron, and nothing when it is hidden or
 * its title is missing or empty, so callers may pass an optional title unchecked.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";

interface OnboardingCTAProps {
  title?: string;
  isVisible: boolean;
  onPress: () => void;
  testID?: string;
}

export function OnboardingCTA({ title, isVisible, onPress, testID }: OnboardingCTAProps) {
  if (!isVisible || !title) return null;
  return (
    <Button
      type="text"
      variant="frameless"
      label={title}
      showChevron
      onPress={onPress}
      testID={testID}
      style={{ alignSelf: "flex-start", paddingHorizontal: Space.none }}
    />
  );
}
