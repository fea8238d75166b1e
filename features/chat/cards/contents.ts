import type { Chip } from "@quarvel/features/chat/bubbles";
import type {
  CardHeaderRecord,
  ListCardRecord,
  Mappings,
  SectionHeaderRecord,
} from "@quarvel/features/dialog";

/** By a card's name, what its slot holds. Both generations go by the same names. */
export interface CardContents {
  Button: { values: Chip[] };
  Calendar: CalendarContent;
  UnorderedList: { texts: string[] };
  ListCard: ListContent;
  TipMessage: { values: TipRecord[] };
  SelectionCard: ChoiceListContent;
  SingleForm: FormRecord;
  /** One form for each tab. */
  MultiForm: { values: FormRecord[] };
  /** The card itself, or around it the record that goes back with its actions. */
  AdaptiveCard: { payload?: unknown; dataContext?: { taskName?: string }; [member: string]: unknown };
  /** The answer's text tells whether these are orders, items or lines. */
  GroupCard: Record<string, GroupEntry> | GroupEntry[];
  Text: { label?: string; text: string };
  Image: { url: string; altText?: string };
}

interface CalendarContent {
  labels: string;
  dates: string[];
  /** How they are written; "YYYY-MM-DD" when left out. */
  format?: string;
}

interface ListContent extends ListCardRecord {
  sectionHeader?: SectionHeaderRecord;
}

export interface ModalEntry {
  title?: string;
  description?: string;
  selectionValue?: string;
  clickable?: boolean;
  expand?: boolean;
  [member: string]: unknown;
}

export interface EntryList {
  values?: ModalEntry[];
  mappings?: Mappings;
  /** "accordian", or rows. */
  listType?: string;
}

export interface ModalContent extends EntryList {
  title?: string;
  /** HTML */
  message?: string;
  secondList?: EntryList;
}

export interface TipAction {
  label?: string;
  type?: "link" | "button";
  opens?: "modal" | "drawer";
  /** Of an entry in the answer's "Modal", unless the link brings its `content` along. */
  modalIdToOpen?: string | number;
  content?: ModalContent;
}

export interface TipRecord {
  message: string | string[];
  cta?: TipAction[];
}

export interface Choice {
  submitValue?: string;
  service?: string;
  imageUrl?: string;
  colors?: { name: string; hex: string }[];
  [member: string]: unknown;
}

interface ChoiceListContent {
  type: "optionList" | "multiList";
  choicelist?: Choice[];
  list?: { values?: Choice[] };
  mappings?: Mappings;
  button?: { values: Chip[] };
}

export interface FormListItem extends Choice {
  type?: string;
  /** The open item, which is the chosen one. */
  expand?: boolean;
  choicelist?: FormListItem[];
  protectionPlanURL?: string;
}

export interface FormField {
  type: string;
  key: string;
  label?: string;
  placeholder?: string;
  /** A picture's address, or a text. */
  tooltip?: string;
  val?: string;
  /** True unless it says otherwise. */
  required?: boolean;
  multiline?: boolean;
  regexp?: string;
  errorMessage?: string;
  showErrors?: boolean;
  maxLength?: number;
  MaxPaymentAmount?: string | number;
  RequiredMinPaymentAmount?: string | number;
  minCheck?: boolean;
  choicelist?: (FormListItem | FormListItem[])[];
  list?: { values?: FormListItem[] };
  /** HTML in which "!DynamicHyperlink" stands for the protection plan's address. */
  CommonContent?: string;
}

interface FormTab {
  /** In English: the chat matches it. */
  tabLabel?: string;
  /** Shown in its place. */
  translatedLabel?: string;
  showCount?: boolean;
}

export interface FormRecord {
  /** The older form sends the plain list. */
  input: { values: FormField[] } | FormField[];
  header?: { values: FormTab[] };
  button?: { values: Chip[] };
  mappings?: Mappings;
  values?: { header?: CardHeaderRecord };
}

export interface GroupEntry {
  title?: string;
  subtitle?: string;
  status?: string;
  /** An order's way, and how many of its steps lie behind it. */
  steps?: string[];
  stepsDone?: number;
  usedGb?: number;
  /** Absent on an unlimited plan. */
  limitGb?: number;
  action?: Chip;
  /** The slots that are drawn inside it. */
  Component?: string[];
}
