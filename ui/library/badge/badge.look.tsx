/*
 * Shows a badge for each variant that getBadgeVariants returns, so a new variant appears here by
 * itself. Only the keys are used from that call, hence any palette would do.
 */
import { lightModeColors, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Badge } from "./Badge";
import { type BadgeVariant, getBadgeVariants } from "./getBadgeVariants";

export default function BadgeSheet() {
  // Passed to the badges as well, so that the middle of "badgeBorderNew" blends into the sheet.
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.XS, backgroundColor: FULL_WIDTH_CARD }}>
      {Object.keys(getBadgeVariants(lightModeColors)).map((variant) => (
        <Badge
          key={variant}
          variant={variant as BadgeVariant}
          text={variant.replace("badge", "")}
          gradientInnerBackgroundColor={FULL_WIDTH_CARD}
        />
      ))}
      <Badge variant="badgeFilledSuccess" text="Online" upperCase={false} />
    </View>
  );
}
