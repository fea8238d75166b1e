import { useAppSelector } from "@quarvel/core/store";
import {
  getHeaderIconLocationStyle,
  selectHeaderIconToHighlightPosition,
  updateHeaderIconToHighlightPosition,
} from "@quarvel/frame/navigation/headers/state";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { SvgUriSupportFallback } from "@quarvel/ui/library/images/remote";
import { CircleHighlight } from "@quarvel/ui/library/info-block";
import { Spacing, useDarkModeSelect } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { Pressable, StyleSheet } from "react-native";
import type { PromotionInfo } from "./promotion";
import { promotionMenuIconTestId } from "./testIds";
import { text } from "./texts";

interface PromotionHighlightedHeaderIconProps {
  promotionInfo?: PromotionInfo;
  onIconClick: () => void;
}

/** Rings the button of the header that a promotion is about. */
export function PromotionHighlightedHeaderIcon({
  promotionInfo,
  onIconClick,
}: PromotionHighlightedHeaderIconProps) {
  const { key, iconUrl, darkIconUrl, ruduText } = promotionInfo?.highlightedHeaderButtonInfo ?? {};
  const position = useAppSelector(selectHeaderIconToHighlightPosition);
  const uri = useDarkModeSelect(iconUrl, darkIconUrl);
  const backgroundColor = useColors("colorWhite");

  useEffect(() => {
    if (key) updateHeaderIconToHighlightPosition(key);
  }, [key]);

  if (!key || !position) return null;
  return (
    <CircleHighlight containerStyle={getHeaderIconLocationStyle(position.x, position.y)}>
      <Pressable
        testID={promotionMenuIconTestId}
        accessibilityRole="button"
        accessibilityLabel={ruduText || text("promotion.close")}
        hitSlop={Spacing["2XS"]}
        onPress={onIconClick}
        style={[styles.button, { backgroundColor }]}
      >
        {!!uri && <SvgUriSupportFallback uri={uri} width={24} height={24} style={styles.icon} />}
      </Pressable>
    </CircleHighlight>
  );
}

const styles = StyleSheet.create({
  button: { width: 39, height: 39, borderRadius: 90, alignItems: "center", justifyContent: "center" },
  icon: { margin: Spacing.XS },
});
