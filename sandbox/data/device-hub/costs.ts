/*
 * Lays out the monthly cost of a line as sections of rows. monthlyCharges gives one flat list in
 * cents, which is picked apart by kind for the sections and added up for the total, and costLine
 * turns cents into shown money last.
 */
import type { CostDetailsData, CostLine } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { type Charge, monthlyCharges } from "../wireless/lines";
import { amountOf, shownNumber, viewOf } from "./view";

export function costDetailsOf(call: Call): CostDetailsData {
  const { line, say } = viewOf(call);
  const charges = monthlyCharges(line);
  const of = (...kinds: Charge["kind"][]) => charges.filter(({ kind }) => kinds.includes(kind));
  const row = ({ name, cents }: Charge) => costLine(name[call.language], cents);
  // Two or more members fold into one row with their sum and the members below it. A single one is
  // shown as a plain row, and none gives no row.
  const group = (title: string, members: Charge[]): CostLine[] =>
    members.length > 1
      ? [{ ...costLine(title, sum(members)), subLines: members.map(row) }]
      : members.map(row);

  // The total adds up the whole list and not the rows, so a new kind of charge needs a place in a
  // section for the rows to match it.
  const sections = [
    { sectionHeader: say("Plan", "Plan"), collapsableRows: of("plan", "discount").map(row) },
    {
      sectionHeader: say("Device and add-ons", "Equipo y complementos"),
      collapsableRows: [
        ...of("installment", "formerInstallment", "credit").map(row),
        ...group(say("Protection and add-ons", "Protección y complementos"), of("protection", "addOn")),
      ],
    },
    { sectionHeader: say("Other charges", "Otros cargos"), collapsableRows: of("taxes").map(row) },
    { collapsableRows: [costLine(say("Total each month", "Total al mes"), sum(charges))] },
  ];
  // A section without rows is dropped along with its header.
  return {
    header: say("Cost details", "Detalles del costo"),
    subHeader: `<p>${line.name}, ${shownNumber(line)}</p>`,
    sections: sections.filter(({ collapsableRows }) => collapsableRows.length > 0),
    closeButtonTitle: say("Close", "Cerrar"),
  };
}

const sum = (charges: Charge[]) => charges.reduce((all, { cents }) => all + cents, 0);

/**
 * The sign goes into the currency because amountOf drops it: -500 cents become "-$" and "5.00", in
 * green.
 */
const costLine = (collapsableTitle: string, cents: number): CostLine => ({
  collapsableTitle,
  collapsableTitleValue: { currency: cents < 0 ? "-$" : "$", monthlyAmount: amountOf(cents) },
  valueColor: cents < 0 ? "GREEN" : undefined,
});
