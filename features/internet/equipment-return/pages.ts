// One piece of code for the whole flow: no step waits for its own.
export { CancelServiceConfirmation, ReturnConfirmationModal } from "./screens/confirmations";
export { GetStartedPage } from "./screens/GetStartedPage";
export { CancelServicePage, ReturnReviewPage } from "./screens/reviews";
export { SimpleReturnPage } from "./screens/SimpleReturnPage";
