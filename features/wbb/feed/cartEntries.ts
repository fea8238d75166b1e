/** A line of the flow's own lists. */
interface CartEntry {
  /** In dollars. */
  price: number;
  description: string;
  estimateDelivery: string;
}

const PACKAGE_PRICE = 10;

export const getPackagePrice = () => PACKAGE_PRICE;

// The choice of boosters comes as a text such as "1 booster".

export const isBoostersOfferExist = (choice = "") => !choice.includes("0") && /[12]/.test(choice);

export function getBoostersNumber(choice = ""): number {
  const pieces = choice.split(/\D+/);
  return pieces.length > 1 ? Number(pieces[0]) : 0;
}

/** Two boosters are one package, too. */
export function getItemsCart(choice = ""): CartEntry[] {
  if (!isBoostersOfferExist(choice) || getBoostersNumber(choice) <= 0) return [];
  return [{ price: getPackagePrice(), description: "Quarvel Booster Service", estimateDelivery: "" }];
}

export const getGatewayItem = (description = "", price = 0): CartEntry[] =>
  price ? [{ price, description, estimateDelivery: "" }] : [];
