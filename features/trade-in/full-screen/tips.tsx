/*
 * Offers a link that opens a sheet with tips, sorted by question. TipsWithLink keeps no more than
 * whether the sheet is open. TipsContent takes the labels from TradeInContext and the phone from
 * the store, so it needs both above it and gets no props from the link.
 */
import { type PageLoad, reportedSheet } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import {
  formatTipText,
  getAccessibilityLabel,
  getQuestionsAndTips,
  TradeInContext,
  targetModelDetailsSelector,
  tradeInText,
} from "@quarvel/features/trade-in/offers";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { useContext, useState } from "react";
import { View } from "react-native";
import { tradeInV2TestIds } from "./parts";

interface TipsWithLinkProps {
  tipsText?: string;
  linkText?: string;
  /** Stands over the sheet. */
  title?: string;
  onLinkPress?: () => void;
  /** Of the sheet. */
  pageLoad?: PageLoad;
}

/** A way to find out how a phone stands. */
export function TipsWithLink({ tipsText, linkText, title, onLinkPress, pageLoad }: TipsWithLinkProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // The sheet opens whether or not a caller listens, as onLinkPress is optional.
  function open() {
    setIsOpen(true);
    onLinkPress?.();
  }
  // The page load and the way to close go through reportedSheet together. Its result is spread
  // last, so its props win over any of the same name before them.
  return (
    <View style={styles.link}>
      <Words styleName="bodySmRegular" color="textBodySubtle" text={tipsText} />
      <Text
        testID={tradeInV2TestIds.helpSuggestionsLinkID}
        accessibilityRole="link"
        styleName="bodySmMedium"
        text={linkText}
        onPress={open}
        customStyle={styles.linkText}
      />
      <Sheet
        testID={tradeInV2TestIds.tipsWithLinkModal}
        headerText={title}
        isVisible={isOpen}
        {...reportedSheet({ pageLoad }, () => setIsOpen(false))}
      >
        <TipsContent />
      </Sheet>
    </View>
  );
}

/** All tips, by the question that they help with. */
export function TipsContent() {
  const styles = useStyles();
  const { labels } = useContext(TradeInContext);
  const target = useAppSelector(targetModelDetailsSelector);
  // A question without tips falls back to an empty list and keeps its heading with nothing below.
  // A tip's text is its key, so it must not repeat within a question. The number is for screen
  // readers alone: the tip at index 0 is announced as number 1, while the screen shows just the
  // text.
  return (
    <View style={styles.questions}>
      {Object.entries(getQuestionsAndTips(labels, target)).map(([code, { question, tips = [] }]) => (
        <View key={code} style={styles.tips}>
          <Words isTitle styleName="headingXsMedium" text={question} />
          {tips.map((tip, index) => (
            <View
              key={tip}
              accessible
              accessibilityLabel={`${getAccessibilityLabel(tradeInText("tradeInSteps.tip"), index + 1)}. ${formatTipText(tip)}`}
            >
              <Words styleName="bodyBaseRegular" color="textBody" text={formatTipText(tip)} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  link: { gap: Space._3Xs },
  linkText: { color: colors.textLink, textDecorationLine: "underline" },
  questions: { gap: Space.lg },
  tips: { gap: Space._2Xs },
}));
