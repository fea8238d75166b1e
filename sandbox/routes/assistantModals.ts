import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { CHARGES_MODAL, chargesModal } from "../data/conversations/assistant/blocks/billModals";
import { defineRoutes, refuse } from "../frame/routes";

export default defineRoutes({
  [`GET ${ASSISTANT_ROUTES.modal}`]: (call) =>
    call.query.apiUrl === CHARGES_MODAL ? chargesModal(call) : refuse(404),
});
