/*
 * Shows the More tab as a `SkeletonPage`, in one version for signed-in customers and another for
 * guests. The login state picks the page, its footer and its error page together. Customers get
 * the sign-out button under the cards; guests get a sign-in button when their page fails.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { reportMorePage } from "../analytics";
import { MoreTabLazySkeleton } from "../parts/placeholders";
import { SignInButton, SignOutButton } from "../parts/sessionButtons";

const CUSTOMERS_PAGE = { pageName: "moreTab", skeletonId: "more-tab-skeleton" };
const GUESTS_PAGE = { pageName: "moreTabGuest", skeletonId: "more-tab-guest-skeleton" };

export function MoreTabScreen() {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  // States between signed out and signed in count as guest, so the page changes when login is
  // complete.
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  const page = isSignedIn ? CUSTOMERS_PAGE : GUESTS_PAGE;
  useReportPageOnFocus(reportMorePage);
  // The `key` changes with the page name, so signing in mounts a new `SkeletonPage` and no
  // component state of the guest's page carries over.
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <SkeletonPage
        key={page.pageName}
        {...page}
        shouldUseGetSkeletonV2
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        CustomSkeletonPage={MoreTabLazySkeleton}
        ListFooterComponent={isSignedIn ? Footer : undefined}
        errorPage={isSignedIn ? <PageError /> : <FailedGuestPage />}
      />
    </View>
  );
}

const Footer = () => (
  <View style={styles.button}>
    <SignOutButton />
  </View>
);

/** A guest's way to sign in stands on a card, which has not come. */
const FailedGuestPage = () => (
  <View style={styles.page}>
    <PageError />
    <View style={styles.button}>
      <SignInButton />
    </View>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 }, button: { margin: Space.lg } });
