import type { Card } from "../../frame/pages";
import { LINE_STATES, postpaidLinesOf } from "../services/lines";
import { linkClick } from "../services/reports";
import { devicePictureUrl } from "../wireless/devices";
import { lineState } from "../wireless/lines";

const DETAILS = "native://wirelessDeviceDetailsPage";

/** A slim card for each line. */
const card: Card = (call) =>
  postpaidLinesOf(call).map((line) => {
    const state = lineState(call, line);
    const number = line.ctn.replace(/(\d{3})(\d{3})/, "($1) $2-");
    return {
      title: line.name,
      subtitle: `${number}\n${state === "active" ? line.device.name : LINE_STATES[state][call.language]}`,
      iconUrl: devicePictureUrl(call, line.device),
      destLink: `${DETAILS}?accountNumber=${line.ban}&lineNumber=${line.ctn}`,
      analytics: { linkClick: linkClick("Wireless line", DETAILS) },
    };
  });

export default card;
