import { sellOut } from "../data/shop/stock";
import { defineGuestRoutes } from "../frame/routes";

export default defineGuestRoutes({
  /** All of that phone's color: { sku: "6712A" } */
  "POST /sandbox/sold-out": (call) => sellOut(call, call.body?.sku),
});
