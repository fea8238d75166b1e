interface DeviceColor {
  name: string;
  hex: string;
}

/** A device is paid for at once, in installments, or in installments with Trevant, which lets one upgrade early. */
export type Payment = "once" | "monthly" | "trevant";

export interface Variant {
  sku: string;
  upc: string;
  color: DeviceColor;
  storageGb: number;
  priceCents: number;
  inStock: boolean;
  /** The ways in which it is sold. */
  payments: Payment[];
}

/** What all colors and capacities of a model share. */
export interface DeviceModel {
  /** The product key of its pages. */
  id: string;
  name: string;
  maker: string;
  category: "phone" | "tablet";
  screenInches: number;
  cameras: number;
  batteryMah: number;
  hasEsim: boolean;
  /** "earlyOrder" sells to those alone who come by an early-order link; "past" has left the shelves. */
  sale: "onSale" | "announced" | "earlyOrder" | "past";
  pictureCount: number;
  /** There is no case for it, and no protection. */
  isWithoutExtras?: boolean;
  /** It comes in one color and capacity, and its page has no card to choose them. */
  isWithoutChoice?: boolean;
  /** The first is the one that shelves show. */
  variants: Variant[];
}

/** One that can lie in a hand: a model in one color and capacity. */
export type Device = Omit<DeviceModel, "variants"> & Variant;

const COLORS = {
  harbor: { name: "Harbor", hex: "#2F6F96" },
  sage: { name: "Sage", hex: "#6E9687" },
  graphite: { name: "Graphite", hex: "#4B5863" },
  coral: { name: "Coral", hex: "#D07C68" },
  lilac: { name: "Lilac", hex: "#8C82B5" },
  ochre: { name: "Ochre", hex: "#B98A35" },
  silver: { name: "Silver", hex: "#93A3AE" },
  dune: { name: "Dune", hex: "#C9AE8C" },
} satisfies Record<string, DeviceColor>;

/** "256 GB" */
export const capacityName = (storageGb: number): string =>
  storageGb < 1024 ? `${storageGb} GB` : `${storageGb / 1024} TB`;

interface Range {
  /** Of the first variant; the others count on from it. */
  sku: string;
  upc: number;
  colors: DeviceColor[];
  capacities: [storageGb: number, priceCents: number][];
  soldOut?: DeviceColor;
  /** Made in one capacity alone. */
  rare?: { color: DeviceColor; storageGb: number };
  /** Of the named capacities; all others are sold in every way. One that is sold in none has no price. */
  payments?: Record<number, Payment[]>;
}

const variantsOf = ({ sku, upc, colors, capacities, soldOut, rare, payments }: Range): Variant[] =>
  colors
    .flatMap((color) => capacities.map(([storageGb, priceCents]) => ({ color, storageGb, priceCents })))
    .filter(({ color, storageGb }) => color !== rare?.color || storageGb === rare.storageGb)
    .map((variant, index) => ({
      ...variant,
      sku: index ? `${sku}${index + 1}` : sku,
      upc: String(upc + index),
      inStock: variant.color !== soldOut,
      payments: payments?.[variant.storageGb] ?? ["monthly", "trevant", "once"],
    }));

const lumo = {
  maker: "Lumo",
  category: "phone",
  cameras: 2,
  hasEsim: true,
  sale: "onSale",
  pictureCount: 3,
} as const;

