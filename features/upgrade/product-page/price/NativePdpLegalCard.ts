/*
 * Makes the legal card by handing `getVariantObjectLegal` to the shared `legalCard` factory.
 */
import { legalCard } from "@quarvel/features/device-page";
import { getVariantObjectLegal } from "@quarvel/features/upgrade/order/hand-off";

export const NativePdpLegalCard = legalCard(getVariantObjectLegal);
