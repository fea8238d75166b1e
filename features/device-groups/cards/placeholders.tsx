import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";

const GREY = { colorKey: "GRAY_300", radius: "L" } as const;

export function DeviceGroupsSkeleton({ deviceCount = 0 }) {
  return (
    <ShimmerEffect>
      <View style={{ gap: Space.md, paddingHorizontal: Space.lg, paddingBottom: Space._7Xl }}>
        <View style={{ flexDirection: "row", justifyContent: "space-between" }}>
          <Block {...GREY} height={Space.lg} width="50%" />
          <Block {...GREY} height={Space.lg} width={100} />
        </View>
        <Block {...GREY} height={152} />
        {deviceCount > 0 && <Block {...GREY} height={Space.lg} width={150} />}
        {Array.from({ length: deviceCount }, (_, index) => (
          <Block key={index} {...GREY} height={100} />
        ))}
      </View>
    </ShimmerEffect>
  );
}

export const DeviceAndGroupsLanderSectionSkeleton = () => <DeviceGroupsSkeleton deviceCount={3} />;
