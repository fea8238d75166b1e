export { StoreDetails } from "./StoreDetails";
