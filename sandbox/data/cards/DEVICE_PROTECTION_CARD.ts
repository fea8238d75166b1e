/*
 * Shows the protection of the selected line's device in one of three forms. Without protection it
 * offers the cover and its price, with protection it lets the customer file a claim, and with an
 * open claim it shows tiles to follow that claim. The forms share their header, bullets and legal
 * text, and the two protected ones also share a subheader and the upgrade tile.
 */
import type { DeviceProtectionData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { dollars } from "../bills/words";
import { viewOf } from "../device-hub/view";
import { deviceProtection } from "../shop/catalogue/plans";

const PAGE = "/acctmgmt/wireless/device-protection";

export default function card(call: Call): DeviceProtectionData {
  const { line, say, date, link } = viewOf(call);
  const { protection, device } = line;
  // The legal text marks its link words with double brackets, while their address is sent apart in
  // `legalLink`. Each language needs its own marked words.
  const cover = {
    header: say("Device protection", "Protección del equipo"),
    bullets: [
      say("Loss, theft and accidental damage", "Pérdida, robo y daños accidentales"),
      say("A replacement as soon as the next day", "Un reemplazo desde el día siguiente"),
    ],
    legalText: say(
      "A deductible applies to each claim. See the [[terms of coverage]].",
      "Cada reclamo tiene un deducible. Consulta los [[términos de la cobertura]].",
    ),
    legalLink: link("Terms of coverage", "Términos de la cobertura", `${PAGE}/terms`),
  };
  // Returning here leaves `protection` set for the code below, which reads the claim from it.
  if (!protection) {
    // The price comes from the shop's plan catalogue, the same for each device.
    const price = dollars(deviceProtection.monthlyCents);
    return {
      ...cover,
      notInsuredLabel: say("Not protected", "Sin protección"),
      description: say(
        `Cover this ${device.name} for ${price} a month:`,
        `Cubre este ${device.name} por ${price} al mes:`,
      ),
      button: link("Add protection", "Agregar protección", PAGE),
    };
  }

  const { claim } = protection;
  const insured: DeviceProtectionData = {
    ...cover,
    subHeader: say(`This ${device.name} is protected`, `Este ${device.name} está protegido`),
  };
  // This object is built outside a typed place, so without `as const` its `cardType` would widen
  // to a plain string and no longer fit a tile.
  const upgrade = {
    cardType: "upgradeProtection" as const,
    ...link("Upgrade protection", "Mejorar la protección", `${PAGE}/upgrade`),
  };
  // The button to file a claim exists only in this form; once a claim is open, its tiles take the
  // button's place.
  if (!claim) {
    return {
      ...insured,
      tiles: [upgrade],
      button: link("File a claim", "Hacer un reclamo", `${PAGE}/file-a-claim`),
    };
  }
  // The description ends in a colon because the shared bullets complete it.
  return {
    ...insured,
    description: say(
      `Claim ${claim.number} has been open since ${date(claim.filedOn)}. Your plan covers:`,
      `El reclamo ${claim.number} está abierto desde el ${date(claim.filedOn)}. Tu plan cubre:`,
    ),
    tiles: [
      {
        cardType: "claimStatus",
        ...link("Check claim status", "Ver el estado del reclamo", `${PAGE}/claim-status`),
      },
      {
        cardType: "trackReplacment",
        ...link("Track replacement", "Rastrear el reemplazo", `${PAGE}/track-replacement`),
      },
      {
        cardType: "activateReplacement",
        ...link("Activate replacement", "Activar el reemplazo", `${PAGE}/activate-replacement`),
      },
      upgrade,
    ],
  };
}