/** Every device that the carrier sells, has announced or once sold. */
export const deviceModels: DeviceModel[] = [
  {
    ...lumo,
    id: "lumo-12",
    name: "Lumo 12",
    screenInches: 6.7,
    cameras: 3,
    batteryMah: 4850,
    pictureCount: 9,
    variants: variantsOf({
      sku: "6712A",
      upc: 400012067125,
      colors: [COLORS.harbor, COLORS.graphite, COLORS.coral],
      capacities: [
        [256, 126_360],
        [512, 137_160],
        [1024, 158_760],
      ],
      payments: { 1024: ["monthly", "once"] },
    }),
  },
  {
    ...lumo,
    id: "lumo-11",
    name: "Lumo 11",
    screenInches: 6.4,
    batteryMah: 4400,
    variants: variantsOf({
      sku: "6411B",
      upc: 400012064117,
      colors: [COLORS.sage, COLORS.lilac, COLORS.silver],
      capacities: [
        [128, 82_800],
        [256, 93_600],
      ],
      soldOut: COLORS.lilac,
    }),
  },
  {
    ...lumo,
    id: "lumo-10",
    name: "Lumo 10",
    screenInches: 6.1,
    batteryMah: 4100,
    variants: variantsOf({
      sku: "6110C",
      upc: 400012061109,
      colors: [COLORS.graphite, COLORS.dune],
      capacities: [[128, 61_200]],
    }),
  },
  {
    ...lumo,
    id: "lumo-9",
    name: "Lumo 9",
    screenInches: 6.1,
    batteryMah: 3800,
    variants: variantsOf({
      sku: "6109D",
      upc: 400012061093,
      colors: [COLORS.coral],
      capacities: [[128, 43_200]],
    }),
  },
  {
    ...lumo,
    id: "lumo-8",
    name: "Lumo 8",
    screenInches: 5.8,
    cameras: 1,
    batteryMah: 3400,
    hasEsim: false,
    variants: variantsOf({
      sku: "5808E",
      upc: 400012058086,
      colors: [COLORS.lilac],
      capacities: [[64, 21_600]],
    }),
  },
  {
    id: "trail-4",
    name: "Trail 4",
    maker: "Trail",
    category: "phone",
    screenInches: 6.3,
    cameras: 1,
    batteryMah: 6000,
    hasEsim: true,
    sale: "onSale",
    pictureCount: 1,
    variants: variantsOf({
      sku: "6304T",
      upc: 400037063041,
      colors: [COLORS.ochre, COLORS.graphite],
      capacities: [[128, 54_000]],
    }),
  },
  {
    id: "slate-8",
    name: "Slate 8",
    maker: "Slate",
    category: "tablet",
    screenInches: 10.9,
    cameras: 1,
    batteryMah: 8200,
    hasEsim: true,
    sale: "onSale",
    pictureCount: 2,
    variants: variantsOf({
      sku: "1098S",
      upc: 400058010987,
      colors: [COLORS.silver, COLORS.harbor],
      capacities: [
        [128, 50_400],
        [256, 61_200],
      ],
    }),
  },
  {
    id: "trail-mini",
    name: "Trail Mini",
    maker: "Trail",
    category: "phone",
    screenInches: 5.4,
    cameras: 1,
    batteryMah: 3900,
    hasEsim: true,
    sale: "onSale",
    // Its maker has not sent any yet.
    pictureCount: 0,
    isWithoutExtras: true,
    variants: variantsOf({
      sku: "5401M",
      upc: 400037054018,
      colors: [COLORS.dune],
      capacities: [[64, 18_000]],
      payments: { 64: ["once"] },
    }),
  },
  {
    ...lumo,
    id: "lumo-air",
    name: "Lumo Air",
    screenInches: 6.5,
    batteryMah: 3900,
    variants: variantsOf({
      sku: "6501A",
      upc: 400012065015,
      colors: [COLORS.harbor, COLORS.coral, COLORS.silver],
      capacities: [
        [256, 79_999],
        [512, 99_999],
        [1024, 119_999],
      ],
      rare: { color: COLORS.coral, storageGb: 512 },
      payments: { 1024: [] },
    }),
  },
  {
    id: "trail-duo",
    name: "Trail Duo",
    maker: "Trail",
    category: "phone",
    screenInches: 6,
    cameras: 2,
    batteryMah: 5200,
    hasEsim: true,
    sale: "onSale",
    pictureCount: 1,
    isWithoutChoice: true,
    variants: variantsOf({
      sku: "6002T",
      upc: 400037060026,
      colors: [COLORS.graphite],
      capacities: [[128, 39_600]],
    }),
  },
  {
    ...lumo,
    id: "lumo-fold",
    name: "Lumo Fold",
    screenInches: 7.8,
    cameras: 3,
    batteryMah: 4600,
    sale: "earlyOrder",
    variants: variantsOf({
      sku: "7801F",
      upc: 400012078015,
      colors: [COLORS.graphite, COLORS.dune],
      capacities: [
        [256, 172_800],
        [512, 183_600],
      ],
    }),
  },
  {
    ...lumo,
    id: "lumo-13",
    name: "Lumo 13",
    screenInches: 6.7,
    cameras: 3,
    batteryMah: 5000,
    sale: "announced",
    variants: variantsOf({
      sku: "6713A",
      upc: 400012067132,
      colors: [COLORS.lilac, COLORS.silver],
      capacities: [
        [256, 133_200],
        [512, 144_000],
      ],
    }),
  },
];

