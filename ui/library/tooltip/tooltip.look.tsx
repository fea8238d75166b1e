import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { CommonTooltip } from "./CommonTooltip";
import { Tooltip } from "./Tooltip";
import { WalkthroughTooltip } from "./WalkthroughTooltip";

export default function TooltipSheet() {
  const { FULL_WIDTH_CARD, HIGH_EMPHASIS_REV } = useColors();
  return (
    <View style={{ height: 640, padding: Spacing.L, gap: 120, backgroundColor: FULL_WIDTH_CARD }}>
      <Tooltip tooltipText="Closed" />
      <View style={{ flexDirection: "row", justifyContent: "flex-end" }}>
        <CommonTooltip
          isVisible
          placement="bottom"
          content={
            <TextWithStyle
              text="There is no score for this tab yet."
              styleName="bodySmRegular"
              customStyle={{ color: HIGH_EMPHASIS_REV }}
            />
          }
        >
          <TextWithStyle text="Internet" styleName="bodyMedium" />
        </CommonTooltip>
      </View>
      <WalkthroughTooltip
        isVisible
        placement="bottom"
        title="Your services"
        text="Everything you have with us, in one list."
        currentStep={1}
        totalSteps={3}
      >
        <TextWithStyle text="Services" styleName="bodyMedium" />
      </WalkthroughTooltip>
    </View>
  );
}
