/*
 * Turns the route's params into a line and hands it to the skeleton page, both as its initial
 * state and as its page params.
 */
import { lineOfParams } from "@quarvel/features/wireless/line";
import { WIRELESS_DASHBOARD_SKELETON } from "@quarvel/features/wireless/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { type PageFooterProps, SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { NavProtectionFooter } from "@quarvel/ui/design-system/nav-protection";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { DashboardPlaceholder } from "./device/WirelessTabsContainerCard";
import { text } from "./texts";

export function WirelessDashboardPage({ route }: Pick<ScreenProps<"WirelessDashboardMainPage">, "route">) {
  // Its first band's, which the header's curve lets through.
  usePageColor("uiRibbonBackgroundWhite");
  // Kept until the params change, so that a mere re-render passes on the same object and not a new
  // one that looks like a change to code comparing by identity.
  const line = useMemo(() => lineOfParams(route.params), [route.params]);
  return (
    <SkeletonPage
      pageName={WIRELESS_DASHBOARD_SKELETON}
      initialState={line}
      pageParams={line}
      screenBackgroundColor="uiRibbonBackgroundBlue"
      firstPageLoader={DashboardPlaceholder}
      footer={Footer}
      errorTitle={text("wirelessDashboard.notLoaded")}
    />
  );
}

/**
 * Defined outside the page so that it stays the same component between renders; one made inline
 * would be remounted each time. The offset comes after the spread and so wins over one in the
 * props.
 */
const Footer = (props: PageFooterProps) => <NavProtectionFooter {...props} verticalOffset={-Space._7Xl} />;
