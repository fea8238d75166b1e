export { BillChangeLine } from "./BillChangeLine";
export { handleBillDetailsNavigation } from "./handleBillDetailsNavigation";
export { LinkRow, OpeningMark } from "./LinkRow";
