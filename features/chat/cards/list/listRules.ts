import { isRecord } from "@quarvel/core/utils/pure";
import type { AgentResponse } from "@quarvel/features/chat/wire";
import {
  casesOf,
  DateTimeandNumberFormater,
  getValueMapping,
  type ListCardRecord,
  type ListRow,
  type Mappings,
} from "@quarvel/features/dialog";
import type { ModalContent } from "../contents";

/** In what the two generations of the list card differ. */
export const LIST_TRAITS = {
  V2: {
    nameTestId: "display-name",
    descriptionTestId: "get-cardheader-description",
    serviceTestId: undefined,
    totalTestIds: undefined,
    readsSecondSpellings: true,
    formatsAppointments: true,
  },
  older: {
    nameTestId: "display-name-touchable",
    descriptionTestId: undefined,
    serviceTestId: "service-text",
    totalTestIds: { label: "total-label", value: "total-value" },
    readsSecondSpellings: false,
    formatsAppointments: false,
  },
};

export type ListTraits = (typeof LIST_TRAITS)[keyof typeof LIST_TRAITS];

/** What stands at a row's end. */
export function rowValue(row: ListRow, card: ListCardRecord, traits: ListTraits): unknown {
  const { caseType, elementCase } = casesOf(card, row);
  const value = getValueMapping(row, card.mappings, "displayText") ?? row.amount;
  if (typeof value === "number" && elementCase === "billView") return `$${value}`;
  if (caseType !== "schedappointment" || !traits.formatsAppointments) return value;
  return DateTimeandNumberFormater(value, String(getValueMapping(row, card.mappings, "displayName")));
}

/** The kind of service and the line's number. A bill names the kind only together with a number. */
export function serviceText(row: ListRow, card: ListCardRecord, traits: ListTraits): string {
  const kind = row.serviceType || (traits.readsSecondSpellings ? row.ServiceType : undefined);
  if (row.tn) return kind ? `${kind} ${row.tn}` : `${row.tn} `;
  return kind && casesOf(card, row).elementCase !== "billView" ? `${kind} ` : "";
}

const valuesOf = (content: unknown): unknown[] =>
  isRecord(content) && Array.isArray(content.values) ? content.values : [];

/** What a link opens: the last entry of the answer's "Modal" with that id, or what that entry wraps. */
export function modalOfLink({ components }: AgentResponse, modalIdToOpen: unknown): ModalContent | undefined {
  const modal = components?.find(({ componentType }) => componentType === "Modal")?.Modal;
  const entry = valuesOf(modal)
    .filter(isRecord)
    .findLast((each) => {
      const id = getValueMapping(each, each.mappings as Mappings | undefined, "id");
      return id !== undefined && String(id) === String(modalIdToOpen);
    });
  const [nested] = Array.isArray(entry?.components) ? entry.components : [];
  return (isRecord(nested) ? valuesOf(nested[String(nested.componentType)])[0] : entry) as
    | ModalContent
    | undefined;
}
