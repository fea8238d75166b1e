import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { SignOutButton } from "./SignOutButton";

export default function AccountSettingsPage() {
  return (
    <SkeletonPage
      pageName="application-settings-skeleton"
      screenBackgroundColor="uiRibbonBackgroundGray"
      firstPageLoader={Placeholder}
      footer={SignOutButton}
      errorFooter={SignOutButton}
    />
  );
}

const Placeholder = () => (
  <View style={{ paddingTop: Space.xl }}>
    <SlimCardSkeleton />
    <SlimCardSkeleton />
    <SlimCardSkeleton />
  </View>
);
