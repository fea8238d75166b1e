/*
 * Puts the legal sentence over the swipe control in the footer of a screen. Everything but swipeTo
 * is handed on to LegalAgreement, which draws nothing when its texts are missing, and the swipe
 * then stands alone.
 */
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { SwipeTo, type SwipeToProps } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { EdgeBar } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LegalAgreement, type LegalAgreementProps } from "./legal/LegalAgreement";
import { swipeToFooterTestId } from "./testIds";

interface SwipeToFooterProps extends LegalAgreementProps {
  swipeTo: SwipeToProps;
}

/** The foot of a page that moves money: what is agreed to, and the swipe that agrees. */
export function SwipeToFooter({ swipeTo, ...legal }: SwipeToFooterProps) {
  // The inset is added to the usual padding, so the swipe clears the system's bar at the bottom:
  // an inset of 34 gives 34 plus Space.md.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScreenFooter testID={swipeToFooterTestId.container}>
      <EdgeBar style={[styles.bar, { paddingBottom: bottom + Space.md }]}>
        <LegalAgreement {...legal} />
        <View testID={swipeToFooterTestId.swipeContainer}>
          <SwipeTo {...swipeTo} />
        </View>
      </EdgeBar>
    </ScreenFooter>
  );
}

const styles = StyleSheet.create({ bar: { gap: Space.md } });
