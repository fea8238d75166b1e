/*
 * Makes a slim bilingual card that leads to the app's native shop address, and opens it to guests.
 */
import { NativeUrl } from "@quarvel/core/types";
import { forGuests } from "../../frame/routes";
import { slimCard } from "../home/slimCard";

export default forGuests(
  slimCard(
    "SHOP_ENTRY_CARD",
    {
      en: { title: "Shop", subtitle: "Phones, plans and home internet" },
      es: { title: "Tienda", subtitle: "Teléfonos, planes e internet para el hogar" },
    },
    NativeUrl.SHOP,
  ),
);
