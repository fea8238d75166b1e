import { ButtonType, Opacity, textStyles, useColors } from "@quarvel/ui/theme";
import type { TextStyle, ViewStyle } from "react-native";

const PLAIN: ViewStyle = {
  flexDirection: "row",
  alignSelf: "stretch",
  alignItems: "center",
  justifyContent: "center",
};

/** A hook: the container of a button of this type, in the present palette. */
export function ContainerButtonStyle(buttonType?: ButtonType): ViewStyle {
  const { BLUE, GRAY_300 } = useColors();
  switch (buttonType) {
    case ButtonType.BIG_BLUE:
      return { backgroundColor: BLUE };
    case ButtonType.DISABLED:
      return { backgroundColor: GRAY_300 };
    case ButtonType.BLUE_FRAME:
      return { borderWidth: 1, borderColor: BLUE };
    default:
      return PLAIN;
  }
}

/** A hook: the label of a button of this type, in the present palette. */
export function TextButtonStyle(buttonType?: ButtonType): TextStyle {
  const { BLUE, GRAY_800, WHITE } = useColors();
  switch (buttonType) {
    case ButtonType.BIG_BLUE:
      return { color: WHITE };
    case ButtonType.DISABLED:
      return { color: GRAY_800, opacity: Opacity.S };
    case ButtonType.TEXT:
      return { ...textStyles.bodyRegular, color: BLUE, margin: 0 };
    default:
      return { color: BLUE };
  }
}
