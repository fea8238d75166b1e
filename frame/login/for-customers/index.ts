export { ForCustomers } from "./ForCustomers";
