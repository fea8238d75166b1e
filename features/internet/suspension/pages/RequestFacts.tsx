/*
 * Lists the facts of a suspension request: its dates, fee, account, address and reason. The
 * request carries only an account number and a reason code, so the address and the reason's title
 * are looked up in the store.
 */
import { useAppSelector } from "@quarvel/core/store";
import { formatMoney } from "@quarvel/core/utils/pure";
import { selectWBBData } from "@quarvel/features/internet/details";
import { Hairline } from "@quarvel/ui/design-system/card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Fact } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { formatDateForDisplaying } from "../dates";
import { selectReasonCodeList } from "../state";
import { reasonsOf, type SuspensionRequest } from "../suspension";
import { text, titleOf } from "../texts";

export function RequestFacts({
  request,
  confirmationNumber,
}: {
  request: SuspensionRequest;
  /**
   * Known only after the suspension went through; the failure page shows the same facts without
   * it.
   */
  confirmationNumber?: string;
}) {
  const { accountNumber, reasonCode, requestedDate, autoRestoreDate, fee } = request;
  // An account that is not in the store leaves the address undefined, and the other facts still
  // show.
  const account = useAppSelector(selectWBBData).find((each) => each.accountNumber === accountNumber);
  const reasons = reasonsOf(useAppSelector(selectReasonCodeList));
  // A code that is not in the list still yields an object with its id, so `titleOf` has something
  // to work from.
  const reason = reasons.find(({ id }) => id === reasonCode) ?? { id: reasonCode };
  // The fee is compared with undefined because 0 is a real fee: it is formatted as money, where a
  // plain truth test would treat it as missing.
  return (
    <View style={styles.facts}>
      <Fact label={text("suspension.startsOn")} value={formatDateForDisplaying(requestedDate)} />
      <Fact label={text("suspension.restoresOn")} value={formatDateForDisplaying(autoRestoreDate)} />
      <Fact label={text("suspension.fee")} value={fee === undefined ? undefined : formatMoney(fee)} />
      <Hairline />
      <Fact label={text("suspension.confirmationNumber")} value={confirmationNumber} />
      <Fact label={text("suspension.account")} value={accountNumber} />
      <Fact label={text("suspension.address")} value={account?.serviceAddress} />
      <Fact label={text("suspension.reason")} value={titleOf(reason)} />
    </View>
  );
}

const styles = StyleSheet.create({ facts: { gap: Space.sm } });
