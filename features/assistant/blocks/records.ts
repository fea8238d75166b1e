import type {
  FooterLink as CardLink,
  ListCardRecord as ListCard,
  ListRow,
  Mappings,
} from "@quarvel/features/dialog";

export interface Values<Entry> {
  values?: Entry[];
}

/** What the customer answers in a block goes back with its `step`, by which the service knows the question. */
interface Asking {
  step?: string;
}

export interface CalendarRecord extends Asking {
  labels?: string;
  /** The days that can be chosen, as "YYYY-MM-DD". */
  calendar?: { title?: string; firstDay?: string; lastDay?: string; markedDay?: string };
}

export interface ChipRecord extends CalendarRecord {
  /** "Link" opens the `url`, "Calendar" the calendar. */
  type?: string;
  url?: string;
}

export type KeyValue = Record<string, string>;

/** One label, several, several with a key each, or lists of labels. */
export type ButtonEntry =
  (Omit<ChipRecord, "labels"> & { labels?: string | number | string[] | KeyValue[] }) | string[][];

export interface ChoiceItem {
  submitValue?: string | number;
  imageUrl?: string;
  [field: string]: unknown;
}

export interface ChoiceListRecord extends Asking {
  type?: string;
  list?: Values<ChoiceItem> & { showAll?: boolean };
  choicelist?: ChoiceItem[];
  showAll?: boolean;
  button?: Values<{ labels?: string }>;
  mappings?: Mappings;
}

export interface FormOption {
  label?: string;
  value?: string;
  checked?: boolean;
  /** An option of an option list is chosen. */
  expand?: boolean;
  amount?: string | number;
  submitValue?: string | number;
  description?: string;
  bullets?: string[];
  [field: string]: unknown;
}

export type InputType =
  | "textBox"
  | "orderNumber"
  | "securityCode"
  | "zipCode"
  | "amount"
  | "phoneNumber"
  | "creditCardNumber"
  | "expirationDate"
  | "radio"
  | "optionList"
  | "cardList";

export interface FormInput {
  key: string;
  case?: string;
  type: InputType;
  label?: string;
  hint?: string;
  val?: string | number | false | unknown[] | null;
  required?: boolean;
  regexp?: string | RegExp;
  errorMessage?: string;
  showErrors?: boolean;
  maskEnable?: boolean;
  digitsOnly?: boolean;
  /** The one length that the value may have. */
  length?: number;
  MaxPaymentAmount?: string | number;
  RequiredMinPaymentAmount?: string | number;
  maxPaymentAmount?: string | number;
  requiredMinPaymentAmount?: string | number;
  minCheck?: boolean;
  /** Several options of an option list may be chosen. */
  multiple?: boolean;
  list?: Values<FormOption>;
}

export interface FormHeaderRecord {
  label?: string;
  imageUrl?: string;
  darkimageUrl?: string;
}

export interface FormRecord extends Asking {
  headerValues?: FormHeaderRecord;
  input?: Values<FormInput>;
  mappings?: Mappings;
  submitLabel?: string;
  /** Without it the form has no such button. */
  cancelLabel?: string;
}

export interface PaymentOptionsRecord extends Asking {
  linkText?: string;
  headingText?: string;
  description?: string;
  listMappingValues: { displayName?: string; selectionValue?: string }[];
}

export interface ModalEntry {
  title?: string;
  displayName?: string;
  displayText?: string;
  description?: string;
  selectionValue?: string;
  clickable?: boolean;
  /** Open at first, in an accordion. */
  expand?: boolean;
  [field: string]: unknown;
}

export interface ModalRecord extends Asking {
  /** Opens the modal where it stands in an answer by itself. */
  linkText?: string;
  title?: string;
  /** HTML. */
  modalBody?: string;
  list?: Values<ModalEntry>;
  /** "accordion" folds the list, and as `viewType` the plan details. */
  listType?: string;
  viewType?: string;
  formData?: { planMoreDetailsAndDescription?: ModalEntry[]; list?: ModalEntry[]; listType?: string };
  mappings?: Mappings;
  cancelButtonEnabled?: boolean;
  acceptButtonEnabled?: boolean;
  acceptButtonText?: string;
  closedButtonEnabled?: boolean;
}

export interface DrawerEntry {
  title?: string;
  description?: string;
}

export interface TipRecord {
  message?: string | string[];
  drawer?: { linkText?: string; header?: string; list?: Values<DrawerEntry> | DrawerEntry[] };
}

/** One that opens a modal holds its content, or in `apiUrl` by what name the service keeps it. */
export interface FooterLink extends CardLink, ModalRecord {}

export interface ListCardRow extends ListRow {
  /** The name fills the row and ends in a chevron. */
  showArrow?: boolean;
  /** Drawn above the row. */
  divider?: "small" | "large";
}

export interface ListCardRecord extends Asking, ListCard {
  values?: (string | ListCardRow)[];
  footerLinks?: FooterLink[];
}

export interface BillPdf {
  content?: { pdfReturned?: boolean; pdfData?: string };
}

/** `message` holds closing lines; every other member that is a record is a titled item. */
export type ListMessageRecord = Record<string, string[] | { CardTitle?: string; Value?: string[] }>;

/** The entries of each kind of component in a content answer. */
export interface DialogEntries {
  button: ButtonEntry;
  ChoiceList: ChoiceListRecord;
  Tip: TipRecord;
  Form: FormRecord;
  MultiForm: FormRecord;
  list: ListCardRecord | ListMessageRecord;
  CardList: ListCardRecord;
  Calendar: CalendarRecord;
  Modal: ModalRecord | PaymentOptionsRecord;
}

/** What a block hands back, beside the words that stand in the customer's bubble. */
export type BlockPayload = Asking & Record<string, unknown>;
