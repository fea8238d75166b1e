/*
 * Drives the sheet in a browser, with the platform's pickers replaced by mocks. One test follows a
 * successful pick to the callback and the closed sheet; the other presses twice, for an empty pick
 * and then a failing one.
 */
import { SheetManager } from "@quarvel/ui/library/sheet";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { DocumentUploadActionSheet } from "./DocumentUploadActionSheet";
import { DOCUMENT_UPLOAD_ACTION_SHEET } from "./documentTypes";

/**
 * `vi.mock` is moved above the imports, so its factory can only use values that `vi.hoisted`
 * creates just as early.
 */
const files = vi.hoisted(() => ({ pickImage: vi.fn(), pickDocument: vi.fn(), toUploadableUri: vi.fn() }));
vi.mock("@quarvel/platform/files", () => files);

const bill = { name: "bill.pdf", uri: "blob:bill", size: 2048, mimeType: "application/pdf" };

async function opened(onFileChosen: () => void) {
  const screen = await render(
    <SafeAreaProvider>
      <DocumentUploadActionSheet onFileChosen={onFileChosen} />
    </SafeAreaProvider>,
  );
  await SheetManager.show(DOCUMENT_UPLOAD_ACTION_SHEET);
  return screen;
}

it("hands over the chosen file and closes", async () => {
  files.pickDocument.mockResolvedValue(bill);
  const onFileChosen = vi.fn();
  const screen = await opened(onFileChosen);
  await screen.getByRole("button", { name: "Documents" }).click();

  await vi.waitFor(() => expect(onFileChosen).toHaveBeenCalledOnce());
  // `ChosenFile` has no `mimeType` of its own; the type survives only inside `response`, which
  // must be the whole pick.
  const { mimeType: _, ...file } = bill;
  expect(onFileChosen).toHaveBeenCalledWith({ ...file, response: bill }, "document");
  await expect.element(screen.getByRole("dialog")).not.toBeInTheDocument();
});

it("stays open when the customer chooses nothing, and says so when choosing fails", async () => {
  // The answers are used up in order: the first press gets null, the second gets the rejection.
  files.pickImage.mockResolvedValueOnce(null).mockRejectedValueOnce(new Error("no permission"));
  const onFileChosen = vi.fn();
  const screen = await opened(onFileChosen);
  await screen.getByRole("button", { name: "Photo gallery" }).click();
  await screen.getByRole("button", { name: "Photo gallery" }).click();

  const sheet = screen.getByRole("dialog", { name: "Add a file" });
  // The alert is looked for inside the dialog, which shows both that the sheet is still open and
  // that the message is in it.
  await expect.element(sheet.getByRole("alert").getByText("Something went wrong")).toBeVisible();
  expect(onFileChosen).not.toHaveBeenCalled();
});
