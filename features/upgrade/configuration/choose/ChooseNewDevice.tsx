/*
 * Loads what one line can upgrade to and shows the page on which the new phone is configured. The
 * request goes out when the page opens or gets another line, and its answer comes back through the
 * store, not as a return value. Until then the page shows a placeholder, or an error with a retry.
 * With an answer, the first phone sets the starting choices, and two providers hand the choices
 * and the line's payload to the sections beneath. The sections don't pass values to each other but
 * meet in that shared state.
 */
import { PageName } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import { pageLoad } from "@quarvel/features/upgrade/order/items";
import {
  deleteDeviceDetails,
  getDeviceDetailsWithUserDevice,
  type SelectedDeviceParams,
  selectUpgradeDevice,
} from "@quarvel/features/upgrade/state";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, PagePlaceholder, usePageColor } from "@quarvel/frame/pages/plain-page";
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { openOnSite } from "@quarvel/frame/web/browser";
import { Button } from "@quarvel/ui/design-system/button";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Notice } from "@quarvel/ui/page-pieces";
import { useEffect, useMemo } from "react";
import { ScrollView } from "react-native";
import { text, upgradeLabelsOver } from "../texts";
import { Accessories } from "./Accessories";
import { ColorsAndCapacities } from "./ColorsAndCapacities";
import { firstChoices } from "./choices";
import { PaymentOptions } from "./PaymentOptions";
import { PhoneFailure } from "./PhoneFailure";
import { PhonePicker } from "./PhonePicker";
import { PhoneView } from "./PhoneView";
import { PriceAndContinue } from "./PriceAndContinue";
import { Protection } from "./Protection";
import { TradeIn } from "./TradeIn";
import { UpgradeContext, useRenewedPhone, useSkuAsOffered } from "./usePhone";

const PHONES_ON_SITE = "/buy/phones";

/** The new phone of a line, with everything about it, on one page. */
export function ChooseNewDevice({ route }: Pick<ScreenProps<"ChooseNewDevice">, "route">) {
  const { selectedDeviceParams: line, selectedTrevant } = route.params;
  const { payload, hasFailed, load } = useLineDetails(line);
  // The labels of the answer are laid over the app's own texts here, once, so sections that read
  // the payload from UpgradeContext get the merged ones.
  const labels = useMemo(() => upgradeLabelsOver(payload?.labels), [payload?.labels]);
  // The object is a context value: made anew in each render, it would redraw all readers of the
  // context. It stays empty as long as there is no payload.
  const upgrade = useMemo(
    () => payload && { line, payload: { ...payload, labels } },
    [line, payload, labels],
  );
  useEffect(() => pageLoad(PageName.CHOOSE_NEW_DEVICE), []);

  // Failure is tested before the missing payload. A failed request has no payload either, so the
  // other order would leave the placeholder up for good.
  if (hasFailed) {
    return (
      <Page>
        <PageError title={text("upgradeConfiguration.notLoaded")} onRetry={load} />
      </Page>
    );
  }
  if (!payload) {
    return (
      <Page>
        <PagePlaceholder />
      </Page>
    );
  }
  // The first key of the answer decides the phone the page opens with. An answer with no devices
  // gives undefined and leads to NoPhones, so firstChoices isn't called without a phone.
  const [firstPhone] = Object.keys(payload.content.wireless.devices);
  if (!firstPhone) return <NoPhones />;
  // The route's selectedTrevant comes last in the spread and so wins over the one from
  // firstChoices, but when it is absent the spread adds nothing and the first choice stays.
  return (
    <SkeletonPageProvider
      id={line.subscriberNumber}
      initialState={{
        ...firstChoices(line, payload, firstPhone),
        ...(selectedTrevant && { selectedTrevant }),
      }}
    >
      <UpgradeContext value={upgrade}>
        <Configuration />
      </UpgradeContext>
    </SkeletonPageProvider>
  );
}

/**
 * Kept apart from ChooseNewDevice because a component can't read a context that it provides
 * itself: the hooks called here run beneath both providers.
 */
function Configuration() {
  const styles = useStyles();
  useSkuAsOffered();
  useRenewedPhone();
  usePageColor("uiRibbonBackgroundWhite");
  return (
    <PurchasePage>
      <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
        <PhonePicker />
        <PhoneView />
        <ColorsAndCapacities />
        <PaymentOptions />
        <TradeIn />
        <Protection />
        <Accessories />
        <PriceAndContinue />
      </ScrollView>
      <PhoneFailure />
    </PurchasePage>
  );
}

/** What a line can have is asked anew each time: prices and stock change. */
function useLineDetails(line: SelectedDeviceParams) {
  const dispatch = useAppDispatch();
  const { deviceDetails, fullPageAnimationLoader, lineRequest } = useAppSelector(selectUpgradeDevice);
  const load = () => void dispatch(getDeviceDetailsWithUserDevice({ line }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the open page may be given another line
  useEffect(() => {
    // Runs again for another subscriberNumber. The cleanup runs before that and on leaving the
    // page, so one line's details aren't shown for the next.
    load();
    return () => void dispatch(deleteDeviceDetails());
  }, [line.subscriberNumber]);
  // Failed means that a request is on record, the loader has stopped and no details came. Before
  // the first request is recorded this is false, and the placeholder shows instead of an error.
  return {
    payload: deviceDetails,
    hasFailed: !!lineRequest && !fullPageAnimationLoader && !deviceDetails,
    load,
  };
}

const NoPhones = () => (
  <Page>
    <Notice
      isCentred
      pictogram="PhonePlans"
      title={text("upgradeConfiguration.noPhones")}
      description={text("upgradeConfiguration.noPhonesInfo")}
    >
      <Button
        variant="secondary"
        label={text("upgradeConfiguration.seeAllPhones")}
        onPress={() => void openOnSite(`${appConfig.brenlowBaseUrl}${PHONES_ON_SITE}`)}
      />
    </Notice>
  </Page>
);

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { gap: Space.lg, paddingVertical: Space.lg },
}));
