/*
 * Shows the plan page and the device page, which differ only in the page name they ask for.
 * `HubPage` reads a line from the route's parameters, `OfLine` hands a line to its child function,
 * and a `SkeletonPage` is drawn with that line as its context.
 */
import { lineOfParams, OfLine } from "@quarvel/features/wireless/line";
import { ServiceCheckupSkeleton } from "@quarvel/features/wireless/placeholders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { SkeletonDeviceShimmeringView } from "@quarvel/frame/pages/card-factory/placeholders";
import { PageError, SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import type { LineParams } from "./names";
import { text } from "./texts";

export const WirelessPlanDetails = ({ route }: ScreenProps<"wirelessPlanDetailsPage">) => (
  <HubPage name={Pages.WIRELESS_PLAN_DETAILS_PAGE} params={route.params} />
);

export const WirelessDeviceDetails = ({ route }: ScreenProps<"wirelessDeviceDetailsPage">) => (
  <HubPage name={Pages.WIRELESS_DEVICE_DETAILS_PAGE} params={route.params} />
);

/**
 * One string serves as both page name and skeleton id. `redirectToMainPage` is given `goBack`, so
 * it leads to the page before this one and not to a fixed main page.
 */
function HubPage({ name, params }: { name: string; params: LineParams }) {
  const backgroundColor = useColors("BACKGROUND");
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <OfLine line={lineOfParams(params)}>
        {(line) => (
          <SkeletonPage
            pageName={name}
            skeletonId={name}
            contextParams={{ ...line }}
            redirectToMainPage={rootNavigation.goBack}
            CustomSkeletonPage={HubPagePlaceholder}
            errorPage={<PageError title={text("upgradeOffers.lineNotLoaded")} />}
          />
        )}
      </OfLine>
    </View>
  );
}

/**
 * Handed over as a component, so `SkeletonPage` creates it, whereas the error page is passed as a
 * finished element.
 */
const HubPagePlaceholder = () => (
  <>
    <SkeletonDeviceShimmeringView />
    <ServiceCheckupSkeleton />
  </>
);
