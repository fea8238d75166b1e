import { text } from "@quarvel/features/services/texts";
import { ForCustomers } from "@quarvel/frame/login/for-customers";
import { SectionSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { NothingYet } from "@quarvel/frame/pages/plain-page";
import { UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { NavProtectionFooter } from "@quarvel/ui/design-system/nav-protection";

/** A first line or home brings a section of its own. */
const ORDERS = [UpdateTriggers.ORDER_OCCURRED];

export function ServicesLander() {
  return (
    <ForCustomers title={text("services.signInFirst")}>
      <SkeletonPage
        pageName="services-lander-skeleton"
        screenBackgroundColor="uiRibbonBackgroundGray"
        firstPageLoader={SectionSkeleton}
        errorTitle={text("services.notLoaded")}
        emptyPage={<EmptyServices />}
        footer={NavProtectionFooter}
        reloadedAfter={ORDERS}
      />
    </ForCustomers>
  );
}

const EmptyServices = () => (
  <NothingYet
    pictogram="Devices"
    title={text("servicesTabEmptyPage.title")}
    description={text("servicesTabEmptyPage.subtitle")}
  />
);
