/*
 * Shows a phone that the customer already owns on a skeleton page of the shop. The phone's details
 * take two ways from here: what describes it goes into the page's parameters, while the full
 * details, IDs included, go into the page's initial state, where the cards read them.
 */
import { useAppSelector } from "@quarvel/core/store";
import { useConst } from "@quarvel/core/utils/hooks";
import { selectByodPDPDeviceDetails } from "@quarvel/features/buying/choice";
import { FlowType } from "@quarvel/features/buying/names";
import { PurchasePage } from "@quarvel/features/buying/pieces";
import { isNewToWireless } from "@quarvel/features/support/state";
import { loginModule } from "@quarvel/frame/login/module";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import { ByodNativePdpSkeleton } from "../ByodNativePdpSkeleton";
import { NEW_BYOD_NATIVE_PDP_PAGE, OFFER_CATEGORY } from "../names";
import { text } from "../texts";

/** The customer's own phone, as a product of the shop. */
export function NewByodNativePDPPage({ route: { params } }: Pick<ScreenProps<"ByodNativePDP">, "route">) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  const stored = useAppSelector(selectByodPDPDeviceDetails);
  // Where no account matches, the number is an empty string and not undefined.
  const accountNumber = useConst(
    () => loginModule.findAccountByAccountTypeAndStatus("wireless", "A")?.ban ?? "",
  );
  // Details that come with the route win over the stored ones. Only null or undefined falls back;
  // an empty object from the route would still be used.
  const deviceDetails = params?.deviceDetails ?? stored;
  // Memoised, so the page gets the same object until one of the inputs changes. A phone with an
  // imei, an eid and the name "Lumo 11" leaves only the name, joined by the three fields below.
  const pageParams = useMemo(() => {
    // They go into an address, which is no place for what identifies a phone.
    const { imei, eid, ...described } = deviceDetails ?? {};
    // The three fixed fields follow the spread, so a detail of the same name can't replace them.
    return {
      ...described,
      accountNumber,
      flowType: isNewToWireless(params?.isNonWirelessUser) ? FlowType.NEW : FlowType.AL,
      offerCategory: OFFER_CATEGORY,
    };
  }, [deviceDetails, accountNumber, params]);
  // The order counts: params may override the closed SIM sheet, and deviceDetails comes last so
  // that the value chosen above, perhaps from the store, isn't lost to an undefined one in params.
  const initialState = useConst(() => ({ isFulfillmentsVisible: false, ...params, deviceDetails }));
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <PurchasePage>
        <SkeletonPage
          pageName={NEW_BYOD_NATIVE_PDP_PAGE}
          pageParams={pageParams}
          initialState={initialState}
          refetchEnabled={false}
          firstPageLoader={ByodNativePdpSkeleton}
          errorTitle={text("byod.productNotLoaded")}
        />
      </PurchasePage>
    </View>
  );
}
