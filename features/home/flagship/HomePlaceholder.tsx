import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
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
      <BillPlaceholder />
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

const BillPlaceholder = () => (
  <PageCard>
    <ShimmerEffect>
      <View style={styles.top}>
        <View style={styles.names}>
          <Block width="75%" height={16} colorKey="GRAY_300" radius="S" />
          <Block width="55%" height={12} colorKey="GRAY_300" radius="S" />
        </View>
        <Block width={104} height={32} colorKey="GRAY_300" radius="S" />
      </View>
      <Block width="58%" height={12} colorKey="GRAY_300" radius="S" style={styles.message} />
      <View style={styles.buttons}>
        <Block height={48} colorKey="GRAY_300" radius="XL" />
        <Block height={48} colorKey="GRAY_300" radius="XL" />
      </View>
    </ShimmerEffect>
  </PageCard>
);

const styles = StyleSheet.create({
  top: { flexDirection: "row", justifyContent: "space-between", gap: Space.md, minHeight: 44 },
  names: { flex: 1, gap: Space.xs },
  message: { marginTop: Space.md, marginBottom: Space.md + Space._2Xs },
  buttons: { gap: Space.xs },
  // The band's edge runs through the space below the card before it.
  band: { flexGrow: 1, marginTop: Space.sm - CAP_HEIGHT },
  usage: { padding: Space.lg },
});
