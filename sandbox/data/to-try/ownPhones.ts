/*
 * Lists the sandbox's own phones by IMEI, each followed by a second entry for its EID if it has
 * one. An IMEI that belongs to no phone closes the list.
 */
import type { TryOut } from "../../frame/tryOuts";
import { modelOf } from "../shop/catalogue/devices";
import { OWN_PHONES, type OwnPhone, UNKNOWN_IMEI } from "../shop/ownPhones";

const SIMS = { esim: "an eSIM", card: "a SIM card" };

function aboutPhone({ model, storageGb, sims, isBlocked }: OwnPhone): string {
  const name = `${modelOf(model)?.name}, ${storageGb} GB`;
  // A blocked phone is described by its block alone, and its SIM types are left out.
  return isBlocked
    ? `${name}, reported as stolen`
    : `${name}, takes ${sims.map((sim) => SIMS[sim]).join(" or ")}`;
}

export default {
  title: "Phones to bring along or trade in, by IMEI and EID",
  entries: [
    ...Object.values<OwnPhone>(OWN_PHONES).flatMap((phone): TryOut["entries"] => [
      [phone.imei, aboutPhone(phone)],
      ...(phone.eid ? [[phone.eid, "its EID"] as [string, string]] : []),
    ]),
    [UNKNOWN_IMEI, "in no register"],
  ],
} satisfies TryOut;
