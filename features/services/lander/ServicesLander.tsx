import { text } from "@quarvel/features/services/texts";
import { SectionSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { NavProtectionFooter } from "@quarvel/ui/design-system/nav-protection";

export function ServicesLander() {
  return (
    <SkeletonPage
      pageName="services-lander-skeleton"
      screenBackgroundColor="uiRibbonBackgroundGray"
      firstPageLoader={SectionSkeleton}
      errorTitle={text("services.notLoaded")}
      footer={NavProtectionFooter}
    />
  );
}
