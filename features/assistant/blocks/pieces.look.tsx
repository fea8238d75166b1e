/*
 * Shows the assistant's blocks together on one screen with fixed sample data, so their look can be
 * judged without a running dialog. The records at the top are shaped like the service's answers
 * and go straight to the components; only the sales offer first passes through
 * `getSystemConversation`. All blocks share the store and one answer context whose replies fail,
 * so tapping them carries no dialog forward.
 */
import { store } from "@quarvel/core/store";
import {
  type AssistantAnswer,
  ConversationReqType,
  getSystemConversation,
} from "@quarvel/features/assistant/conversation";
import { Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { Provider } from "react-redux";
import { AdaptiveCardRenderer } from "./adaptive/AdaptiveCardRenderer";
import { type Answer, AnswerContext } from "./answer/AnswerContext";
import { layout } from "./answer/layout";
import { ChipButtons } from "./chips/ChipButtons";
import { GenericModal } from "./content/GenericModal";
import { DialogFlowForm } from "./form/DialogFlowForm";
import { ListView } from "./list-card/ListView";
import type { ChoiceListRecord, FormRecord, ListCardRecord, ModalRecord } from "./records";
import { SalesUIRenderer } from "./sales/SalesUIRenderer";
import { SelectionCard } from "./selection/SelectionCard";

/**
 * The three rows take three paths through `CardRows`: a name with an arrow, a name with a value
 * and status, and a service with the card's total. The second has "Phone 555.010.0142" as its line
 * below. There are no footer links, so the card asks for no bill.
 */
const card: ListCardRecord = {
  cardHeader: { name: "Your services", description: "From your next bill" },
  values: [
    { displayName: "Wireless", showArrow: true, clickable: true },
    {
      displayName: "Jane",
      clickable: true,
      amount: 75,
      serviceType: "Phone",
      tn: "555.010.0142",
      displayStatus: "Pending",
    },
    { serviceName: "Fiber 500", devicePlanCost: 65 },
  ],
  total: { footerLabel: "New monthly total", footerLabelTotal: "$140", terms: "Before taxes and fees." },
};

/**
 * The option list starts with one option chosen and one not, and the radio with its only option
 * checked, so both states are visible at once. The account number is filled in to show a text box
 * with a value.
 */
const form: FormRecord = {
  headerValues: { label: "Add to your plan" },
  input: {
    values: [
      {
        key: "extras",
        type: "optionList",
        label: "Extras",
        multiple: true,
        list: {
          values: [
            { displayName: "Whole-home Wi-Fi", expand: true, bullets: ["Up to three extenders"] },
            { displayName: "Internet backup" },
          ],
        },
      },
      {
        key: "start",
        type: "radio",
        label: "Start",
        list: { values: [{ value: "now", label: "Today", checked: true }] },
      },
      { key: "bankAccountNumber", type: "textBox", val: "123456789" },
    ],
  },
};

/**
 * The entries stand in `choicelist`, the other place besides `list.values` where a choice record
 * can hold them.
 */
const choices: ChoiceListRecord = {
  type: "optionList",
  choicelist: [{ service: "Fiber 500", amount: "$65/mo." }],
};

/**
 * `viewType` folds the plan details, and the one entry starts open. The list below has a clickable
 * row, and both buttons are enabled, so the modal shows its details, list and actions together.
 */
const modal: ModalRecord = {
  viewType: "accordion",
  formData: {
    planMoreDetailsAndDescription: [{ title: "Speed", description: "500 Mbps both ways", expand: true }],
    list: [{ displayName: "Fiber 1000", displayText: "$80/mo.", clickable: true, selectionValue: "1000" }],
  },
  acceptButtonEnabled: true,
  cancelButtonEnabled: true,
};

/**
 * The text block contains bold Markdown, and the input has both a label and a hint. The submit
 * action carries no title of its own.
 */
const adaptiveCards = [
  {
    body: [
      { type: "Container", items: [{ type: "TextBlock", text: "Tell us **more**." }] },
      { type: "Input.Text", label: "Details", hint: "Optional" },
    ],
    actions: [{ type: "Action.Submit" }],
  },
];

/**
 * One card holds a header, a paragraph, a price and a badge. The buttons come as a separate
 * component, one marked primary and one without a type.
 */
const offer: AssistantAnswer = {
  isSalesFlow: true,
  components: [
    {
      componentType: "Card",
      Card: {
        values: [
          {
            body: {
              values: [
                { type: "header", text: "Fiber 500" },
                { type: "paragraph", text: "No yearly contract" },
                { type: "priceLockUp", amount: "$65" },
                { type: "badge", text: "Popular" },
              ],
            },
          },
        ],
      },
    },
    {
      componentType: "button",
      button: { values: [{ labels: "Order", type: "primary" }, { labels: "Compare" }] },
    },
  ],
};
/**
 * Runs once, when the module loads. The raw answer is turned into `salesComponents` by the
 * conversation code, so the preview also depends on that step; the result may be missing, hence
 * the check before it is drawn.
 */
const { salesComponents } = getSystemConversation("", ConversationReqType.QUESTION, {
  agentResponse: offer,
}).response;

/**
 * `isCurrent` presents the blocks as the newest answer. A reply resolves to "failed" without
 * sending anything.
 */
const OPEN: Answer = { isCurrent: true, reply: async () => "failed" };

/** Each kind of block once, with the variants that no dialog of the sandbox sends. */
export default function Pieces() {
  // The modal stands beside the padded column, not in it, and is mounted from the start. Its
  // `onClose` does nothing, so nothing here takes it away again.
  return (
    <Provider store={store}>
      <AnswerContext value={OPEN}>
        <View style={[layout.blocks, { padding: Space.lg }]}>
          <ListView card={card} />
          <DialogFlowForm form={form} />
          <SelectionCard choices={choices} />
          <ChipButtons entries={[{ labels: ["Yes", "No"] }]} />
          <AdaptiveCardRenderer adaptiveCards={adaptiveCards} />
          {salesComponents && <SalesUIRenderer sales={salesComponents} />}
        </View>
        <GenericModal modal={modal} onClose={() => {}} />
      </AnswerContext>
    </Provider>
  );
}
