/*
 * Fills the carousel of phones on the protection page, one entry for each line that phonesOf
 * returns and in that order. A customer without phones still gets the title, with an empty list.
 */
import type { DetailsOverviewData } from "@quarvel/features/security/device-details";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { shownNumber } from "../device-hub/view";
import { contentOf } from "../home/cardLink";
import { phonesOf } from "../protection/protection";
import { devicePictureUrl } from "../shop/catalogue/devices";

const card: Card = (call): DetailsOverviewData => {
  // Each entry carries its number twice, worded for display and as the raw ctn. Its slotOrder
  // counts from 1.
  const say = speaking(call);
  return {
    title: say("Protection", "Protección"),
    devices: phonesOf(call).map((line, index) => ({
      imageUrl: devicePictureUrl(call, line.device),
      nickname: {
        label: say(`${line.name}’s phone`, `Teléfono de ${line.name}`),
        accessibilityLabel: line.device.name,
      },
      accountNumber: line.ban,
      lineNumber: shownNumber(line),
      rawLineNumber: line.ctn,
      analytics: { ...contentOf("Security Device Carousel", line.device.name), slotOrder: index + 1 },
    })),
  };
};

export default card;
