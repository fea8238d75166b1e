/*
 * Lists the sites a home has allowed past its internet security, each with the request data that
 * blocks it again.
 */
import type { IOTException } from "@quarvel/features/internet/exceptions";
import { dayOfMoment } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import type { Home } from "../household/model";

/** The app learns it from the list. */
export const BLOCK_PATH = "/v1/internet-security/block";

export function exceptionsOf(call: Call, { ban, devices, securityExceptions }: Home): IOTException[] {
  // Formatting in UTC keeps the server's own time zone from shifting the day.
  const dayText = (moment: number) =>
    new Date(dayOfMoment(call, moment)).toLocaleDateString(`${call.language}-US`, {
      dateStyle: "long",
      timeZone: "UTC",
    });
  // An exception whose device has left the home stays listed, without a deviceName.
  return securityExceptions.map(({ id, url, macId, allowedAt }) => ({
    address: url,
    deviceName: devices.find((device) => device.macId === macId)?.name,
    dateAllowed: dayText(allowedAt),
    block: { url: BLOCK_PATH, id, ban },
  }));
}
