import type { LinkClick } from "@quarvel/core/analytics";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { InfoBanner } from "@quarvel/ui/library/info-banner";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { StyleSheet } from "react-native";
import type { ServiceAddress } from "./address";
import { ADDRESS_EDIT_SECTION_ACTION_SHEET } from "./ChangeShippingAddressSheet";
import { text } from "./texts";

export interface AddressBarData {
  address?: ServiceAddress;
  labels?: { addressLabel?: string };
  analytics?: { linkClickAnalytics?: LinkClick };
}

export const addressBarTestId = (name = "addressBarId") => getGeneratedTestID(name, "AddressBar");

/** Names the address that a page is about; a press offers to change it. */
export function AddressBar({ data }: { data?: AddressBarData }) {
  const backgroundColor = useColors("fixedSurfaceInverseInfo");
  const isTextLarge = useIsTextLarge();
  if (!data?.address) return null;
  const label = data.labels?.addressLabel || text("shopAddress.yours");
  const click = data.analytics?.linkClickAnalytics;

  function change() {
    SheetManager.show(ADDRESS_EDIT_SECTION_ACTION_SHEET);
    reportClick(click);
  }

  return (
    <InfoBanner
      testId={addressBarTestId(label)}
      text={label}
      boldText={data.address.addressLine1}
      numberOfLines={isTextLarge ? 3 : 1}
      customStyle={{ backgroundColor }}
      hideCloseButton
      customTextStyle={styles.centred}
      onPress={change}
    />
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
