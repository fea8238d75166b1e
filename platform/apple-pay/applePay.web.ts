/*
 * Plays Apple Pay in the browser with a page of the site, shown in a frame within a modal dialog.
 * The frame's messages tell whether the customer paid or cancelled. A payment resolves the promise
 * and leaves the sheet open until `complete` is called; closing the sheet earlier rejects it.
 */
import type { ApplePay, ApplePayResponse } from "./types";

/** Browsers have no wallet of the phone's kind: the site shows a sheet that plays one. */
const SHEET_PAGE = "/partners/wallet/sheet";

type SheetMessage = { wallet?: "cancelled" } | { wallet: "authorized"; details: ApplePayResponse["details"] };

export const applePay: ApplePay = {
  canMakePayments: async () => true,
  canMakePaymentsUsingNetworks: async (networks) => networks.length > 0,
  async show(_methods, { total }) {
    const query = new URLSearchParams({ label: total.label, amount: total.amount.value });
    // A label "Bill" with the value "12.50" gives "?label=Bill&amount=12.50".
    const address = `${SHEET_PAGE}?${query}`;
    // A frame does not tell that its page failed to load.
    if (!(await fetch(address)).ok) throw new Error("The payment sheet did not open");

    const { sheet, frame } = openSheet(address);
    return new Promise((resolve, reject) => {
      const close = () => sheet.close();
      function listen({ origin, source, data }: MessageEvent<SheetMessage>) {
        // Messages from other windows and frames arrive here too; only this sheet's own frame may
        // settle the payment.
        if (origin !== location.origin || source !== frame.contentWindow) return;
        if (data.wallet === "authorized") resolve({ details: data.details, complete: async () => close() });
        else if (data.wallet === "cancelled") close();
      }
      window.addEventListener("message", listen);
      // Each way of closing ends here, the Escape key included. After a payment the promise is
      // already settled, so the rejection changes nothing.
      sheet.onclose = () => {
        window.removeEventListener("message", listen);
        sheet.remove();
        reject(new Error("AbortError"));
      };
    });
  },
};

function openSheet(address: string) {
  const frame = document.createElement("iframe");
  frame.src = address;
  frame.title = "Apple Pay";
  frame.style.cssText = "display: block; width: 100%; height: 100%; border: 0;";

  const sheet = document.createElement("dialog");
  sheet.ariaLabel = frame.title;
  sheet.style.cssText =
    "width: 100%; max-width: 480px; height: 400px; margin: auto auto 0; padding: 0; border: 0; " +
    "border-radius: 24px 24px 0 0; box-shadow: 0 0 0 100vmax #0008; overflow: hidden;";
  sheet.append(frame);
  document.body.append(sheet);
  // Only a dialog that is already in the document can be opened as a modal.
  sheet.showModal();
  return { sheet, frame };
}
