/*
 * Lays out a sheet of sample badges for viewing: one row for each status look, then the number
 * badges. The rows come from the table of looks itself, so a look added there appears here without
 * a change.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { Badge } from "./Badge";
import { useStatusBadgeVariants } from "./statusBadgeLooks";

/**
 * Reused in turn: the sixth look starts again with "Included".
 */
const WORDS = ["Included", "Paid", "Past due", "New", "Expires soon"];

export default function BadgeSheet() {
  const background = useColors("uiContainersNested");
  const looks = Object.keys(useStatusBadgeVariants());
  // Each row shows text in capitals, text in its own case with an icon, and a lone icon, which
  // covers the three spacings of the pill. The count of 120 shows the cap, "+99".
  return (
    <View style={{ padding: Space.lg, gap: Space.sm, backgroundColor: background }}>
      {looks.map((type, index) => (
        <View key={type} style={{ flexDirection: "row", flexWrap: "wrap", gap: Space.xs }}>
          <Badge variation="status" type={type} text={WORDS[index % 5]} />
          <Badge variation="status" type={type} text={WORDS[index % 5]} upperCase={false} iconName="Check" />
          <Badge variation="status" type={type} iconName="Check" />
        </View>
      ))}
      <Badge variation="number" count={3} />
      <Badge variation="number" count={120} />
      <Badge variation="number" type="link" urlLabel="Messages" count={12} />
    </View>
  );
}
