import { Button } from "@quarvel/ui/design-system/button";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { text } from "./texts";

interface PasswordEyeProps {
  isRevealed: boolean;
  onPress: () => void;
  testID?: string;
}

export const PasswordEye = ({ isRevealed, onPress, testID }: PasswordEyeProps) => (
  <Button
    type="icon"
    variant="frameless"
    icon={isRevealed ? MyQuarvelIcons.EyeOff : MyQuarvelIcons.Eye}
    accessibilityLabel={text(isRevealed ? "wifiNetworks.hidePassword" : "wifiNetworks.showPassword")}
    onPress={onPress}
    testID={testID}
  />
);
