/*
 * Shows a plan's short legal text with a link inside it that opens the full terms in a modal. A
 * single boolean joins the two: a press on the link reports the click and sets it, and closing the
 * modal clears it. The modal stays in the tree while closed and takes its title and html from the
 * plan of the current render.
 */
import { getGeneratedTestID, setTestID } from "@quarvel/core/utils/pure";
import { HtmlModal } from "@quarvel/features/shop/pieces";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import type { FiberPlan, PlanSelectionAnalytics } from "../records";
import { text } from "../texts";

export const fiberPdpPlanSelectionCardTcsShortContainerTestID = getGeneratedTestID(
  "fiber",
  "pdp",
  "planSelectionCardTcsShortContainer",
);
/**
 * Made once, outside the component, so the modal gets the same object at each render.
 */
const modalTestIds = {
  htmlScrollView: setTestID("fiber", "htmlModal", "htmlScrollView"),
  webViewScrollView: setTestID("fiber", "htmlModal", "webViewScrollView"),
};

interface FiberTcsShortProps {
  plan: FiberPlan;
  analytics?: PlanSelectionAnalytics;
}

/** The plan's terms in a sentence, and a link to all of them if they came. */
export function FiberTcsShort({ plan, analytics = {} }: FiberTcsShortProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const { legals, legalAccessibilityLabel } = plan;
  // A plan without legals gets neither the text nor the modal. The check follows useState because
  // hooks may not be skipped between renders.
  if (!legals) return null;
  const { htmlDetails = "" } = legals;
  // Without htmlDetails the label is an empty string, so no words offer terms that did not come.
  // With them the plan's own label wins, and an empty one gives way to the app's text.
  const linkLabel = htmlDetails && (legals.legalPlanOfferingLinkLabel || text("fiberProduct.offerDetails"));
  // Phones read the words of the whole text alone, and offer a link within it by its role.
  const spoken = legalAccessibilityLabel && `${legalAccessibilityLabel} ${linkLabel}`;

  function open() {
    // State takes effect after this handler returns, so the click report precedes any that the
    // modal makes on opening.
    reportClick(analytics.linkClick?.seeOfferDetailsButton);
    setIsOpen(true);
  }
  return (
    <View testID={fiberPdpPlanSelectionCardTcsShortContainerTestID}>
      <Text styleName="legalRegular" customStyle={styles.words} aria-label={spoken}>
        {legals.legalPlanText}{" "}
        <Text
          styleName="legalRegular"
          accessibilityRole="link"
          text={linkLabel}
          onPress={open}
          customStyle={styles.link}
        />
      </Text>
      <HtmlModal
        isVisible={isOpen}
        title={legals.legalModalHeader || text("fiberProduct.terms")}
        html={htmlDetails}
        onClose={() => setIsOpen(false)}
        reports={analytics.offerDetailsPage}
        testIds={modalTestIds}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  words: { textAlign: "center", color: colors.textLegal },
  link: { color: colors.textLink, textDecorationLine: "underline" },
}));
