/*
 * Checks how records of the service become what the chat shows. Whole answers and failures go
 * through the functions that make conversation items, components of a sale through
 * `mapSalesComponentsData` and the promotion card, and past threads through the formatting of
 * their time and title. Each group runs tables of small inputs against the fields they must give,
 * many of them about absent, unknown or unreadable data.
 */
import { describe, expect, it } from "vitest";
import { type AssistantAnswer, getChatFlowIndicatorFromIntent } from "./answer";
import type { SalesCardEntry, SalesComponent } from "./components";
import { getErrorConversation, getSystemConversation } from "./items";
import { mapApiResponseToPromoCard, mapSalesComponentsData } from "./salesComponents";
import { formatTimestamp, mapThreadsToHistoryItems } from "./threads";

/**
 * Expected both where no sale is meant and where its data can't be read: empty lists, so the rest
 * of the answer still shows.
 */
const NO_SALE = { content: [], buttons: [] };
/**
 * Shared by both groups below: as a card that the app knows, and as a tip whose single text needs
 * no list.
 */
const tip = { componentType: "Tip", Tip: { values: [{ message: "Trade in" }] } };

// Components alone are not enough: the same tip is ignored without a flag but passed on with a
// `disambiguationType`. A sign-in prompt adds its component though none was sent. The notice about
// cards that can't be shown appears when none is known; one known card beside an unknown one
// prevents it. In the paragraphs, a line holding just a space still separates, while the single
// break before "- a" stays.
describe("an answer", () => {
  it.each<{ what: string; answer?: AssistantAnswer; shows: object }>([
    {
      what: "without content",
      shows: { summary: [], citations: [], promoDetails: null, salesComponents: NO_SALE },
    },
    {
      what: "of paragraphs",
      answer: { response: "One\n- a\n\n \nTwo\n" },
      shows: { summary: ["One\n- a", "Two"] },
    },
    {
      what: "of several texts",
      answer: { response: ["One", "Two\n\nThree"] },
      shows: { summary: ["One", "Two", "Three"] },
    },
    {
      what: "of cards alone that are newer than the app",
      answer: { isSanity: true, components: [{ componentType: "Hologram" }, { componentType: "Chart" }] },
      shows: { summary: [expect.stringMatching(/^I can’t show that here/)] },
    },
    {
      what: "of which one card is known",
      answer: { isSanity: true, components: [{ componentType: "Hologram" }, tip] },
      shows: { summary: [] },
    },
    {
      what: "with two promotions",
      answer: { promoDetails: [{ title: "A" }, { title: "B" }] },
      shows: { promoDetails: { title: "A" } },
    },
    {
      what: "with components of neither a sale nor a dialog",
      answer: { components: [tip] },
      shows: { salesComponents: NO_SALE, sanityComponents: undefined },
    },
    {
      what: "that asks which one is meant",
      answer: { components: [tip], disambiguationType: "line" },
      shows: { sanityComponents: [tip] },
    },
    {
      what: "that asks for a sign-in",
      answer: { signInPrompted: true },
      shows: { sanityComponents: [{ componentType: "SignIn" }] },
    },
    {
      what: "with a sale that cannot be read",
      answer: {
        response: "Hi",
        isSalesFlow: true,
        components: [{ componentType: "list", list: { values: "{" } }],
      },
      shows: { summary: ["Hi"], salesComponents: NO_SALE },
    },
  ])("$what", ({ answer, shows }) => {
    const { response } = getSystemConversation("", "QUESTION", { agentResponse: answer });
    // Only the named fields are compared, but each of them in full, so an extra paragraph or
    // citation would fail.
    expect(response).toEqual(expect.objectContaining(shows));
  });

  // "Speed test help" fits both patterns and shows that troubleshooting is tried first. Case does
  // not matter.
  it.each([
    ["Speed test help", "Troubleshoot"],
    ["network TEST", "Speed test"],
    [undefined, "unknown"],
  ])("with the intent %s is reported as %s", (intent, flow) => {
    // "billing" would be reported as "unknown", so the first two rows pass only if the intent in
    // `jsondata` is preferred to `headIntent`.
    const record = { agentResponse: { headIntent: "billing" }, jsondata: { intent } };
    const { chatIntent } = getSystemConversation("", "QUESTION", record).response;
    expect(getChatFlowIndicatorFromIntent(chatIntent)).toBe(flow);
  });

  it.each(["Aborted", "NETWORK_CANCELED"])("that was called off (%s) leaves no error", (message) => {
    // Callers must expect `undefined` here and add no row for it.
    expect(getErrorConversation("", "QUESTION", new Error(message))).toBeUndefined();
  });
});

