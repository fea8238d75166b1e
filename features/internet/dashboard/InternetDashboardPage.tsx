/*
 * Shows the dashboard of one home internet account as a skeleton page that the server fills with
 * cards. The route's parameters become the context that is sent along, and its account number
 * decides which home is meant. Without a home in the store or in the link, a page for customers
 * without home internet takes its place. When loading fails, the error shown depends on whether
 * the named account belongs to the login.
 */
import { logger } from "@quarvel/core/logger";
import { useAppSelector } from "@quarvel/core/store";
import { BottomRibbonFooter } from "@quarvel/features/home-network/cards";
import { NoHomeInternet } from "@quarvel/features/home-network/sections";
import { INTERNET_DASHBOARD_SKELETON, ribbonMarginOffset } from "@quarvel/features/internet/names";
import { selectInternetAccount } from "@quarvel/features/support/state";
import { loginModule } from "@quarvel/frame/login/module";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { NothingThere, usePageColor } from "@quarvel/frame/pages/plain-page";
import { selectIsInitialized, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { PageError, SkeletonPage, useHasWholePageFailed } from "@quarvel/frame/pages/skeleton-page/page";
import { useEffect } from "react";
import { DashboardHeaderCardLoader } from "./header/DashboardHeaderCardLoader";
import { pageContextOf } from "./pageContext";
import { text } from "./texts";

/**
 * The hooks must stay above the early return, so that their number is the same whether or not a
 * home is known.
 */
export function InternetDashboardPage({ route }: ScreenProps<"InternetDashboardPage">) {
  const context = pageContextOf({ ...route.params });
  const hasHome = useAppSelector(selectInternetAccount) !== null;
  usePageColor("uiRibbonBackgroundWhite");
  // Their names alone: the values are the customer's account and street.
  const names = JSON.stringify(Object.keys(context));
  // The names are compared as one string, so a new context object with the same keys in the same
  // order is not logged again.
  useEffect(() => logger.info(`Skeleton InternetDashboard - params = ${names}`), [names]);

  // A home that the link names is shown, also when its service has ended.
  if (!hasHome && !context.accountNumber) return <NoHomeInternet />;
  return (
    <SkeletonPage
      pageName={INTERNET_DASHBOARD_SKELETON}
      skeletonId={INTERNET_DASHBOARD_SKELETON}
      shouldUseGetSkeletonV2
      shouldUseGetCardsV2
      forceRefresh
      contextParams={context}
      pageLoadOverride={{ optionalData: { "user.focusBan": context.accountNumber ?? "" } }}
      redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
      CustomSkeletonPage={DashboardHeaderCardLoader}
      errorPage={<NotLoaded ban={context.accountNumber} />}
      ListFooterComponent={Footer}
    />
  );
}

function NotLoaded({ ban }: { ban?: string }) {
  // Without an account number there is nothing to compare, and the failure counts as one of their
  // own home. If the login has no account info, the comparison gives undefined and a named home is
  // treated as unknown.
  const isTheirs = !ban || loginModule.getAccountInfo()?.accounts?.some((account) => account.ban === ban);
  if (isTheirs) return <PageError title={text("internetDashboard.notLoaded")} />;
  // The way on is the dashboard's plain address, which does not carry the unknown account along.
  return (
    <NothingThere
      pictogram="ConnectedHome"
      title={text("internetDashboard.unknownHome")}
      description={text("internetDashboard.unknownHomeText")}
      wayOn={{ label: text("internetDashboard.seeHome"), url: NativeUrl.INTERNET_DASHBOARD_PAGE }}
    />
  );
}

function Footer() {
  const isInitialized = useSkeletonSelector(selectIsInitialized);
  const hasFailed = useHasWholePageFailed();
  // The footer waits for the page to be initialized and stays away from a failed one, where it
  // would stand under the error.
  if (!isInitialized || hasFailed) return null;
  return (
    <BottomRibbonFooter
      useSolidBackground
      useMirror
      useHeightOffset
      customStyles={{ marginTop: ribbonMarginOffset }}
    />
  );
}
