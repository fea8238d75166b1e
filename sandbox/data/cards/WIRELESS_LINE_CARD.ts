/*
 * Gives a slim list entry for each postpaid line, or an empty list if there are none. The
 * subtitle's second row names the device while the line is active, and otherwise gives its state.
 */
import type { Card } from "../../frame/pages";
import { shownNumber } from "../device-hub/view";
import { LINE_STATES, postpaidLinesOf } from "../services/lines";
import { linkClick } from "../services/reports";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { lineState } from "../wireless/lines";

/**
 * Reports use this bare address, without the numbers that destLink adds.
 */
const DETAILS = "native://wirelessDeviceDetailsPage";

/** A slim card for each line. */
const card: Card = (call) =>
  postpaidLinesOf(call).map((line) => {
    const state = lineState(call, line);
    return {
      title: line.name,
      subtitle: `${shownNumber(line)}\n${state === "active" ? line.device.name : LINE_STATES[state][call.language]}`,
      iconUrl: devicePictureUrl(call, line.device),
      destLink: `${DETAILS}?accountNumber=${line.ban}&lineNumber=${line.ctn}`,
      analytics: { linkClick: linkClick("Wireless line", DETAILS) },
    };
  });

export default card;