describe("a sale", () => {
  const buttons = (labels: string) => ({ componentType: "button", button: { values: [{ labels }] } });
  // The choice is the same for each type, so differences in the result come from `type` alone:
  // "selectionList" allows several, "optionList" one, and "carousel" is not taken.
  const choices = (type: string) => ({
    componentType: "ChoiceList",
    ChoiceList: { values: [{ type, list: { values: [{ title: "Blue", submitValue: "blue" }] } }] },
  });

  // Later buttons replace earlier ones, but the link is read from the first value alone: the
  // second one's `cta` is passed over and `contentCTA` is null. A choice takes its id from
  // `submitValue`, "blue", and without one from its text, "Lumo". An amount of 0 is a price and
  // must be shown, so the mapping has to test for a missing amount and not for a falsy one.
  it.each<{ what: string; components: SalesComponent[]; gives: object }>([
    {
      what: "the later buttons",
      components: [buttons("A"), buttons("B")],
      gives: { buttons: [{ labels: "B" }] },
    },
    {
      what: "text and banner from wherever they stand, the link from the first value",
      components: [
        { componentType: "list", list: { values: [{ imageUrl: "a.png" }, { message: ["Hi"], cta: [{}] }] } },
      ],
      gives: { content: ["Hi"], bannerImageUrl: "a.png", contentCTA: null },
    },
    {
      what: "a list of several choices, which an unknown kind of list does not replace",
      components: [choices("selectionList"), choices("carousel")],
      gives: { selectionList: { isMultiSelect: true, values: [{ id: "blue" }] } },
    },
    {
      what: "a list of one choice",
      components: [choices("optionList")],
      gives: { selectionList: { isMultiSelect: false } },
    },
    {
      what: "a choice whose words stand in typed entries",
      components: [
        {
          componentType: "ChoiceList",
          ChoiceList: {
            values: [
              {
                type: "optionList",
                list: { values: [{ body: { values: [{ type: "header", text: "Lumo" }] } }] },
              },
            ],
          },
        },
      ],
      gives: {
        selectionList: { values: [{ id: "Lumo", data: { content: { items: [{ text: "Lumo" }] } } }] },
      },
    },
    {
      what: "a price in each form, and none that isn't there",
      components: [
        {
          componentType: "ChoiceList",
          ChoiceList: {
            values: [
              {
                type: "optionList",
                list: {
                  values: [
                    { title: "Lumo", price: "$35.00" },
                    { title: "Lumo 2", price: { amount: 0, unit: "month" } },
                    { title: "Lumo 3", price: { unit: "month" } },
                  ],
                },
              },
            ],
          },
        },
      ],
      gives: {
        selectionList: {
          values: [
            { data: { content: { items: [{ text: "Lumo" }, { price: "$35.00" }] } } },
            { data: { content: { items: [{ text: "Lumo 2" }, { price: 0 }] } } },
            { data: { content: { items: [{ text: "Lumo 3" }] } } },
          ],
        },
      },
    },
    { what: "a tip of one text", components: [tip], gives: { tipContent: "Trade in" } },
    {
      what: "the first line of a tip",
      components: [
        { componentType: "Tip", Tip: { values: [{ message: ["A", "B"], cta: [{ url: "/x" }] }] } },
      ],
      gives: { tipContent: "A", tipContentCTA: { url: "/x", componentType: "Tip" } },
    },
  ])("takes $what", ({ components, gives }) => {
    // Arrays must agree in length even in this partial match, so the single item of "Lumo 3"
    // proves that no empty price was added.
    expect(mapSalesComponentsData(components)).toMatchObject(gives);
  });

  // One value is a number, so the joined subtitle "5G. 256" covers mixed types.
  const keyValues = { type: "keyValueList", items: [{ value: "5G" }, { value: 256 }] };

  // Amount and suffix are joined by a space only if both are there, and a suffix without an amount
  // gives no label. Key values serve as the subtitle until a paragraph is present: "Thin" then
  // replaces "5G. 256".
  it.each<[SalesCardEntry[], object]>([
    [[{ type: "priceLockUp", amount: "$25", suffix: "/mo." }], { priceLabel: "$25 /mo." }],
    [[{ type: "priceLockUp", amount: "$25" }], { priceLabel: "$25" }],
    [[{ type: "priceLockUp", suffix: "/mo." }], { priceLabel: "" }],
    [[keyValues], { subtitle: "5G. 256", promoText: "New" }],
    [
      [keyValues, { type: "paragraph", text: "Thin" }, { type: "badge", text: "Sale" }],
      { subtitle: "Thin", promoText: "Sale" },
    ],
  ])("reads a promotion card of %j", (values, card) => {
    // Each card has this badge in its header, so "New" is the promotion text unless the body
    // brings a badge of its own, as "Sale" does.
    const header = { values: [{ type: "badge", text: "New" }] };
    expect(mapApiResponseToPromoCard({ header, body: { values } })).toMatchObject(card);
  });
});

describe("a past thread", () => {
  // The time is shown as written and not converted: 16:07 stays 4:07pm whatever the offset behind
  // it. Hour 0 reads as 12am. Fractions of a second and an offset without a colon are accepted,
  // while text that is no timestamp gives `undefined`.
  it.each([
    ["2024-03-05T16:07:00-05:00", "03.05.2024 4:07pm"],
    ["2024-03-05T00:30:00+00:00", "03.05.2024 12:30am"],
    ["2024-03-05T23:30:00.120+0930", "03.05.2024 11:30pm"],
    ["yesterday", undefined],
    ["", undefined],
  ])("of %s shows the time %s", (timestamp, shown) => {
    expect(formatTimestamp(timestamp)).toBe(shown);
  });

  // The first words are trimmed before they are tested, so a blank utterance gives way to the
  // summary. With neither, the title is empty and not missing.
  it.each([
    [{ initialUtterance: " Slow ", summary: "Speed" }, "Slow"],
    [{ initialUtterance: "  ", summary: "Speed" }, "Speed"],
    [{}, ""],
  ])("%j has the title %j", (words, title) => {
    // The dates are empty on purpose of the table: an item must still come out when its time can't
    // be formatted.
    const thread = { asyncId: "7", isAgentThread: false, createdDate: "", updatedDate: "", ...words };
    expect(mapThreadsToHistoryItems([thread])).toMatchObject([{ id: "7", title }]);
  });
});
