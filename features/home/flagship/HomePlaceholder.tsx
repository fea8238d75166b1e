import { SummaryPlaceholder } from "@quarvel/features/bills/lander-cards";
import { Block, SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

/** What most homes begin with: an alert, the bill, and usage on its band. */
export function HomePlaceholder() {
  const { uiRibbonBackgroundWhite } = useColors();
  return (
    <>
      <SlimCardSkeleton />
      <SummaryPlaceholder />
      <RibbonContainer
        type="solid"
        backgroundColor={uiRibbonBackgroundWhite}
        hasBottomCap={false}
        bottomLeftRadius={0}
        style={styles.band}
      >
        <View style={styles.usage}>
          <ShimmerEffect>
            <Block height={207} colorKey="GRAY_300" radius="L" />
          </ShimmerEffect>
        </View>
      </RibbonContainer>
    </>
  );
}

const styles = StyleSheet.create({
  // The band's edge runs through the space below the card before it.
  band: { flexGrow: 1, marginTop: Space.sm - CAP_HEIGHT },
  usage: { padding: Space.lg },
});
