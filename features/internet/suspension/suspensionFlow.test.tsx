import { getAppDispatch } from "@quarvel/core/store";
import { setAccountServicesList, setSelectedInternetIndex } from "@quarvel/features/internet/details";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { sendSubmitSuspension } from "./state";

const ELIGIBLE = "541210031";

const tap = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();
const shows = (app: Bench, words: string | RegExp) => expect.element(app.getByText(words)).toBeVisible();

function flowOf(accountNumber: string, situation?: Situation) {
  return renderScreen("SuspensionFlowStack", {
    customer: "wes",
    ...situation,
    async prepare() {
      getAppDispatch()(setAccountServicesList([{ accountNumber }]));
      getAppDispatch()(setSelectedInternetIndex(0));
    },
  });
}

async function chooseVacation(app: Bench) {
  await app.getByRole("radio", { name: /Vacation/ }).click();
  await tap(app, "Continue");
}

async function acceptDates(app: Bench) {
  await shows(app, "How long will you be away?");
  await tap(app, "Continue");
}

const overAThousand = {
  route: "GET */get-draviel-account-balance",
  body: { totalPastDueAmount: "1,204.50" },
};

it.each([
  { ban: "541210048", page: /Past due: \$\d+\.\d\d/ },
  { ban: ELIGIBLE, faults: [overAThousand], page: /Past due: \$1,204\.50/ },
  { ban: "541210055", page: "Let's set this up together" },
  { ban: "541210062", page: "Give us a call", afterDates: true },
])("account $ban ends on $page", async ({ ban, faults, page, afterDates }) => {
  const app = await flowOf(ban, { faults });
  await chooseVacation(app);
  if (afterDates) await acceptDates(app);
  await shows(app, page);
});

it.each(["{}", '{"reasons":null,"totalPastDueAmount":null}'])(
  "starts again after the reasons came as %s, and keeps the reason when the balance does",
  async (body) => {
    const faults = ["suspension-reasons-list", "get-draviel-account-balance"].map((route) => ({
      route: `GET */${route}`,
      status: 200,
      body,
      times: 1,
    }));
    const app = await flowOf(ELIGIBLE, { faults });
    await tap(app, "Try again");
    await chooseVacation(app);
    await shows(app, /We couldn't check your account/);
    await tap(app, "Continue");
    await shows(app, "How long will you be away?");
  },
);

it("goes through the earlier pages, tells a refused submission from one without an answer, and sends only what was ordered", async () => {
  const route = "POST */submit-suspension";
  const faults = [
    { route, status: 400, times: 1 },
    { route, status: 503, times: 1 },
  ];
  const app = await flowOf(ELIGIBLE, { faults, flags: { SVC_VELORA_NATIVE_SUSPENSION: false } });
  await chooseVacation(app);
  await app.getByRole("radio", { name: /60 days/ }).click();
  await acceptDates(app);
  const letThrough = holdRequests("submit-suspension", 1);
  await tap(app, "Suspend service");
  await expect.element(app.getByText("Close").first()).toBeVisible();
  rootNavigation.goBack();
  letThrough();
  await shows(app, "Your suspension wasn't submitted");
  await tap(app, "Try again");
  await shows(app, "Your suspension may have been submitted");
  await tap(app, "Try again");
  await shows(app, "Your suspension is set");

  // As a page does that is drawn anew.
  await sendSubmitSuspension({
    accountNumber: ELIGIBLE,
    reasonCode: "Vacation",
    requestedDate: 0,
    autoRestoreDate: 0,
  });
  const sent = (await app.journal("submit-suspension")).map(({ body }) => body as Record<string, string>);
  expect(sent).toMatchObject(Array(3).fill({ accountNumber: ELIGIBLE, reasonCode: "Vacation", fee: 7 }));
  const [from = 0, to = 0] = [sent[1]?.requestedDate, sent[1]?.autoRestoreDate].map((day) =>
    Date.parse(day ?? ""),
  );
  expect((to - from) / 86_400_000).toBe(60);
});
