export const en = {
  datePicker: {
    previousMonth: "Previous month",
    nextMonth: "Next month",
    /** How dates are written: see the formats of our date library. */
    monthFormat: "MMMM YYYY",
    dayFormat: "dddd, MMMM D, YYYY",
  },
};
