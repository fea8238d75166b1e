import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { CommonTooltip } from "./CommonTooltip";
import type { TooltipPlacement } from "./placeBubble";
import { translate } from "./texts";

type TooltipProps = {
  tooltipText?: string;
  placement?: TooltipPlacement;
  /** Names the control that opens the bubble. */
  tooltipLinkAccessibilityLabel?: string;
};

/** An "i" that explains what stands beside it. A touch anywhere puts the explanation away. */
export function Tooltip({
  tooltipText,
  placement,
  tooltipLinkAccessibilityLabel = translate("tooltip.information"),
}: TooltipProps) {
  const { HIGH_EMPHASIS_REV } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <CommonTooltip
      isVisible={isOpen}
      placement={placement}
      onClose={() => setIsOpen(false)}
      accessibilityLabel={tooltipLinkAccessibilityLabel}
      content={
        <TextWithStyle
          text={tooltipText}
          styleName="bodySmRegular"
          customStyle={{ flexShrink: 1, color: HIGH_EMPHASIS_REV }}
        />
      }
    >
      <Touchable
        accessibilityLabel={tooltipLinkAccessibilityLabel}
        hitSlop={Spacing.S}
        onPress={() => setIsOpen(true)}
      >
        <MyQuarvelIcons.InfoIcon size={20} colorKey="BLUE" />
      </Touchable>
    </CommonTooltip>
  );
}
