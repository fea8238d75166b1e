/*
 * Asks for another address and looks for an offer there. The form hands the chosen address to
 * `send`, which converts it, calls `look`, reports the outcome and, if this address does not
 * qualify either, makes it the one that the title speaks of. The result goes back to `useSend`,
 * whose state decides between advice and failure text.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { AddressForm, type ServiceAddress } from "@quarvel/features/shop/address";
import { createStatusCode } from "@quarvel/features/wbb/analytics";
import { getServiceAddress, offerOf, type WbbFeed } from "@quarvel/features/wbb/feed";
import type { WbbAddress } from "@quarvel/features/wbb/names";
import { Page } from "@quarvel/frame/pages/plain-page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Spoken, Words } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { text } from "../texts";
import {
  buildChangeServiceAddressFormAnalyticsObj,
  sendServiceAddressFormSaveSubmitEvent,
} from "./serviceAddressFormAnalytics";

interface ChangeServiceAddressPageProps {
  /** Where Velora cannot be had. */
  address?: WbbAddress;
  /** Looks for an offer there; the flow goes on by itself if there is one. */
  look: (address: WbbAddress) => Promise<ServiceResult<WbbFeed, unknown>>;
}

/**
 * The form and the feed name the same things differently: `glid` becomes `addressId`, `state`
 * becomes `stateOrProvince` and `zip` becomes `postCode`.
 */
const addressOf = ({ addressLine1, addressLine2, city, state, zip, glid }: ServiceAddress): WbbAddress => ({
  addressId: glid,
  fullAddress: { addressLine1, addressLine2, city, stateOrProvince: state, postCode: zip },
});

/** For an address where Velora is not sold: another one may do. What was typed stays until it has. */
export function ChangeServiceAddressPage({ address, look }: ChangeServiceAddressPageProps) {
  // Begins as the address from the props and later holds the last one that was turned down. The
  // prop is read when the page mounts; a later change of it has no effect here.
  const [refused, setRefused] = useState(address);
  const { send, isSending, state } = useSend(async (given: ServiceAddress) => {
    const found = await look(addressOf(given));
    const [error, feed] = found;
    // Without a feed `kind` is undefined, so the report says not qualified and the title keeps its
    // address.
    const kind = feed && offerOf(feed).kind;
    sendServiceAddressFormSaveSubmitEvent(
      feed?.flowType ?? "",
      !error,
      createStatusCode(error),
      kind === "offered",
    );
    // Any other outcome leaves the title alone. After an error, nothing has been learnt about the
    // address that was entered.
    if (kind === "notQualified") setRefused(feed?.addressInfo);
    return found;
  });
  const hasFailed = state === "failed";
  useEffect(() => {
    AnalyticsManager.sendRNPageLoad(buildChangeServiceAddressFormAnalyticsObj().pageLoadAnalytics);
  }, []);

  // Trimmed, so that an address of mere blanks counts as none and gets the title without a street.
  const street = getServiceAddress(refused?.fullAddress).trim();
  const { isServed } = refused?.serviceQualification ?? {};
  const title = street
    ? text(isServed ? "wbbChangeAddress.servedAt" : "wbbChangeAddress.titleOf", { street })
    : text("wbbChangeAddress.title");
  const adviceKey = isServed ? "wbbChangeAddress.adviceWhereServed" : "wbbChangeAddress.advice";
  // A failure replaces the advice, whether the address is served or not, while the title stays.
  const advice = text(hasFailed ? "wbbChangeAddress.failed" : adviceKey);
  return (
    <Page>
      <Spoken isStatus words={`${title}. ${advice}`} style={styles.words}>
        <Words isTitle styleName="headingLgBold" text={title} />
        <Words
          styleName="bodyBaseRegular"
          color={hasFailed ? "textUrgent" : "textBodySubtle"}
          text={advice}
        />
      </Spoken>
      <AddressForm buttonLabel={text("wbbChangeAddress.check")} isBusy={isSending} onChosen={send} />
    </Page>
  );
}

const styles = StyleSheet.create({ words: { gap: Space.xs } });
