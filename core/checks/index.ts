export { type Check, checker, flag, listOf, number, oneOf, optional, record, text } from "./checks";
