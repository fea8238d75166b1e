/*
 * Draws grey shimmering shapes in place of the groups section while it loads. The blocks follow
 * the real layout from top to bottom: a heading with its link, one group card and, if asked for, a
 * heading and panels for devices. One `ShimmerEffect` wraps them all.
 */
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";

/**
 * `as const` keeps the values as literal types, so that they fit the props of `Block` when spread.
 */
const GREY = { colorKey: "GRAY_300", radius: "L" } as const;

/**
 * With the default of 0 both the device heading and the panels drop out, which leaves the groups
 * part alone. The index serves as key because the panels are identical and never change order.
 */
export function DeviceGroupsSkeleton({ deviceCount = 0 }) {
  return (
    <ShimmerEffect>
      <View style={{ gap: Space.md, paddingHorizontal: Space.lg, paddingBottom: Space._7Xl }}>
        <View style={{ flexDirection: "row", justifyContent: "space-between" }}>
          <Block {...GREY} height={Space.lg} width="50%" />
          <Block {...GREY} height={Space.lg} width={100} />
        </View>
        <Block {...GREY} height={152} />
        {deviceCount > 0 && (
          <View style={{ gap: Space._2Xs, marginTop: Space.md }}>
            <Block {...GREY} height={Space.lg} width={150} style={{ marginBottom: Space.xs }} />
            <Block {...GREY} height={Space.sm} />
            <Block {...GREY} height={Space.sm} width="60%" />
          </View>
        )}
        {Array.from({ length: deviceCount }, (_, index) => (
          <DevicePanel key={index} />
        ))}
      </View>
    </ShimmerEffect>
  );
}

/**
 * Its blocks take colour and corners from `shape` and not from `GREY`, since they lie on a tinted
 * panel.
 */
function DevicePanel() {
  const colors = useColors();
  const shape = { backgroundColor: colors.uiContainersStroke, borderRadius: BorderRadius._12 };
  return (
    <View
      style={{
        height: 100,
        flexDirection: "row",
        alignItems: "center",
        gap: Space.md,
        padding: Space.md,
        borderRadius: BorderRadius._16,
        backgroundColor: colors.uiContainersNested,
      }}
    >
      <Block height={Space._2Xl} width={Space._2Xl} style={shape} />
      <View style={{ flex: 1, gap: Space.xs }}>
        <Block height={Space.sm} width="70%" style={shape} />
        <Block height={Space.sm} width="50%" style={shape} />
      </View>
    </View>
  );
}

/**
 * Fixes the count at three, giving the device heading and three panels.
 */
export const DeviceAndGroupsLanderSectionSkeleton = () => <DeviceGroupsSkeleton deviceCount={3} />;
