/*
 * Builds the services page from the skeleton that its page name and skeleton id select.
 * ForCustomers wraps the whole page and carries the sign-in title. SkeletonPage is handed what to
 * draw while loading, when empty and on error, and the update trigger to reload after.
 */
import { text } from "@quarvel/features/services/texts";
import { ForCustomers } from "@quarvel/frame/login/for-customers";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { DefaultServicesCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ServicesEmptyPage } from "./ServicesEmptyPage";

/** A first line or home brings a card of its own. */
const ORDERS = [UpdateTriggers.ORDER_OCCURRED];

/**
 * The constants declared further down are read only when this renders, by which time the module
 * has run to its end.
 */
export function ServicesTab() {
  return (
    <ForCustomers title={text("services.signInFirst")}>
      <SkeletonPage
        pageName={Pages.SERVICES}
        skeletonId="services-skeleton"
        shouldUseGetSkeletonV2
        selectCardsParams={nameOfPage}
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        CustomSkeletonPage={ServicesTabSkeleton}
        ListHeaderComponent={Head}
        reloadedAfter={ORDERS}
        emptyPage={<ServicesEmptyPage />}
        errorPage={<PageError title={text("services.notLoaded")} />}
      />
    </ForCustomers>
  );
}

/** Some cards have another form here. */
const nameOfPage = () => ({ pageName: Pages.SERVICES });

/**
 * Declared outside ServicesTab to stay the same component between renders; an inline one would be
 * mounted anew each time.
 */
const Head = () => <View style={{ height: Spacing.S }} />;

const ServicesTabSkeleton = () => (
  <View style={{ marginTop: Spacing.M }}>
    <DefaultServicesCardSkeleton />
    <DefaultServicesCardSkeleton />
    <DefaultServicesCardSkeleton />
  </View>
);
