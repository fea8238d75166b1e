import { text } from "@quarvel/features/services/texts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { DefaultServicesCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ServicesEmptyPage } from "./ServicesEmptyPage";

/** A first line or home brings a card of its own. */
const ORDERS = [UpdateTriggers.ORDER_OCCURRED];

export function ServicesTab() {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ flex: 1, backgroundColor }}>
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
    </View>
  );
}

/** Some cards have another form here. */
const nameOfPage = () => ({ pageName: Pages.SERVICES });

const Head = () => <View style={{ height: Spacing.S }} />;

const ServicesTabSkeleton = () => (
  <View style={{ marginTop: Spacing.M }}>
    <DefaultServicesCardSkeleton />
    <DefaultServicesCardSkeleton />
    <DefaultServicesCardSkeleton />
  </View>
);
