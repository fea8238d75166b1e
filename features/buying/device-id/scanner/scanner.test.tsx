/*
 * Runs the scanner sheet in a browser against a painted camera. showBarcode draws a barcode on a
 * canvas and puts the canvas's stream in place of getUserMedia, so it has to be called before the
 * sheet is opened. Page is the host: it opens the sheet and shows what onScanned brings, which
 * lets the tests read the outcome from the screen.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { useState } from "react";
import { afterEach, expect, it, vi } from "vitest";
import { BarcodeScannerSheet, initialScanProps, openBarcodeScanner } from "..";

/**
 * Fifteen digits, which the first test expects back unchanged behind the field's name.
 */
const IMEI = "004402110000019";
/** The same in code 128: the widths of its bars and gaps in turn. */
const BARS = "2112322122221321312222212312122122222122222221221141313211222113132331112";

// Gives getUserMedia back, so one test's picture does not become the next one's camera.
afterEach(() => vi.restoreAllMocks());

/** A camera that looks at a phone's box. */
function showBarcode({ at }: { at: number }) {
  const canvas = document.createElement("canvas");
  // With a height of 900, bars at 0.5 reach from 410 to 490, in the middle third; at 0.15 they
  // reach from 95 to 175, in the upper third.
  Object.assign(canvas, { width: 480, height: 900 });
  const picture = canvas.getContext("2d")!;
  const draw = () => {
    picture.fillStyle = "white";
    picture.fillRect(0, 0, canvas.width, canvas.height);
    picture.fillStyle = "black";
    // The white margin before the first bar is part of the code: a reader needs it to find the
    // start.
    let left = 100;
    for (const [index, width] of [...BARS].entries()) {
      // Even places are bars, odd ones gaps, which just move on. The first digits 2 and 1 give a
      // bar from 100 to 104 and a gap to 106, where the next bar starts.
      if (index % 2 === 0) picture.fillRect(left, at * canvas.height - 40, 2 * Number(width), 80);
      left += 2 * Number(width);
    }
  };
  draw();
  // A captured canvas gives a new frame when it is painted, so the same picture is painted again
  // every 100 ms to keep the camera running.
  const timer = setInterval(draw, 100);
  const stream = canvas.captureStream();
  stream.getVideoTracks()[0]!.addEventListener("ended", () => clearInterval(timer));
  vi.spyOn(navigator.mediaDevices, "getUserMedia").mockResolvedValue(stream);
}

/**
 * Takes the initial settings as they are but for the title, so the field reported is deviceImei.
 */
function Page() {
  const [code, setCode] = useState("Nothing yet");
  return (
    <>
      <button type="button" onClick={() => void openBarcodeScanner()}>
        Scan
      </button>
      <p>{code}</p>
      <BarcodeScannerSheet
        {...initialScanProps}
        title="Scan the box"
        onScanned={(field, scanned) => setCode(`${field}: ${scanned}`)}
      />
    </>
  );
}

it("reads a phone's identifier from its box, and closes", async () => {
  showBarcode({ at: 0.5 });
  const app = await renderInApp(<Page />);
  await app.getByRole("button", { name: "Scan" }).click();
  await expect.element(app.getByText(`deviceImei: ${IMEI}`)).toBeVisible();
  await expect.element(app.getByText("Scan the box")).not.toBeInTheDocument();
});

it("leaves a code above the window alone; the number can be typed", async () => {
  showBarcode({ at: 0.15 });
  const app = await renderInApp(<Page />);
  await app.getByRole("button", { name: "Scan" }).click();
  await expect.element(app.getByText("Scan the box")).toBeVisible();
  // That nothing happens can't be awaited. The scanner gets 1.5 seconds, some fifteen repaints, in
  // which to take the code wrongly; "Nothing yet" then shows that it did not.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  await app.getByText("Enter manually").click();
  await expect.element(app.getByText("Nothing yet")).toBeVisible();
});

// The refusal comes from getUserMedia itself, and the words expected are the English ones of
// cameraMissing.
it("says so when there is no camera", async () => {
  vi.spyOn(navigator.mediaDevices, "getUserMedia").mockRejectedValue(new Error("none"));
  const app = await renderInApp(<Page />);
  await app.getByRole("button", { name: "Scan" }).click();
  await expect.element(app.getByText(/The camera didn't start/)).toBeVisible();
});
