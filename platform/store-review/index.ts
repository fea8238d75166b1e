export { requestReview } from "./storeReview";
