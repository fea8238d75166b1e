export { billCardOf as default } from "../bills/billCard";
