/*
 * Turns each of the customer's phones into an entry with picture, status text and icon, or gives
 * an empty list when there are none.
 */
import type { DeviceData } from "@quarvel/features/security/dashboard";
import type { Card } from "../../frame/pages";
import { phonesOf } from "../protection/protection";
import { standingOf, standingText } from "../protection/view";
import { linkClick } from "../services/reports";
import { devicePictureUrl } from "../shop/catalogue/devices";

/** One card for each phone. */
const card: Card = (call): DeviceData[] =>
  phonesOf(call).map((line) => {
    // Text and icon both come from this one standing. "fine" and "advancedOff" have icons of their
    // own, and anything else, say "unprotected", falls back to "warning".
    const standing = standingOf(call, line);
    return {
      lineNumber: line.ctn,
      nickname: line.name,
      imageUrl: devicePictureUrl(call, line.device),
      status: standingText(call, standing),
      iconType: { fine: "non", advancedOff: "info" }[standing as string] ?? "warning",
      linkClick: linkClick("Phone details", "/myquarvelapp/virtual/mobile-security-device-details"),
    };
  });

export default card;
