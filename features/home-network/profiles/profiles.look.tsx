/*
 * Brings the profile screens and the device card into states worth looking at, each entry by
 * rendering for a sample customer and then pressing its way on. Several build on details, which
 * opens the Kids profile and returns the app to press in.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderInApp, renderScreen, type Scenes } from "@quarvel/testing/screens";
import { DeviceProfileCard } from "./device-card/DeviceProfileCard";
import { KIDS, THEO } from "./samples";

const jane = { customer: "jane", flagSet: "new" } as const;
const details = () => renderScreen("supportProfileDetails", { ...jane, params: { profileId: KIDS } });

export default {
  details,
  async downtime() {
    await (await details()).getByRole("button", { name: /9:30 PM/ }).click();
  },
  async duplicate() {
    const app = await details();
    await app.getByRole("button", { name: /9:30 PM/ }).click();
    await app.getByRole("button", { name: "Save downtime" }).click();
  },
  async timeZone() {
    await (await details()).getByRole("button", { name: /Central Time Zone/ }).click();
  },
  // Opens the details first, so that the editor is reached from a page that is already there.
  async edit() {
    await details();
    rootNavigation.navigate("internetCreateEditProfile", { profileId: KIDS });
  },
  // Nothing is filled in before the press, so the form shows its complaints about the name and the
  // devices.
  async refused() {
    const app = await renderScreen("internetCreateEditProfile", jane);
    await app.getByRole("button", { name: "Save" }).click();
  },
  async older() {
    const app = await renderScreen("CreateProfile", { customer: "ravi", flagSet: "legacy" });
    await app.getByRole("switch").click();
  },
  async addToProfile() {
    const app = await renderInApp(<DeviceProfileCard ctn={THEO} />, jane);
    await app.getByRole("button", { name: "Add to profile" }).click();
  },
  // The load of the home itself fails, so the page has no profile to draw.
  failed: () =>
    renderScreen("supportProfileDetails", {
      ...jane,
      params: { profileId: KIDS },
      faults: [{ route: `GET *${API_ROUTES.DOMIVO.connectedDevices}`, status: 404 }],
    }),
} satisfies Scenes;
