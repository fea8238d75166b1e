import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { SwipeTo, type SwipeToProps } from "@quarvel/ui/design-system/button";
import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LegalAgreement, type LegalAgreementProps } from "./legal/LegalAgreement";
import { swipeToFooterTestId } from "./testIds";

interface SwipeToFooterProps extends LegalAgreementProps {
  swipeTo: SwipeToProps;
}

/** The foot of a page that moves money: what is agreed to, and the swipe that agrees. */
export function SwipeToFooter({ swipeTo, ...legal }: SwipeToFooterProps) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScreenFooter
      testID={swipeToFooterTestId.container}
      style={[styles.footer, { paddingBottom: bottom + Space.md }]}
    >
      <LegalAgreement {...legal} />
      <View testID={swipeToFooterTestId.swipeContainer}>
        <SwipeTo {...swipeTo} />
      </View>
    </ScreenFooter>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  footer: {
    ...BoxShadow.shadowOmni,
    gap: Space.md,
    paddingTop: Space.md,
    paddingHorizontal: Space.lg,
    borderTopLeftRadius: BorderRadius._16,
    borderTopRightRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersFullWidth,
  },
}));
