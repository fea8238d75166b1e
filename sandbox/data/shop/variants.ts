import type { Variants } from "@quarvel/features/buying/price";
import { type DeviceModel, devicesOf, type Payment } from "./catalogue/devices";
import { deviceItem, INSTALLMENTS } from "./catalogue/items";

/** The terms under which a device is sold, as orders name them. */
export const CONTRACT_TYPES: Record<Payment, string> = {
  once: "onetime",
  monthly: "monthly",
  trevant: "trevant",
};

const TERMS: Record<Payment, string> = {
  once: "paid-in-full",
  monthly: `installments-${INSTALLMENTS}`,
  trevant: `trevant-${INSTALLMENTS}`,
};

/** Some orders tell the upgrade programme by its terms alone. */
export function paymentOf(contractType: string | undefined, commitmentTermId?: string): Payment {
  if (commitmentTermId === TERMS.trevant) return "trevant";
  const payments = Object.keys(CONTRACT_TYPES) as Payment[];
  return payments.find((payment) => CONTRACT_TYPES[payment] === contractType) ?? "monthly";
}

/** What a model costs in each color and capacity and for each way to pay: the prices of a product page. */
export const variantsOf = (model: DeviceModel): Variants =>
  Object.fromEntries(
    devicesOf(model).map((device) => {
      const price = (payment: Payment) => {
        if (!device.payments.includes(payment)) return undefined;
        const { nowCents, monthlyCents, months } = deviceItem(device, payment);
        return {
          price: (nowCents + monthlyCents) / 100,
          commitmentTerm: months ? String(months) : "0",
          commitmentTermId: TERMS[payment],
          contractLength: months ?? 0,
          contractType: CONTRACT_TYPES[payment],
        };
      };
      const prices = {
        productId: model.id,
        model: model.name,
        cpopProductcode: `device-${INSTALLMENTS}`,
        monthly: { base: price("monthly"), trevant: price("trevant") },
        onetime: price("once"),
      };
      return [device.sku, prices];
    }),
  );
