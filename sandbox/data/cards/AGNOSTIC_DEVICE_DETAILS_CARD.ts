import { forGuests } from "../../frame/routes";

/** The card asks for the phone's details itself. */
export default forGuests(() => ({}));
