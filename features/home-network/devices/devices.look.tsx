/*
 * Lists named scenes of the device screens, some of them taken further by a click, a fault or
 * typed text.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const of = (number: string) => ({ customer: "jane", params: { macId: `02:c9:e9:92:20:${number}` } });
const details = (number: string) => renderScreen("DeviceDetailsPage", of(number));

export default {
  laptop: () => details("02"),
  blocked: () => details("0d"),
  pausing: async () => (await details("02")).getByRole("button", { name: "Pause connection" }).click(),
  blocking: async () => (await details("02")).getByRole("button", { name: "Block" }).click(),
  // The read of the devices answers 500, so the page has no device to show.
  notLoaded: () =>
    renderScreen("DeviceDetailsPage", {
      ...of("02"),
      faults: [{ route: "*/connected-devices", status: 500 }],
    }),
  // The editor refuses the character | in a name, so its message comes up.
  async badName() {
    const app = await renderScreen("EditDeviceDetailsPage", of("02"));
    await app.getByRole("textbox").fill("Work | laptop");
  },
  async types() {
    const app = await renderScreen("DeviceNameAndTypeDetails", of("02"));
    await app.getByRole("button", { name: /^Device type/ }).click();
  },
} satisfies Scenes;
