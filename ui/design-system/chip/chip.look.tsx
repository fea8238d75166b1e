/*
 * Shows a row of chosen chips above a row of unchosen ones, each with a plain chip, one with an
 * icon, and one with an icon and a cross.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { Chip } from "./Chip";

/**
 * The cross appears only when `onDismiss` is given, so the sample passes a function that does
 * nothing.
 */
const noop = () => {};

export default function ChipSheet() {
  const background = useColors("uiContainersFullWidth");
  return (
    <View style={{ padding: Space.lg, gap: Space.sm, backgroundColor: background }}>
      {[true, false].map((isSelected) => (
        <View key={String(isSelected)} style={{ flexDirection: "row", flexWrap: "wrap", gap: Space.xs }}>
          <Chip label="Unlimited" isSelected={isSelected} />
          <Chip label="Phones" iconName="Smartphone" isSelected={isSelected} />
          <Chip label="Under $50" iconName="Tag" isSelected={isSelected} onDismiss={noop} />
        </View>
      ))}
    </View>
  );
}
