/*
 * Opens the device-group cards and screens in one situation each, so that every state can be
 * looked at by itself. Some scenes only vary the customer, the faults or the household, while
 * others go on through pressed until a sheet is open. The manage scenes start from Jane's home
 * unless their situation names another customer.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  renderBuilderCard,
  renderCard,
  renderScreen,
  type Scenes,
  type Situation,
} from "@quarvel/testing/screens";

const route = "GET */device-groups/device-groups";
const manage = (situation?: Situation) =>
  renderScreen("ManageDeviceGroups", { customer: "jane", ...situation });
const create = () => renderScreen("NewDeviceGroup", { customer: "jane" });

async function pressed(opening: ReturnType<typeof manage>, ...names: string[]) {
  const app = await opening;
  // One press after another, because Create downtime can only be found once the press before it
  // has opened the sheet.
  for (const name of names) await app.getByRole("button", { name }).last().click();
}

export default {
  section: () => renderCard("ACTIVITY_DEVICE_GROUPS_CARD", { customer: "jane" }),
  dashboardCard: () => renderCard("INTERNET_DASHBOARD_DEVICE_GROUPS_CARD", { customer: "ravi" }),
  offline: () =>
    renderCard("ACTIVITY_DEVICE_GROUPS_CARD", {
      customer: "jane",
      prepare: (world) => world.control("household", { gatewayOnline: false }),
    }),
  homeCard: () => renderBuilderCard("HOME_DEVICE_GROUPS_CARD", { customer: "jane" }),
  manage: () => manage(),
  twoHomes: () => manage({ customer: "ines", flagSet: "legacy" }),
  noGroups: () => manage({ customer: "ravi" }),
  // Ten seconds without an answer keep the page in its loading state.
  loading: () => manage({ faults: [{ route, delayMs: 10_000 }] }),
  failed: () => manage({ faults: [{ route, status: 404 }] }),
  pause: () => pressed(manage(), "Pause group"),
  members: () => pressed(manage(), "Edit devices"),
  namesakes: () =>
    pressed(
      manage({
        prepare: (world) =>
          world.control("household", { strangers: ["Kitchen speaker", "Work laptop", "Game console"] }),
      }),
      "Edit devices",
    ),
  downtime: () => pressed(manage(), "Create a downtime schedule"),
  withDowntime: () => pressed(manage(), "Create a downtime schedule", "Create downtime"),
  deleting: () => pressed(manage(), "Delete group"),
  create,
  images: () => pressed(create(), "Change image"),
  async leaving() {
    const app = await create();
    // With a name filled in there is something to lose, so going back brings up the question.
    await app.getByRole("textbox", { name: "Group name" }).fill("Homework");
    rootNavigation.goBack();
  },
} satisfies Scenes;
