/*
 * Turns a model's state of sale into the status that the app knows and, for a phone that is not
 * yet on general sale, into a notice with a calendar entry. Both read the same field of the
 * catalogue.
 */
import { DeviceSaleStatus } from "@quarvel/features/buying/names";
import type { ComingSoon } from "@quarvel/features/buying/obstacles";
import { dayOf } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { monthAndDay } from "../overview/wording";
import type { DeviceModel } from "./catalogue/devices";

const SALE_STATUS = {
  onSale: DeviceSaleStatus.AVAILABLE,
  announced: DeviceSaleStatus.COMING_SOON,
  earlyOrder: DeviceSaleStatus.DEEP_LINK_PRE_ORDER_AVAILABLE,
};

/**
 * A past model has no entry in SALE_STATUS, so it has to be answered before the lookup.
 */
export const saleStatusOf = ({ sale }: Pick<DeviceModel, "sale">): DeviceSaleStatus | undefined =>
  sale === "past" ? undefined : SALE_STATUS[sale];

const DAYS_TO_LAUNCH = 21;

/** Nothing of a phone that anybody can buy. */
export function comingSoonOf(call: GuestCall, { id, name, sale }: DeviceModel): ComingSoon | undefined {
  // Narrows sale to two values, so whatever is not announced below is an early order.
  if (sale !== "announced" && sale !== "earlyOrder") return undefined;
  const say = speaking(call);
  // Counted from the call's day, so the launch stays 21 days ahead as time passes. The raw day
  // goes into the calendar, the worded one into the text.
  const day = dayOf(call, DAYS_TO_LAUNCH);
  const shown = monthAndDay(call, day);
  return {
    toastMessageTitle: say("Coming soon", "Muy pronto"),
    toastMessageBody:
      sale === "announced"
        ? say(`On sale from ${shown}.`, `A la venta desde el ${shown}.`)
        : say(
            `On sale from ${shown}. Earlier by invitation only.`,
            `A la venta desde el ${shown}. Antes, solo con invitación.`,
          ),
    addToCalendar: {
      id: `launch-${id}`,
      buttonText: say("Remind me", "Recordármelo"),
      title: say("is on sale", "está a la venta"),
      startDate: `${day}T09:00:00`,
      endDate: `${day}T10:00:00`,
      url: `${call.site}/buy/phones`,
      notes: say(`Order your ${name} in myQuarvel.`, `Pide tu ${name} en myQuarvel.`),
    },
  };
}
