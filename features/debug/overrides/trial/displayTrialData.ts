/*
 * Shows the stored trial record in an alert and offers to copy it as JSON.
 */
import { getTrialActivationData } from "@quarvel/features/trial/state";
import { showAlert } from "@quarvel/platform/alert";
import { setClipboard } from "@quarvel/platform/clipboard";

/** The trial's record on this device. */
export async function displayTrialData(): Promise<void> {
  const record = await getTrialActivationData();
  const title = "Stored trial data";
  if (!record) return void showAlert({ title, message: "(empty)" });
  // For reading only: a nested object would appear here as "[object Object]", while the copied
  // JSON keeps its contents.
  const message = Object.entries(record)
    .map(([name, value]) => `${name}: ${value}`)
    .join("\n");
  const isCopied = await showAlert({ title, message, action: "Copy JSON", dismiss: "OK" });
  // A failed copy is swallowed, so callers see no rejection from it.
  if (isCopied) await setClipboard(JSON.stringify(record, null, 2)).catch(() => {});
}
