import { SingleDateDatePicker, type SingleDateDatePickerProps } from "./SingleDateDatePicker";

const variationsMap = { singleDate: SingleDateDatePicker };

export type DatePickerProps = SingleDateDatePickerProps & { variation?: keyof typeof variationsMap };

/** A calendar to pick a day from. */
export function DatePicker({ variation = "singleDate", ...props }: DatePickerProps) {
  const Variant = variationsMap[variation] ?? SingleDateDatePicker;
  return <Variant {...props} />;
}
