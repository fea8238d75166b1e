/*
 * Draws a long legal text with the same padding at the sides and below, either as HTML or as a
 * plain text.
 */
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { PayloadType } from "./legalTexts";

type RenderLongLegalMessageProps = { type: PayloadType; payload?: string };

/**
 * Trusts `type` and does not look into the payload: any type but HTML ends up as plain text, where
 * tags would show as characters.
 */
export function RenderLongLegalMessage({ type, payload }: RenderLongLegalMessageProps) {
  const { GRAY_800 } = useColors();
  return (
    <View style={styles.text}>
      {type === PayloadType.HTML ? (
        <HtmlRenderContent htmlText={payload} />
      ) : (
        <TextWithStyle text={payload} styleName="bodyRegular" customStyle={{ color: GRAY_800 }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ text: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.L } });
