import { API_ROUTES } from "@quarvel/core/config";
import { renderCard, renderInApp, type Scenes } from "@quarvel/testing/screens";
import { NUMBER_PORT_IN_CARD, NumberPortInCard } from ".";
import { NumberPortInFSCard } from "./cards/NumberPortInFSCard";
import type { NumberPortInCardData } from "./numberCard";

const data: NumberPortInCardData = {
  title: "Your number",
  subtitle: "Keep the one you have, or get a new one.",
  keepMyNumber: {
    text: "Keep my number",
    subtext: "Move it from another carrier",
    saveText: "Save",
    perMonthText: "with bill credits",
    chooseDifferentLinkText: "Choose a different number",
  },
  newNumber: {
    text: "Get a new number",
    subtext: "From the area code you like",
    chooseDifferentLinkText: "Choose a different area code",
  },
  offer: { promoOfferId: "keep", discount: { value: 120, type: "flat-off" } },
  legal: { shortLegalText: "$120 in bill credits over 36 months.", longLegalCTAText: "See offer details" },
};

const { checkPortEligibility, getMarketAreaCodes } = API_ROUTES.PORT_IN_NUMBER;
const ELIGIBILITY_LOST = { route: `POST ${checkPortEligibility}`, status: 503 };
const AREA_CODES_LOST = { route: `GET ${getMarketAreaCodes}`, status: 504 };

export default {
  async newestKept() {
    const app = await renderCard(NUMBER_PORT_IN_CARD);
    await app.getByText("Keep my number").click();
    await app.getByLabelText("Phone number").fill("5125550123");
    await app.getByRole("button", { name: "Save", exact: true }).click();
  },
  async newestAreaCodes() {
    const app = await renderCard(NUMBER_PORT_IN_CARD);
    await app.getByText("Get a new number").click();
    await app.getByLabelText("ZIP code").fill("75201");
    await app.getByRole("radio", { name: "469" }).click();
  },
  async newestNotChecked() {
    const app = await renderCard(NUMBER_PORT_IN_CARD, { faults: [ELIGIBILITY_LOST] });
    await app.getByText("Keep my number").click();
    await app.getByLabelText("Phone number").fill("5125550123");
  },
  async olderNotLoaded() {
    const app = await renderInApp(<NumberPortInCard data={data} />, { faults: [AREA_CODES_LOST] });
    await app.getByText("Get a new number").click();
    await app.getByLabelText("City or ZIP code").fill("75201");
  },
  async newerList() {
    const app = await renderInApp(<NumberPortInFSCard data={data} />);
    await app.getByText("Get a new number").click();
    await app.getByLabelText("ZIP code").fill("78676");
    await app.getByRole("button", { name: "Save", exact: true }).click();
  },
  async older() {
    const app = await renderInApp(<NumberPortInCard data={data} />);
    await app.getByText("Keep my number").click();
    await app.getByLabelText("Phone number").fill("5125550123");
    await app.getByRole("button", { name: "Save", exact: true }).click();
  },
  async olderAreaCodes() {
    const app = await renderInApp(<NumberPortInCard data={data} />);
    await app.getByText("Get a new number").click();
    await app.getByLabelText("City or ZIP code").fill("Dall");
    await app.getByText("Dallas, TX 75201").click();
    await app.getByRole("radio", { name: "214" }).click();
  },
} satisfies Scenes;
