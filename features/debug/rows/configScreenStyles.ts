/*
 * Builds one set of theme-coloured styles that the rows and the debug screens share, so a change
 * here shows on many of them. Text styles are spread first and then adjusted: `errorText` takes
 * the small body text and sets its size to 12, which would be lost if the spread came last. The
 * window's width in `rowWithButton` is a reading from the moment the styles are built and doesn't
 * follow a rotation by itself.
 */
import { getStylesWithColorsHook, Spacing, textStyles } from "@quarvel/ui/theme";
import { Dimensions } from "react-native";

/**
 * Unit for borders and separators; the thick separator is 8 * 1 = 8.
 */
const THIN = 1;

/** Of all screens on which testers set something. */
export const useConfigScreenStylesWithColors = getStylesWithColorsHook((colors) => ({
  container: { flex: 1, backgroundColor: colors.FULL_WIDTH_CARD },
  separator: { height: THIN, backgroundColor: colors.OUTLINE },
  thickSeparator: { height: 8 * THIN, backgroundColor: colors.OUTLINE },
  rowTitle: { ...textStyles.subtitleBold, color: colors.HIGH_EMPHASIS },
  // Names of flags are one long word.
  rowSubtitle: { ...textStyles.bodySmRegular, minWidth: 0, color: colors.MEDIUM_EMPHASIS },
  textArea: {
    ...textStyles.bodySmRegular,
    height: 100,
    padding: Spacing.XS,
    borderWidth: THIN,
    borderColor: colors.OUTLINE,
    color: colors.HIGH_EMPHASIS,
    textAlignVertical: "top",
  },
  textInput: { ...textStyles.bodySmRegular, minHeight: 24, padding: 0, color: colors.HIGH_EMPHASIS },
  errorText: { ...textStyles.bodySmRegular, fontSize: 12, color: colors.RED },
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
  expirationDateTitle: { ...textStyles.bodyRegular, color: colors.HIGH_EMPHASIS },
}));
