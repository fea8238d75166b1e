/**
 * Describes the devices on offer and draws a picture of each from its own data, so no image files
 * are needed. deviceModels holds the facts; devicePictureUrl names a picture by the model's id,
 * and devicePicture makes the SVG from category, colour and number of cameras. Whoever serves
 * DEVICE_PICTURES_PATH has to find the model by that id again. A new model therefore gets a
 * picture without further work, as long as its id is unique and fits in an address.
 */
export interface DeviceModel {
  id: string;
  name: string;
  maker: string;
  category: "phone" | "tablet";
  /**
   * The hex value paints the back of the device and the lower part of its screen.
   */
  color: { name: string; hex: string };
  storageGb: number;
  screenInches: number;
  /**
   * Also the number of lenses drawn on the back.
   */
  cameras: number;
  batteryMah: number;
  hasEsim: boolean;
  /**
   * Whole cents: 126_360 stands for 1,263.60.
   */
  priceCents: number;
  sku: string;
  upc: string;
}

/**
 * Spread first in each Lumo, so that a model's own fields win: Lumo 8 has 64 GB, one camera and no
 * eSIM. "as const" keeps the category the literal "phone"; as a plain string it would not fit
 * DeviceModel.
 */
const lumo = { maker: "Lumo", category: "phone", storageGb: 128, cameras: 2, hasEsim: true } as const;

export const deviceModels: DeviceModel[] = [
  {
    ...lumo,
    id: "lumo-12",
    name: "Lumo 12",
    color: { name: "Harbor", hex: "#2F6F96" },
    storageGb: 256,
    screenInches: 6.7,
    cameras: 3,
    batteryMah: 4850,
    priceCents: 126_360,
    sku: "6712A",
    upc: "400012067125",
  },
  {
    ...lumo,
    id: "lumo-11",
    name: "Lumo 11",
    color: { name: "Sage", hex: "#6E9687" },
    screenInches: 6.4,
    batteryMah: 4400,
    priceCents: 82_800,
    sku: "6411B",
    upc: "400012064117",
  },
  {
    ...lumo,
    id: "lumo-10",
    name: "Lumo 10",
    color: { name: "Graphite", hex: "#4B5863" },
    screenInches: 6.1,
    batteryMah: 4100,
    priceCents: 61_200,
    sku: "6110C",
    upc: "400012061109",
  },
  {
    ...lumo,
    id: "lumo-9",
    name: "Lumo 9",
    color: { name: "Coral", hex: "#D07C68" },
    screenInches: 6.1,
    batteryMah: 3800,
    priceCents: 43_200,
    sku: "6109D",
    upc: "400012061093",
  },
  {
    ...lumo,
    id: "lumo-8",
    name: "Lumo 8",
    color: { name: "Lilac", hex: "#8C82B5" },
    storageGb: 64,
    screenInches: 5.8,
    cameras: 1,
    batteryMah: 3400,
    hasEsim: false,
    priceCents: 21_600,
    sku: "5808E",
    upc: "400012058086",
  },
  {
    id: "trail-4",
    name: "Trail 4",
    maker: "Trail",
    category: "phone",
    color: { name: "Ochre", hex: "#B98A35" },
    storageGb: 128,
    screenInches: 6.3,
    cameras: 1,
    batteryMah: 6000,
    hasEsim: true,
    priceCents: 54_000,
    sku: "6304T",
    upc: "400037063041",
  },
  {
    id: "slate-8",
    name: "Slate 8",
    maker: "Slate",
    category: "tablet",
    color: { name: "Silver", hex: "#93A3AE" },
    storageGb: 128,
    screenInches: 10.9,
    cameras: 1,
    batteryMah: 8200,
    hasEsim: true,
    priceCents: 50_400,
    sku: "1098S",
    upc: "400058010987",
  },
];

export const DEVICE_PICTURES_PATH = "/content/devices";

/** A whole address: phones cannot follow a relative one. */
export const devicePictureUrl = ({ site }: { site: string }, { id }: DeviceModel) =>
  `${site}${DEVICE_PICTURES_PATH}/${id}.svg`;

/** The device from behind and from the front, on a clear square that suits light and dark pages. */
export function devicePicture({ category, color, cameras }: DeviceModel): string {
  // The shift is how far the front view stands to the right of the back view, which it partly
  // covers.
  const [width, height, radius, shift] = category === "tablet" ? [148, 200, 13, 44] : [98, 204, 18, 52];
  // Centres both views together. For a phone, left is (240 - 98 - 52) / 2 = 45 and top is (240 -
  // 204) / 2 = 18, so the front ends at 195, again 45 from the edge.
  const [left, top] = [(240 - width - shift) / 2, (240 - height) / 2];
  const body = `width="${width}" height="${height}" rx="${radius}"`;
  // Four units inside the body on each side; the radius shrinks by the same four, which keeps the
  // corners parallel.
  const screen = `x="4" y="4" width="${width - 8}" height="${height - 8}" rx="${radius - 4}"`;
  // Lenses stand 22 apart, so three have their centres at 22, 44 and 66. With its stroke a lens
  // ends at x = 30, within the strip that the front view leaves free.
  const lenses = Array.from(
    { length: cameras },
    (_, index) =>
      `<circle cx="21" cy="${22 + index * 22}" r="8" fill="#13232D" stroke="#fff" stroke-opacity=".45" stroke-width="2"/>`,
  );
  // A curve that starts at the given height, rises, and ends 6 lower at the right edge, filled
  // down to the bottom. The clip path cuts it to the screen.
  const hill = (at: number, opacity: number) =>
    `<path d="M0 ${at}q${width / 3} -44 ${width} 6V${height}H0Z" fill="#fff" opacity="${opacity}"/>`;
  // Later shapes cover earlier ones, so the back with its lenses has to come before the front.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#13232D"/><stop offset=".75" stop-color="${color.hex}"/></linearGradient>
<clipPath id="screen"><rect ${screen}/></clipPath>
<g transform="translate(${left} ${top})"><rect ${body} fill="${color.hex}"/>${lenses.join("")}</g>
<g transform="translate(${left + shift} ${top})"><rect ${body} fill="#0C161C" stroke="#8FA2AD" stroke-width="1.5"/>
<g clip-path="url(#screen)"><rect ${screen} fill="url(#sky)"/>${hill(128, 0.16)}${hill(164, 0.22)}</g>
<circle cx="${width / 2}" cy="14" r="3" fill="#000"/></g>
</svg>`;
}
