/** Phones that people bring along or hand in, as the carrier's register knows them. */
export interface OwnPhone {
  imei: string;
  eid?: string;
  /** The catalogue's model. */
  model: string;
  storageGb: number;
  sims: ("esim" | "card")[];
  isBlocked?: boolean;
}

export const OWN_PHONES = {
  eitherSim: {
    imei: "004402110000019",
    eid: "89001000000000000000000000000177",
    model: "lumo-11",
    storageGb: 256,
    sims: ["esim", "card"],
  },
  esimOnly: {
    imei: "004402110000027",
    eid: "89001000000000000000000000000274",
    model: "lumo-12",
    storageGb: 256,
    sims: ["esim"],
  },
  cardOnly: { imei: "004402110000035", model: "lumo-8", storageGb: 64, sims: ["card"] },
  /** Reported as stolen. */
  blocked: {
    imei: "004402110000043",
    model: "lumo-10",
    storageGb: 128,
    sims: ["esim", "card"],
    isBlocked: true,
  },
} satisfies Record<string, OwnPhone>;

/** Well formed, and in no register. */
export const UNKNOWN_IMEI = "004402110000050";

export const ownPhoneOf = (imei: string): OwnPhone | undefined =>
  Object.values<OwnPhone>(OWN_PHONES).find((phone) => phone.imei === imei);
