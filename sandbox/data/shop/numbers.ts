import { type Customer, customers } from "../customers";
import { asTyped } from "../places";
import { cartOf } from "./cart";

const PLACES: Record<string, { city: string; areaCodes: string[] }> = {
  "78704": { city: "Austin, TX", areaCodes: ["512", "737"] },
  "78676": { city: "Wimberley, TX", areaCodes: ["512"] },
  "75201": { city: "Dallas, TX", areaCodes: ["214", "469", "972"] },
  "74105": { city: "Tulsa, OK", areaCodes: ["918", "539"] },
  "27608": { city: "Raleigh, NC", areaCodes: ["919", "984"] },
  "79852": { city: "Terlingua, TX", areaCodes: [] },
};

/** Postal codes to try, and how many area codes each has. */
export const ZIP_CODES = { several: "75201", one: "78676", none: "79852" };

/** Where a new number can come from; none where the carrier has no numbers. */
export const areaCodesIn = (zip: string): string[] => PLACES[zip]?.areaCodes ?? [];

/** "Austin, TX 78704", for a part of the city's name or the beginning of its postal code. */
export const placesLike = (typed: string): string[] =>
  Object.entries(PLACES)
    .filter(([zip, { city }]) => zip.startsWith(typed) || asTyped(city).includes(asTyped(typed)))
    .map(([zip, { city }]) => `${city} ${zip}`);

/** An area code serves a region, known by its largest city. */
export const serviceAreaOf = (zip: string, areaCode: string) => ({
  serviceAreaId: `SA${areaCode}`,
  city: PLACES[zip]?.city.split(",")[0] ?? "",
});

type MoveVerdict = "canMove" | "isOurs" | "isLocked" | "isLandline";

/** Numbers that somebody may want to keep. Any other that is well formed can move. */
export const PORT_NUMBERS = {
  canMove: "5125550123",
  isLocked: "5125550177",
  isLandline: "5125550188",
} satisfies Partial<Record<MoveVerdict, string>>;

/** Whether a number can come over from another carrier. One that the customer has brought along already can't. */
export function moveVerdictOf(ctn: string, customer?: Customer): MoveVerdict {
  const isOurs = [...customers, ...(customer ? [customer] : [])].some(({ accounts }) =>
    accounts.some(({ lines }) => lines.some((line) => line.ctn === ctn)),
  );
  if (isOurs) return "isOurs";
  const [verdict] = Object.entries(PORT_NUMBERS).find(([, number]) => number === ctn) ?? [];
  return (verdict as MoveVerdict | undefined) ?? "canMove";
}

/** Of a new number whose place nobody has chosen: that of the customer's home. */
export function areaCodeFor({ accounts }: Customer): string {
  const home = accounts.find(({ internet }) => internet)?.internet?.address;
  return areaCodesIn(home?.zip ?? "")[0] ?? "512";
}

/** One that nobody has yet, nor has in the cart. */
export function newNumber(
  call: Parameters<typeof cartOf>[0],
  areaCode = call.customer ? areaCodeFor(call.customer) : "512",
): string {
  const own = call.customer?.accounts.flatMap(({ lines }) => lines.map(({ ctn }) => ctn)) ?? [];
  const chosen = cartOf(call).lines.map(({ owner }) => (owner.kind === "newLine" ? owner.number?.ctn : ""));
  const taken = [...own, ...chosen];
  const free = (_: unknown, index: number) => `${areaCode}55501${String(index + 20).padStart(2, "0")}`;
  const numbers = Array.from({ length: 80 }, free).filter(
    (ctn) => !taken.includes(ctn) && moveVerdictOf(ctn) === "canMove" && ctn !== PORT_NUMBERS.canMove,
  );
  return numbers[0]!;
}
