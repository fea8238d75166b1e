/*
 * Gives a view rounded upper corners, a line along its top and a shadow. The caller's style comes
 * after the bar's own, so it can override the padding or the ground.
 */
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { View, type ViewProps } from "react-native";

/** The surface of what stands at a page's lower edge. */
export const EdgeBar = ({ style, ...bar }: ViewProps) => <View {...bar} style={[useStyles().bar, style]} />;

const useStyles = getStylesWithColorsHook((colors) => ({
  bar: {
    paddingHorizontal: Space.lg,
    paddingVertical: Space.md,
    borderTopLeftRadius: BorderRadius._24,
    borderTopRightRadius: BorderRadius._24,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersFullWidth,
    ...BoxShadow.shadowOmni,
  },
}));
