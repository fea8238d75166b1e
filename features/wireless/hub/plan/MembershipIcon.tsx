/*
 * Draws the icon of a membership programme, looked up by its subscription type, in green for light
 * mode and white for dark mode.
 */
import { KindrelSubscriptionType, programmeIconName } from "@quarvel/features/benefits/membership";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import { View } from "react-native";

export function MembershipIcon({ type, size = 24 }: { type: KindrelSubscriptionType; size?: number }) {
  const { GREEN, ALWAYS_WHITE } = useColors();
  const color = useDarkModeSelect(GREEN, ALWAYS_WHITE);
  // The name is resolved to a component first, and the capital letter is what lets JSX treat the
  // variable as one.
  const Icon = MyQuarvelIcons[programmeIconName(type)];
  return (
    <View testID={type === KindrelSubscriptionType.APPRECIATION ? "appreciationIcon" : "kindrelIcon"}>
      <Icon size={size} color={color} />
    </View>
  );
}
