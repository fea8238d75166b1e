import { withoutNulls } from "@quarvel/core/network";
import { isRecord } from "@quarvel/core/utils/pure";
import { type AnswerComponent, DialogComponentType } from "@quarvel/features/assistant/conversation";
import { recordOf } from "@quarvel/frame/adaptive-cards";
import type { ReactNode } from "react";
import { Fragment } from "react";
import { View } from "react-native";
import { layout } from "../answer/layout";
import { memoryOf } from "../answer/useRemembered";
import { VozidiErrorBoundary } from "../answer/VozidiErrorBoundary";
import { CalendarButton } from "../chips/CalendarButton";
import { ChipButtons } from "../chips/ChipButtons";
import { DialogFlowForm } from "../form/DialogFlowForm";
import { PaymentOptionModal } from "../form/PaymentOptionModal";
import { ListView } from "../list-card/ListView";
import type { DialogEntries, ListCardRecord, ListMessageRecord } from "../records";
import { SelectionCard } from "../selection/SelectionCard";
import { text } from "../texts";
import { ListMessage } from "./ListMessage";
import { ModalLink } from "./ModalLink";
import { SignInPrompt } from "./SignInPrompt";
import { Tip } from "./Tip";

const each =
  <Entry,>(draw: (entry: Entry) => ReactNode) =>
  (entries: Entry[]) =>
    entries.map((entry, index) => <Fragment key={index}>{draw(entry)}</Fragment>);

/** These make a record the card or the form itself, wherever in its component it stands. */
const OWN_MEMBERS = ["cardHeader", "mappings", "footerLinks", "input"];
const hasOwnMembers = (record: object) => OWN_MEMBERS.some((member) => member in record);

/** A message has none of these among its values. */
const ROW_MEMBERS = ["displayName", "displayText", "serviceName", "serviceType", "tn"];
const isRow = (value: unknown) =>
  typeof value === "string" || (isRecord(value) && ROW_MEMBERS.some((member) => member in value));

/** A card may be nothing but rows. */
const isCard = (record: ListCardRecord | ListMessageRecord): record is ListCardRecord =>
  hasOwnMembers(record) || (Array.isArray(record.values) && isRow(record.values[0]));

const BLOCKS: { [Type in keyof DialogEntries]: (entries: DialogEntries[Type][]) => ReactNode } = {
  button: (entries) => <ChipButtons entries={entries} />,
  ChoiceList: ([choices]) => choices && <SelectionCard choices={choices} />,
  Tip: each((tip) => <Tip tip={tip} />),
  Form: each((form) => <DialogFlowForm form={form} />),
  MultiForm: each((form) => <DialogFlowForm form={form} />),
  list: each((entry) => (isCard(entry) ? <ListView card={entry} /> : <ListMessage values={entry} />)),
  CardList: each((card) => <ListView card={card} />),
  Calendar: each((item) => (
    <View style={layout.chips}>
      <CalendarButton item={item} />
    </View>
  )),
  Modal: each((modal) =>
    "listMappingValues" in modal ? (
      <PaymentOptionModal modalData={modal} />
    ) : (
      <ModalLink label={modal.linkText || modal.title || text("assistantBlocks.details")} modal={modal} />
    ),
  ),
};

/** The components of a content answer. One of a kind that we do not know draws nothing. */
export function SanityCard({ components }: { components: readonly AnswerComponent[] }) {
  return components.filter(recordOf).map((component, index) => (
    <VozidiErrorBoundary key={index} record={component}>
      <Block component={component} />
    </VozidiErrorBoundary>
  ));
}

function Block({ component }: { component: AnswerComponent }) {
  const { componentType } = component;
  if (componentType === DialogComponentType.SIGN_IN) return <SignInPrompt prompt={component} />;
  if (!Object.hasOwn(BLOCKS, componentType)) return null;
  // Read once: what the customer typed is remembered by the entry that it was typed into.
  const entries = memoryOf(component, "entries", () => entriesOf(component)).value;
  return BLOCKS[componentType as keyof DialogEntries](entries as never[]);
}

/** Of each kind whose component may be the card or the form itself, how that is seen. */
const IS_WHOLE = new Map<string, (content: ListCardRecord) => boolean>([
  [DialogComponentType.LIST, isCard],
  [DialogComponentType.CARD_LIST, isCard],
  [DialogComponentType.FORM, hasOwnMembers],
  [DialogComponentType.MULTI_FORM, hasOwnMembers],
]);

/** `values` is a list, a lone entry, or either as a JSON text; of a card, its rows. */
function entriesOf(component: AnswerComponent): unknown[] {
  const { componentType } = component;
  const content = recordOf(component[componentType]) ?? component;
  const { values } = content;
  const read = typeof values === "string" ? withoutNulls(JSON.parse(values)) : values;
  const entries = (Array.isArray(read) ? read : [read]).filter((entry) => entry != null);
  const whole = { ...content, values: entries };
  return IS_WHOLE.get(componentType)?.(whole) ? [whole] : entries;
}
