import { forGuests } from "../../frame/routes";

/** The app knows the phone itself. */
export default forGuests(() => ({}));
