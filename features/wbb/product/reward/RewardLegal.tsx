/*
 * Lays out the legal side of a reward: a back button, a title, a fixed paragraph from the app's
 * texts and the offer's own terms as HTML from the feed. Leaving is up to the owner, through
 * onBackCallback.
 */
import { useAccessibilityFocus } from "@quarvel/core/utils/hooks";
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { Space } from "@quarvel/ui/design-system/tokens";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { BackButton } from "@quarvel/ui/library/nav-buttons";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

/** What the reward depends on, in the window that tells of it. */
export function RewardLegal({ onBackCallback, testID }: { onBackCallback?: () => void; testID?: string }) {
  const focused = useAccessibilityFocus<View>();
  // Undefined when the feed or any level of its labels is missing; the fixed paragraph above it is
  // shown all the same.
  const offerTerms = useTolerantWbbFeed()?.labels?.productDetailsPage?.terms?.html;
  return (
    <View ref={focused} testID={testID} style={styles.terms}>
      <BackButton onPress={() => onBackCallback?.()} />
      <Words isTitle styleName="headingXlBold" text={text("rewardLegalModal.termsConditions")} />
      <Words styleName="bodyBaseRegular" color="textBody" text={text("rewardLegalModal.longLegal")} />
      <HtmlRenderContent htmlText={offerTerms} />
    </View>
  );
}

const styles = StyleSheet.create({ terms: { gap: Space.md } });
