/*
 * Builds one style for each tag from the kit's sizes and colours, adjusted to the font scale, and
 * hands them with the HTML to HtmlView. The div style doubles as the base for all words, so h2, h3
 * and the lists inherit the colour that they do not set. Styles by tag from the caller are merged
 * over these.
 */
import { getFontSize, isRecord, smartMerge } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import { FontSize, FontsFamily, LineHeight, Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { HtmlView } from "./HtmlView";

type HtmlRenderContentProps = {
  htmlText?: string;
  customStyle?: StyleProp<TextStyle>;
  /** Changes and adds styles by tag. */
  customTagsStyles?: Record<string, TextStyle>;
};

/** HTML in the kit's fonts, sizes and colours. Layouts from the server place it, too. */
export function HtmlRenderContent({ htmlText, customStyle, customTagsStyles }: HtmlRenderContentProps) {
  const { GRAY_800, BLUE } = useColors();
  const fontScale = useFontScale();
  // Stands after the hooks, which must run in the same order at each drawing.
  if (typeof htmlText !== "string") return null;

  const scaled = (size: number) => getFontSize(fontScale, size);
  const letters = (size: keyof typeof FontSize, height: keyof typeof LineHeight): TextStyle => ({
    fontSize: scaled(FontSize[size]),
    lineHeight: scaled(LineHeight[height]),
  });
  const words: TextStyle = { color: GRAY_800, fontFamily: FontsFamily.SANS_REGULAR };
  const custom = recordOf(StyleSheet.flatten(customStyle));
  const list = { paddingLeft: scaled(LIST_INDENT) };
  // Order decides: custom comes last in div, h1 and a, so a colour in it also replaces the blue of
  // links.
  const tagsStyles = {
    div: { ...words, ...letters("M", "M"), ...custom },
    h1: { marginVertical: Spacing.M, ...words, ...letters("3XL", "XL"), ...custom },
    h2: letters("2XL", "L"),
    h3: letters("XL", "L"),
    a: { color: BLUE, ...letters("M", "M"), ...custom },
    sup: { fontSize: scaled(FontSize.XXS) },
    ul: list,
    ol: list,
  };
  return (
    <HtmlView
      html={htmlText}
      baseStyle={tagsStyles.div}
      tagsStyles={smartMerge(tagsStyles, recordOf(customTagsStyles))}
      ignoredStyles={KEPT_STYLES}
    />
  );
}

const LIST_INDENT = 28;

/**
 * Passed on as ignoredStyles, so the HTML cannot change these: without custom styles, a paragraph
 * that asks for red at 40px keeps GRAY_800 and the scaled M size.
 */
const KEPT_STYLES = ["fontSize", "lineHeight", "color"] as const;

const recordOf = <Value extends object>(value: Value | undefined) =>
  isRecord(value) ? (value as Value) : undefined;
