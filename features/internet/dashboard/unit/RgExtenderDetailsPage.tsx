import { logger } from "@quarvel/core/logger";
import { useAppSelector } from "@quarvel/core/store";
import { pdHardwareDevicesSelector } from "@quarvel/features/home-network/household";
import { RG_EXTENDER_DETAILS_SKELETON } from "@quarvel/features/internet/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { type PageFooterProps, SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { NavProtectionFooter } from "@quarvel/ui/design-system/nav-protection";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useLayoutEffect, useMemo } from "react";
import { DashboardHeaderCardLoader } from "../header/DashboardHeaderCardLoader";
import { text } from "../texts";
import { unitTitle } from "./unitTitle";

export function RgExtenderDetailsPage({
  route,
  navigation,
}: ScreenProps<"InternetDashboardRgExtenderDetailsPage">) {
  const macAddress = route.params?.deviceId;
  const pageParams = useMemo(() => (macAddress ? { macAddress } : {}), [macAddress]);
  const title = unitTitle(
    route.params,
    useAppSelector(pdHardwareDevicesSelector),
    text("internetDashboard.extender"),
  );
  usePageColor("uiRibbonBackgroundWhite");
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useEffect(() => {
    logger.info(
      `PageBuilder InternetDashboard - RG/Extender Details params = ${JSON.stringify(Object.keys(pageParams))}`,
    );
  }, [pageParams]);

  return (
    <SkeletonPage
      key={macAddress}
      pageName={RG_EXTENDER_DETAILS_SKELETON}
      pageParams={pageParams}
      screenBackgroundColor="uiRibbonBackgroundWhite"
      firstPageLoader={DashboardHeaderCardLoader}
      footer={Footer}
      errorTitle={text("internetDashboard.unitNotLoaded")}
    />
  );
}

const Footer = (props: PageFooterProps) => <NavProtectionFooter {...props} verticalOffset={-Space._5Xl} />;
