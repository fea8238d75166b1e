/*
 * Sets the spam alert among the overview's cards with margins of its own; the label is passed on
 * even when undefined.
 */
import { SpamAlert } from "@quarvel/features/security/pieces";
import { Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { SpamAlertData } from "./cardData";

export default function SpamAlertCard({ label }: SpamAlertData) {
  return (
    <View style={{ marginHorizontal: Space.lg, marginVertical: Space.sm / 2 }}>
      <SpamAlert label={label} />
    </View>
  );
}
