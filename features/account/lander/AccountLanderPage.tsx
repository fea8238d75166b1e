/*
 * Sets up the account page around SkeletonPage, which is given the page's name, its parameters and
 * what to show for the loading, empty and failed cases. The login state decides between an error
 * page and the way to the main page. The small components below fill the top, the bottom and the
 * places of cards still loading.
 */
import { SummaryPlaceholder } from "@quarvel/features/bills/lander-cards";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { NothingYet } from "@quarvel/frame/pages/plain-page";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { AccountsSkeleton } from "./AccountsSkeleton";
import { text } from "./texts";

const PAGE = "account-lander-skeleton";

export default function AccountLanderPage({ route }: ScreenProps<"accountLanderStackScreen">) {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  // Only a guest is sent away by a refusal: a customer signs out behind this page's gear.
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  // The nested pageParams are spread first, so a parameter given directly on the route wins: an
  // accountNumber of "1" inside and "2" outside yields "2". Without route parameters both spreads
  // add nothing.
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <SkeletonPage
        pageName={PAGE}
        skeletonId={PAGE}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        contextParams={{ ...route.params?.pageParams, ...route.params }}
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        errorPage={isSignedIn ? <PageError /> : undefined}
        emptyPage={<EmptyAccount />}
        CustomSkeletonPage={Placeholder}
        ListHeaderComponent={Head}
        ListFooterComponent={Foot}
      />
    </View>
  );
}

/**
 * The words are looked up when this renders, not when the module loads.
 */
const EmptyAccount = () => (
  <NothingYet
    pictogram="Person"
    title={text("accountLander.empty.title")}
    description={text("accountLander.empty.text")}
  />
);

/**
 * Defined outside the page so that they stay the same component between renders; created inside
 * it, they would be mounted anew each time.
 */
const Head = () => <View style={{ height: Space.md }} />;
const Foot = () => <View style={{ height: Space._7Xl }} />;

/** What its first cards leave in their places while they load. */
const Placeholder = () => (
  <>
    <AccountsSkeleton />
    <SummaryPlaceholder />
    <SlimCardSkeleton />
    <SlimCardSkeleton />
    <SlimCardSkeleton />
    <SlimCardSkeleton />
  </>
);
