import { forGuests } from "../../frame/routes";
import { reportsOf } from "../home/cardLink";

/** Its words are the app's: only the phone knows how far the trial is. */
export default forGuests(() => ({
  analytics: reportsOf(
    "TRYQUARVEL_ENROLLED_CARD",
    "Your Quarvel trial",
    "/myquarvelapp/virtual/trial/dashboard",
  ),
}));
