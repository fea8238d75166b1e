import { loginModule } from "@quarvel/frame/login/module";
import { cartModule } from "./cartModule";

/** After an order the cart is emptier, and the customer may have another line, home or account. */
export async function followOrder(): Promise<void> {
  await Promise.all([cartModule.fetchCartMetaData(), loginModule.refreshAccountInfo()]);
}