export const devicesOf = ({ variants, ...shared }: DeviceModel): Device[] =>
  variants.map((variant) => ({ ...shared, ...variant }));

/** How a model stands on a shelf. */
export const showpieceOf = (model: DeviceModel): Device => devicesOf(model)[0]!;

/** Each model that anybody can buy today, in its first color and capacity. */
export const devicesOnSale: Device[] = deviceModels.filter(({ sale }) => sale === "onSale").map(showpieceOf);

export const modelOf = (id: string | undefined) => deviceModels.find((model) => model.id === id);

export const deviceOf = (sku: string | undefined): Device | undefined =>
  deviceModels.flatMap(devicesOf).find((device) => device.sku === sku);

export function deviceNamed(name: string): Device | undefined {
  const model = deviceModels.find((known) => known.name === name);
  return model && showpieceOf(model);
}

export const DEVICE_PICTURES_PATH = "/content/devices";

/** A whole address: phones cannot follow a relative one. */
export const devicePictureUrl = ({ site }: { site: string }, { sku }: Pick<Device, "sku">, index = 0) =>
  `${site}${DEVICE_PICTURES_PATH}/${sku}${index ? `-${index + 1}` : ""}.svg`;

/** All pictures that the shop has of it: none of some. */
export const devicePictureUrls = (call: { site: string }, device: Device): string[] =>
  Array.from({ length: device.pictureCount }, (_, index) => devicePictureUrl(call, device, index));

type Side = "back" | "front";

/** Where its sides stand in each picture: how far from the middle, how large and how turned. */
const VIEWS: { side: Side; x?: number; scale?: number; turn?: number }[][] = [
  [
    { side: "back", x: -0.5 },
    { side: "front", x: 0.5 },
  ],
  [{ side: "front" }],
  [{ side: "back" }],
  [{ side: "front", turn: 90 }],
  [{ side: "back", scale: 2.2 }],
  [{ side: "front", turn: -14 }],
  [{ side: "back", turn: 14 }],
  [
    { side: "front", x: -0.7, scale: 0.9, turn: -8 },
    { side: "back", x: 0.7, scale: 0.9, turn: 8 },
  ],
  [{ side: "front", scale: 2.2 }],
];

/** On a clear square that suits light and dark pages. */
export function devicePicture({ category, color, cameras }: Device, index = 0): string | undefined {
  const [width, height, radius, shift] = category === "tablet" ? [148, 200, 13, 44] : [98, 204, 18, 52];
  const body = `width="${width}" height="${height}" rx="${radius}"`;
  const screen = `x="4" y="4" width="${width - 8}" height="${height - 8}" rx="${radius - 4}"`;
  const lenses = Array.from(
    { length: cameras },
    (_, lens) =>
      `<circle cx="21" cy="${22 + lens * 22}" r="8" fill="#13232D" stroke="#fff" stroke-opacity=".45" stroke-width="2"/>`,
  );
  const hill = (at: number, opacity: number) =>
    `<path d="M0 ${at}q${width / 3} -44 ${width} 6V${height}H0Z" fill="#fff" opacity="${opacity}"/>`;
  const sides: Record<Side, string> = {
    back: `<rect ${body} fill="${color.hex}"/>${lenses.join("")}`,
    front: `<rect ${body} fill="#0C161C" stroke="#8FA2AD" stroke-width="1.5"/>
<g clip-path="url(#screen)"><rect ${screen} fill="url(#sky)"/>${hill(128, 0.16)}${hill(164, 0.22)}</g>
<circle cx="${width / 2}" cy="14" r="3" fill="#000"/>`,
  };
  const view = VIEWS[index]?.map(
    ({ side, x = 0, scale = 1, turn = 0 }) =>
      `<g transform="translate(${120 + x * shift} 120) rotate(${turn}) scale(${scale}) translate(${-width / 2} ${-height / 2})">${sides[side]}</g>`,
  );
  return (
    view &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#13232D"/><stop offset=".75" stop-color="${color.hex}"/></linearGradient>
<clipPath id="screen"><rect ${screen}/></clipPath>
${view.join("\n")}
</svg>`
  );
}
