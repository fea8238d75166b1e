import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import {
  CheckoutNavigationSource,
  WbbAnalyticsComponentIds,
  WbbAnalyticsPageIds,
} from "@quarvel/features/wbb/names";
import { ServiceAddress, useCheckoutLoadSpinner, WbbFooterPriceSummary } from "@quarvel/features/wbb/product";
import { useMoveToCheckout } from "@quarvel/features/wbb/to-checkout";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import type { ParamsOf, ScreenProps } from "@quarvel/frame/navigation/screens";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { Hairline } from "@quarvel/ui/design-system/card";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { ToastIconType } from "@quarvel/ui/library/toast";
import { ScrollView, StyleSheet, View } from "react-native";
import { createConfigurationPageLoadAnalyticIDs } from "./analyticsIds";
import { BoostersCard } from "./boosters/BoostersCard";
import { useBoosterSelection } from "./boosters/useBoosterSelection";
import { LegalTextExtra } from "./LegalTextExtra";
import { ServiceCard, ServiceReplacementCard } from "./serviceCards";
import { text } from "./texts";

const CHANGE_ADDRESS_SHEET = "wbbConfigurationChangeAddress";

/** With a booster or without: the one thing to choose before the checkout. */
export const WbbConfiguration = ({ route }: ScreenProps<"WbbConfiguration">) => (
  <HeldWhileSent>
    <Configuration params={route.params} />
  </HeldWhileSent>
);

function Configuration({ params }: { params: ParamsOf<"WbbConfiguration"> }) {
  const { pageLoad } = useWbbAnalytics();
  const selection = useBoosterSelection(params);
  const { loadingState, moveToCheckout, drawer } = useMoveToCheckout(CheckoutNavigationSource.CONTINUE);
  const isMoving = useCheckoutLoadSpinner(loadingState);
  const isTextLarge = useIsTextLarge();
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  usePageColor("uiRibbonBackgroundWhite");
  useReportPageOnFocus(() => pageLoad(createConfigurationPageLoadAnalyticIDs()), []);

  function goOn() {
    if (selection.isChosen) return moveToCheckout();
    showToastOfPage({
      title: text("wbbConfiguration.chooseTitle"),
      text: text("wbbConfiguration.choose"),
      iconType: ToastIconType.WARNING,
    });
  }

  const footer = (
    <WbbFooterPriceSummary
      buttonLabel={text("wbbConfiguration.continue")}
      isBusy={isMoving}
      isIncomplete={!selection.isChosen}
      onPress={goOn}
    />
  );

  return (
    <View style={{ flex: 1, backgroundColor }}>
      <ScrollView tabIndex={0}>
        <ServiceAddress
          actionSheetId={CHANGE_ADDRESS_SHEET}
          analyticsPageId={WbbAnalyticsPageIds.Configuration}
          analyticsServiceAddressButtonComponentId={WbbAnalyticsComponentIds.Configuration.ServiceAddress}
          onContactSupport={() => urlNavigationHandler.navigateToURL(NativeUrl.VOZIDI)}
        />
        <ServiceCard />
        <View style={styles.choice}>
          <BoostersCard {...selection} questionerFailuresCount={params?.questionerFailuresCount} />
          <Hairline />
          <ServiceReplacementCard />
          <LegalTextExtra />
        </View>
        {isTextLarge && footer}
      </ScrollView>
      {!isTextLarge && footer}
      {drawer}
    </View>
  );
}

const styles = StyleSheet.create({ choice: { gap: Space.lg, padding: Space.lg } });
