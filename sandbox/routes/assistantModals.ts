/*
 * Answers the assistant's modal route with the charges of one account, whose number is read from
 * the apiUrl in the query.
 */
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { CHARGES_MODAL, chargesModal } from "../data/conversations/assistant/blocks/billModals";
import { ownAccount } from "../frame/guards";
import { defineRoutes, refuse } from "../frame/routes";

export default defineRoutes({
  [`GET ${ASSISTANT_ROUTES.modal}`](call) {
    // The number is what follows CHARGES_MODAL. Without that marker, or with nothing behind it,
    // the answer is 404.
    const [, ban] = (call.query.apiUrl ?? "").split(CHARGES_MODAL);
    return ban ? chargesModal(call, ownAccount(call.customer, ban)) : refuse(404);
  },
});
