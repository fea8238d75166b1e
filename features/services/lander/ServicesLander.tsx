import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { NavProtectionFooter } from "@quarvel/ui/design-system/nav-protection";
import { Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

export function ServicesLander() {
  return (
    <SkeletonPage
      pageName="services-lander-skeleton"
      screenBackgroundColor="uiRibbonBackgroundGray"
      firstPageLoader={Placeholder}
      footer={NavProtectionFooter}
    />
  );
}

const Placeholder = () => (
  <View style={{ paddingTop: Space.xl }}>
    <SlimCardSkeleton />
    <SlimCardSkeleton />
    <SlimCardSkeleton />
    <SlimCardSkeleton />
  </View>
);
