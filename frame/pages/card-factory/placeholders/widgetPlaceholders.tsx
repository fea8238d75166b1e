import { BackgroundShimmerEffect, ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, Spacing, useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Block, besidePage, centred, FullWidthCard, RaisedCard, row } from "./shapes";

/** `height` is one of `BackgroundShimmerEffectHeight`. */
export function DefaultWidgetSkeleton({ height }: { height: number }) {
  const backgroundColor = useColors("ALWAYS_TRANSPARENT");
  return (
    <View style={[besidePage, { flex: 1, backgroundColor }]}>
      <BackgroundShimmerEffect height={height} />
    </View>
  );
}

export const DynamicHomeNetworkCardShimmeringView = () => (
  <FullWidthCard style={{ height: 360, borderRadius: BorderRadius.L, padding: Spacing.M, margin: Spacing.M }}>
    <ShimmerEffect>
      <Block height={198} colorKey="GRAY_300" radius="S" />
      <Block height={34} colorKey="GRAY_300" radius="S" style={{ marginTop: Spacing.M }} />
      <Block height={34} colorKey="GRAY_300" radius="S" style={{ marginTop: Spacing.S }} />
    </ShimmerEffect>
  </FullWidthCard>
);

export function ServiceCheckupSkeleton() {
  const colorKey = useDarkModeSelect("GRAY_200", "GRAY_300");
  return (
    <RaisedCard
      style={{
        height: 248,
        paddingHorizontal: Spacing.M,
        paddingVertical: Spacing.L,
        marginHorizontal: Spacing.M,
        marginVertical: Spacing.L,
      }}
    >
      <ShimmerEffect>
        <Block height={20} width={128} colorKey={colorKey} style={{ marginBottom: Spacing.L }} />
        <Block height={156} colorKey={colorKey} />
      </ShimmerEffect>
    </RaisedCard>
  );
}

export const SkeletonDeviceShimmeringView = () => (
  <View style={{ marginBottom: Spacing.M }}>
    <FullWidthCard style={{ paddingHorizontal: Spacing["2XL"], paddingTop: Spacing.L }}>
      <ShimmerEffect>
        <View style={centred}>
          <Block height={20} width="50%" />
          <Block height={60} width={60} style={{ marginTop: Spacing.XL }} />
          <Block height={28} width="80%" style={{ marginVertical: Spacing.XL }} />
        </View>
      </ShimmerEffect>
    </FullWidthCard>
  </View>
);

export function SkeletonWirelessDeviceShimmeringView() {
  const rounded = { borderRadius: Spacing["2XS"] };
  return (
    <FullWidthCard
      style={{
        height: 332,
        width: "90%",
        alignSelf: "center",
        marginVertical: Spacing.M,
        borderRadius: Spacing.M,
      }}
    >
      <ShimmerEffect>
        <View style={[row, { justifyContent: "space-evenly" }]}>
          <View style={{ paddingLeft: Spacing.M, paddingRight: Spacing.XS, paddingTop: Spacing.L }}>
            <Block height={28} style={rounded} />
            <Block height={44} width={230} style={[rounded, { marginTop: Spacing.XS }]} />
          </View>
          <Block height={80} width={80} style={[rounded, { marginTop: Spacing.L, marginRight: Spacing.M }]} />
        </View>
        <Block
          height={144}
          width="auto"
          style={{ marginTop: 60, marginHorizontal: Spacing.M, borderRadius: Spacing.S }}
        />
      </ShimmerEffect>
    </FullWidthCard>
  );
}

export const KindrelBenefitsCardSkeleton = () => (
  <RaisedCard style={{ height: 112, margin: Spacing.M }}>
    <ShimmerEffect>
      <View
        style={[centred, { width: "55%", height: 112, padding: Spacing.M, justifyContent: "space-between" }]}
      >
        <Block height={Spacing.XL} width={Spacing.XL} colorKey="GRAY_300" radius="S" />
        <Block height={Spacing.L} width={Spacing["7XL"] + Spacing["2XL"]} colorKey="GRAY_300" radius="S" />
      </View>
    </ShimmerEffect>
  </RaisedCard>
);
