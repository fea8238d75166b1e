/*
 * Draws one page with a sample of many kinds of card, below a logo, a time stamp and an HTML
 * message. The samples are turned into a single made-up answer, which AnswerCards then draws. Stub
 * navigation contexts stand around it for the cards that need a page.
 */
import { ChatLogo, HtmlMessage, TimeStamps } from "@quarvel/features/chat/bubbles";
import { Space } from "@quarvel/ui/design-system/tokens";
import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { View } from "react-native";
import { AnswerCards } from "./AnswerCards";
import type { CardContents } from "./contents";

/**
 * FormElement tells the main button from a cancel by this "submit" type.
 */
const submit = { values: [{ type: "submit", labels: "Pay now" }] };

/**
 * Being Partial, the table may leave kinds out: SingleForm, Text and Image have no sample here.
 * The order of the keys is the order of the components in the answer.
 */
const CONTENTS: Partial<CardContents> = {
  ListCard: {
    cardHeader: { name: "Your last visit" },
    casetype: "schedappointment",
    values: [
      { displayName: "Date", displayText: "20270310", serviceType: "Internet", tn: "555.010.0142" },
      { displayName: "Status", displayText: "Complete", clickable: true },
      "We replaced the cable to your house.",
    ],
    footerLinks: [{ displayName: "Download PDF", type: "downloadBill", apiUrl: "bill" }],
  },
  TipMessage: {
    values: [{ message: "AutoPay is free.", cta: [{ label: "How it works", type: "button", content: {} }] }],
  },
  SelectionCard: {
    type: "multiList",
    mappings: { displayName: "name", amount: "price" },
    choicelist: [{ name: "Lumo 12", price: "$35.10/mo", colors: [{ name: "Harbor", hex: "#2F6F96" }] }],
  },
  MultiForm: {
    values: [
      {
        header: { values: [{ tabLabel: "Credit card", showCount: true }] },
        input: [
          { type: "amount", key: "amount", val: "84.50" },
          { type: "creditCardNumber", key: "card", val: "424242424", showErrors: true },
          { type: "optionList", key: "day", choicelist: [{ displayName: "Today", expand: true }] },
        ],
        button: submit,
      },
    ],
  },
  AdaptiveCard: {
    payload: {
      type: "AdaptiveCard",
      body: [
        { type: "TextBlock", text: "Walls slow Wi-Fi **the most**." },
        { type: "Input.ChoiceSet", id: "room", label: "Room", isRequired: true },
        { type: "Input.Text", id: "note", hint: "Anything else?", isMultiline: true },
      ],
    },
  },
  GroupCard: [{ title: "Jane", status: "Active", usedGb: 6.2, limitGb: 15 }],
  UnorderedList: { texts: ["Keep the gateway in the open."] },
  Calendar: { labels: "Pick another day", dates: ["2027-03-10"] },
  Button: { values: [{ labels: "Pay my bill" }] },
};

/**
 * Built from CONTENTS alone, so a sample added there appears here with no further change. The
 * card's name doubles as its slot: Button gives the component { Button: "Button" } and a value
 * under the same key, left as an object rather than JSON text.
 */
const entry = {
  responseId: "sheet",
  agentResponse: {
    isSanity: true,
    components: Object.keys(CONTENTS).map((name) => ({ [name]: name })),
    values: Object.entries(CONTENTS).map(([name, value]) => ({ [name]: { value } })),
  },
};

/** Some cards ask for the page that they stand on. */
const page = { isFocused: () => true, addListener: () => () => {} } as never;

/**
 * The stub page counts as focused, and its addListener returns a function that does nothing, so a
 * card can still unsubscribe. The time stamp is fixed, which keeps it from changing between runs;
 * months count from 0, so it is 7 March 2027, 9:05 local time.
 */
export default function EveryCard() {
  return (
    <NavigationContext value={page}>
      <NavigationRouteContext value={{ key: "chat", name: "chat" }}>
        <View style={{ gap: Space.xs }}>
          <ChatLogo agentName="Marisol" />
          <TimeStamps timestamp={new Date(2027, 2, 7, 9, 5)} isChatHistory />
          <HtmlMessage responseText='You owe <b>$84.50</b>. <a href="/support">Learn more</a>' />
          <AnswerCards entry={entry} isCurrent />
        </View>
      </NavigationRouteContext>
    </NavigationContext>
  );
}
