import { FontSize, FontWeight, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { Dimensions } from "react-native";

const THIN = 1;

/** Of all screens on which testers set something. */
export const useConfigScreenStylesWithColors = getStylesWithColorsHook((colors) => ({
  container: { flex: 1, backgroundColor: colors.FULL_WIDTH_CARD },
  separator: { height: THIN, backgroundColor: colors.OUTLINE },
  thickSeparator: { height: 8 * THIN, backgroundColor: colors.OUTLINE },
  rowTitle: { fontSize: FontSize.L, fontWeight: FontWeight.BOLD, color: colors.HIGH_EMPHASIS },
  rowSubtitle: { fontSize: FontSize.S, color: colors.MEDIUM_EMPHASIS },
  textArea: {
    height: 100,
    padding: Spacing.XS,
    borderWidth: THIN,
    borderColor: colors.OUTLINE,
    color: colors.HIGH_EMPHASIS,
    textAlignVertical: "top",
  },
  textInput: { minHeight: 24, padding: 0, fontSize: FontSize.S, color: colors.HIGH_EMPHASIS },
  errorText: { fontSize: 12, color: colors.RED },
  rowWithButton: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    width: Dimensions.get("window").width,
  },
  smallTextInput: {
    height: 20,
    width: 200,
    padding: 0,
    borderWidth: THIN,
    borderColor: colors.OUTLINE,
    color: colors.HIGH_EMPHASIS,
  },
  expirationDateButton: {
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.GRAY_200,
  },
  expirationDateTitle: { fontSize: FontSize.M, color: colors.HIGH_EMPHASIS },
}));
