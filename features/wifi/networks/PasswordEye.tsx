/*
 * Icon button that shows or hides a password but does not keep that state: the parent passes
 * isRevealed and changes it in onPress.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { text } from "./texts";

interface PasswordEyeProps {
  /** Whose password it is, where the page has several. */
  network?: string;
  isRevealed: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * Icon and label tell what a press will do, not how things stand. Without a network the filter
 * drops the gap, so no colon is left over; with one called Home, the label ends in “: Home”.
 */
export const PasswordEye = ({ network, isRevealed, onPress, testID }: PasswordEyeProps) => (
  <Button
    type="icon"
    variant="frameless"
    icon={isRevealed ? MyQuarvelIcons.EyeOff : MyQuarvelIcons.Eye}
    accessibilityLabel={[
      text(isRevealed ? "wifiNetworks.hidePassword" : "wifiNetworks.showPassword"),
      network,
    ]
      .filter(Boolean)
      .join(": ")}
    onPress={onPress}
    testID={testID}
  />
);
