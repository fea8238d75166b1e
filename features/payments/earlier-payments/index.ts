export { EarlierPayments, useEarlierPayments } from "./EarlierPayments";
