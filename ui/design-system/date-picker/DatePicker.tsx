/*
 * Passes its props on to the calendar that the variation names.
 */
import { pickVariation } from "@quarvel/ui/design-system/variations";
import { SingleDateDatePicker, type SingleDateDatePickerProps } from "./SingleDateDatePicker";

/**
 * A new calendar needs just an entry here; its key then joins the type of the variation prop.
 */
const variationsMap = { singleDate: SingleDateDatePicker };

type DatePickerProps = SingleDateDatePickerProps & { variation?: keyof typeof variationsMap };

/** A calendar to pick a day from. */
export function DatePicker({ variation, ...props }: DatePickerProps) {
  const Variant = pickVariation(variationsMap, variation, "singleDate");
  return <Variant {...props} />;
}
