export { checker, eachOf, flag, listOf, number, oneOf, optional, record, text } from "./checks";
