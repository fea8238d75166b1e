import { useColors as useDesignColors } from "@quarvel/ui/design-system/tokens";
import { ButtonType, textStyles, useColors } from "@quarvel/ui/theme";
import type { TextStyle, ViewStyle } from "react-native";

const PLAIN: ViewStyle = {
  flexDirection: "row",
  alignSelf: "stretch",
  alignItems: "center",
  justifyContent: "center",
};

/** A hook: the container of a button of this type, in the colours of the design system's buttons. */
export function ContainerButtonStyle(buttonType?: ButtonType): ViewStyle {
  const { grays600, uiButtonsPrimaryBg } = useDesignColors();
  switch (buttonType) {
    case ButtonType.BIG_BLUE:
      return { backgroundColor: uiButtonsPrimaryBg };
    case ButtonType.DISABLED:
      return { backgroundColor: grays600 };
    case ButtonType.BLUE_FRAME:
      return { borderWidth: 1, borderColor: uiButtonsPrimaryBg };
    default:
      return PLAIN;
  }
}

/** A hook: the label of a button of this type, readable on its container. */
export function TextButtonStyle(buttonType?: ButtonType): TextStyle {
  const { iconInverseNeutral, uiButtonsPrimaryBg } = useDesignColors();
  const { BLUE } = useColors();
  switch (buttonType) {
    case ButtonType.BIG_BLUE:
    case ButtonType.DISABLED:
      return { color: iconInverseNeutral };
    case ButtonType.BLUE_FRAME:
      return { color: uiButtonsPrimaryBg };
    case ButtonType.TEXT:
      return { ...textStyles.bodyRegular, color: BLUE, margin: 0 };
    default:
      return { color: BLUE };
  }
}
