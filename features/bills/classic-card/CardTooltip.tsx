/*
 * Shows an information icon that opens a closable tooltip, with a keyword in bold wherever it
 * occurs in the text. The open state lives here, and both the tooltip's own closing and the close
 * button reset it. Without a text nothing is drawn, not even the icon.
 */
import type { BillLabels } from "@quarvel/features/bills/wording";
import { CloseIconSvg, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { CommonTooltip } from "@quarvel/ui/library/tooltip";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { billAndPaymentTestIds as ids } from "./testIds";

interface CardTooltipProps {
  text: string | undefined;
  /** Stands in bold wherever the text has it. */
  keyword?: string;
  labels: BillLabels;
}

export function CardTooltip({ text, keyword, labels }: CardTooltipProps) {
  const { HIGH_EMPHASIS_REV: color } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  // Has to stay below the hooks, as the text may be missing on one render and there on the next.
  if (!text) return null;

  const close = () => setIsOpen(false);
  // Splitting removes the keyword, so it is put back before every later piece. "Bills and Bills"
  // with "Bills" gives "", " and " and "", which reads keyword, " and ", keyword. The match is
  // case-sensitive; if it fails, rest is empty and the whole text stays regular. An empty keyword
  // is skipped, since splitting by it would cut the text into characters.
  const [first, ...rest] = keyword ? text.split(keyword) : [text];
  const piece = (words: string | undefined, key: string, isBold = false) => (
    <TextWithStyle
      key={key}
      text={words}
      styleName={isBold ? "bodySmMedium" : "bodySmRegular"}
      customStyle={{ color }}
    />
  );
  // The close button sits outside the scrolling part, so it stays in reach with a long text.
  const content = (
    <>
      <ScrollView testID={ids.tooltipContentTestId} style={styles.words}>
        <Text>
          {piece(first, "first")}
          {rest.flatMap((words, index) => [
            piece(keyword, `keyword${index}`, true),
            piece(words, `words${index}`),
          ])}
        </Text>
      </ScrollView>
      <Touchable
        testID={ids.tooltipCloseTestId}
        accessibilityLabel={labels.tooltipCloseLabel}
        hitSlop={Spacing.M}
        onPress={close}
      >
        <CloseIconSvg size={Spacing.M} color={color} />
      </Touchable>
    </>
  );
  return (
    <CommonTooltip
      isVisible={isOpen}
      placement="bottom"
      onClose={close}
      accessibilityLabel={labels.tooltipLabel}
      content={content}
    >
      <Touchable accessibilityLabel={labels.tooltipLabel} hitSlop={Spacing.S} onPress={() => setIsOpen(true)}>
        <MyQuarvelIcons.InformationCircle size={20} colorKey="iconLink" />
      </Touchable>
    </CommonTooltip>
  );
}

const styles = StyleSheet.create({ words: { flexShrink: 1, maxHeight: 200 } });
