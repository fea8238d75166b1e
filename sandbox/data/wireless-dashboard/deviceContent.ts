/*
 * Makes the texts and icons that describe a device model, in the guest's language. deviceContent
 * fills a fixed structure from the catalogue's model, and its key features point to icon addresses
 * under FEATURE_ICONS_PATH. featureIcon answers for the file names in those addresses with an SVG.
 * Both sides take their names from OUTLINES, so an icon has to be added there before a feature can
 * use it.
 */
import type { DeviceDetailsInfoData } from "@quarvel/features/wireless/device-info";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { capacityName, type Device } from "../shop/catalogue/devices";

/**
 * Exported so that the addresses written by deviceContent and whatever serves the icons can share
 * one path.
 */
export const FEATURE_ICONS_PATH = "/content/device-features";

/**
 * Each key is an icon's file name without ".svg", and also the only names that iconUrl accepts.
 * The paths are drawn on a square of 24 units.
 */
const OUTLINES = {
  display: "M5 2h14v20H5Zm1.5 1.5v17h11v-17ZM10 5h4v1.5h-4Z",
  camera:
    "M8 4h8l2 3h4v13H2V7h4Zm.8 1.5-2 3H3.5v10h17v-10h-3.300l-2-3ZM12 9a4 4 0 1 0 0 8 4 4 0 0 0 0-8Zm0 1.5a2.5 2.5 0 1 1 0 5 2.5 2.5 0 0 1 0-5Z",
  battery: "M1 6h19v12H1Zm1.5 1.5v9h16v-9ZM4 9h10v6H4Zm17.5 1H23v4h-1.5Z",
};

/**
 * Wants the whole file name: "camera.svg" gives the drawing, while "camera", an unknown name or
 * undefined gives undefined.
 */
export function featureIcon(file: string | undefined): string | undefined {
  const outline = Object.entries(OUTLINES).find(([name]) => `${name}.svg` === file)?.[1];
  // With the evenodd rule, a shape inside another cuts a hole, which turns these filled paths into
  // outlines.
  return (
    outline &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="#13232D" fill-rule="evenodd" d="${outline}"/></svg>`
  );
}

/** What the catalogue says of a model. Its codes are left open: they belong to a variant. */
export function deviceContent(
  { language, site }: Pick<GuestCall, "language" | "site">,
  model: Device,
): DeviceDetailsInfoData["content"] {
  const say = speaking({ language });
  const iconUrl = (name: keyof typeof OUTLINES) => `${site}${FEATURE_ICONS_PATH}/${name}.svg`;
  // Labels serve as object keys, so two equal labels in one section would leave only the later
  // value. The rows keep the order in which they are written.
  const section = (title: string, entries: Record<string, string>) => ({
    title,
    accordionData: Object.entries(entries).map(([key, value]) => ({ key, value })),
  });
  const { name, screenInches, cameras, storageGb, hasEsim } = model;
  const screen = say(`${screenInches} inches`, `${screenInches} pulgadas`);
  // The number is grouped the English way in both languages: 4850 becomes "4,850 mAh".
  const battery = `${model.batteryMah.toLocaleString("en-US")} mAh`;
  // Used twice: joined into one text for the SIM row, and returned as a list at the end.
  const compatibleSimTypes = hasEsim ? ["Nano-SIM", "eSIM"] : ["Nano-SIM"];
  return {
    name,
    overviewDescription: say(
      `<div>The <b>${name}</b> pairs a bright ${screenInches}-inch display with an all-day battery and ${capacityName(storageGb)} of room for photos and apps.</div>`,
      `<div>El <b>${name}</b> combina una pantalla brillante de ${screenInches} pulgadas con batería para todo el día y ${capacityName(storageGb)} para fotos y apps.</div>`,
    ),
    keyFeatures: [
      { iconUrl: iconUrl("display"), title: say("Display", "Pantalla"), info: `OLED, ${screen}` },
      {
        iconUrl: iconUrl("camera"),
        title: say("Camera", "Cámara"),
        info:
          cameras === 1
            ? say("One rear camera", "Una cámara trasera")
            : say(`${cameras} rear cameras`, `${cameras} cámaras traseras`),
      },
      { iconUrl: iconUrl("battery"), title: say("Battery", "Batería"), info: battery },
    ],
    specifications: [
      section(say("Hardware", "Equipo"), {
        [say("Maker", "Fabricante")]: model.maker,
        [say("Display", "Pantalla")]: screen,
        [say("Storage", "Almacenamiento")]: capacityName(storageGb),
        [say("Rear cameras", "Cámaras traseras")]: String(cameras),
        [say("Battery", "Batería")]: battery,
      }),
      section(say("Connections", "Conexiones"), {
        [say("Networks", "Redes")]: "5G, 4G LTE",
        SIM: compatibleSimTypes.join(", "),
        [say("Port", "Puerto")]: "USB-C",
      }),
      section(say("Identifiers", "Identificadores"), { UPC: "id:putUpcHere", SKU: "id:putBillCodeHere" }),
    ],
    inTheBox: [
      name,
      say("USB-C charging cable", "Cable de carga USB-C"),
      say("Quick start guide", "Guía de inicio rápido"),
    ],
    prop65Warning: {
      title: say("For California residents", "Para residentes de California"),
      text: say(
        "This product can expose you to nickel, which is known to the State of California to cause cancer.",
        "Este producto puede exponerte al níquel, que el estado de California reconoce como causante de cáncer.",
      ),
    },
    compatibleSimTypes,
  };
}
