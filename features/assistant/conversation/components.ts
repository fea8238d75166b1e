/** The blocks of a sales answer, as `componentType` names them. */
export const SalesComponentType = {
  LIST: "list",
  CARD: "Card",
  BUTTONS: "button",
  NOTE: "note",
  MODAL: "Modal",
  CHOICE_LIST: "ChoiceList",
  OPTION_LIST: "optionList",
  TIP: "Tip",
} as const;

/** The blocks of a dialog. The app adds SIGN_IN itself. */
export const DialogComponentType = {
  BUTTON: "button",
  CHOICE_LIST: "ChoiceList",
  TIP: "Tip",
  FORM: "Form",
  MULTI_FORM: "MultiForm",
  LIST: "list",
  CALENDAR: "Calendar",
  MODAL: "Modal",
  CARD_LIST: "CardList",
  SIGN_IN: "SignIn",
} as const;

/** One block of an answer. Its `values` stand in the member that `componentType` names, at times as a JSON text. */
export interface AnswerComponent {
  componentType: string;
  [type: string]: unknown;
}

/** Of a sales choice list: pick one, pick several. */
export const ChoiceListType = { OPTION_LIST: "optionList", SELECTION_LIST: "selectionList" } as const;

export const BodyValueType = {
  LABEL: "label",
  HEADER: "header",
  PARAGRAPH: "paragraph",
  KEYVALUELIST: "keyValueList",
  BADGE: "badge",
  PRICE_LOCK_UP: "priceLockUp",
  INPUT_QUANTITY_SELECTOR: "input",
} as const;

export const HeaderType = { BADGE: "badge" } as const;
export const ButtonType = { SUBMIT: "submit" } as const;

export interface SalesCta {
  label?: string;
  url?: string;
  modalIdToOpen?: string | number;
  /** What is sent back. */
  value?: string;
}

export interface SalesButton {
  labels: string;
  /** "primary", "submit" or any other. */
  type?: string;
  cta?: SalesCta[];
}

export interface SalesModal {
  id: string | number;
  title?: string;
  message?: string[];
}

/** Without a title its words stand in typed entries, as those of a card do. */
export interface SalesChoice extends SalesCard {
  submitValue?: string;
  title?: string;
  description?: string;
  imageUrl?: string;
  price?: SalesPrice | SalesPrice["amount"];
  badge?: { text: string; styleIntent?: string };
}

export interface SalesPrice {
  amount?: number | string;
  /** The billing period: "month". */
  unit?: string;
  styleIntent?: string;
}

export interface SalesChoiceList {
  type: string;
  Label?: string;
  list?: { values?: SalesChoice[] };
  button?: { values?: SalesButton[] };
}

export interface SalesCardEntry {
  type: string;
  text?: string;
  amount?: string;
  suffix?: string;
  items?: { value: string | number }[];
  url?: string;
}

export interface SalesCard {
  header?: { values?: SalesCardEntry[] };
  body?: { values?: SalesCardEntry[] };
  thumbnail?: { values?: SalesCardEntry[] };
}

/** A sales answer's component, with the values of each type. */
export interface SalesComponent extends AnswerComponent {
  list?: { values?: { message?: string[]; cta?: SalesCta[]; imageUrl?: string }[] };
  button?: { values?: SalesButton[] };
  Card?: { values?: SalesCard[] };
  ChoiceList?: { values?: SalesChoiceList[] };
  Modal?: { values?: SalesModal[] };
  Tip?: { values?: { message?: string | string[]; cta?: SalesCta[] }[] };
}

/** Of a dialog's choice list: one choice that is sent at once, or several that a button sends. */
export const SelectionListTypes = { OPTION_LIST: "optionList", MULTI_LIST: "multiList" } as const;

/** A longer list of several choices begins folded. */
export const MAX_ITEMS_BEFORE_TOGGLE = 3;

/** The fields of a dialog's choice in the order in which they are shown. */
export const selectionListFieldStyles = {
  service: "bodyBaseMedium",
  displayName: "bodyBaseRegular",
  ctn: "bodyBaseMedium",
  status: "bodyBaseMedium",
  accountNumber: "bodyBaseRegular",
  number: "bodyBaseRegular",
  date: "bodyBaseRegular",
  description: "bodyBaseRegular",
  itemNumber: "bodyBaseRegular",
  amount: "bodyBaseMedium",
} as const;

export const SIGN_IN_TEXT = "sign in";
export const SIGN_IN_SUCCESSFUL = "successful";
export const AUTH_STATE_SUCCESS = "success";
