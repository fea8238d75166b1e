import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { askedHome } from "../data/internet/home";
import { moveInstallation } from "../data/shop/installation";
import {
  appointmentConfirmation,
  appointmentSummary,
  availableAppointments,
} from "../data/support/appointmentPages";
import { buriedWirePage } from "../data/support/buriedWirePage";
import { outagePage } from "../data/support/outagePage";
import { bookVisit, claimSlot } from "../data/support/slots";
import { visitsOf } from "../data/support/visits";
import { own } from "../frame/guards";
import { type Call, defineRoutes, fail } from "../frame/routes";

const routes = API_ROUTES.TECH_APPOINTMENT;

const askedVisit = (call: Call) =>
  own(visitsOf(call).find(({ workOrderId }) => workOrderId === call.body.appointment.workOrderId));

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${routes.apptSummary}`]: appointmentSummary,
  [`POST ${API_EXPERIENCE}${routes.availableAppointments}`]: (call) => {
    askedVisit(call);
    return availableAppointments(call, call.body.appointment.time.requestDate);
  },
  [`POST ${API_EXPERIENCE}${routes.makeAppointments}`]: (call) => {
    const { ban, isCancelled } = askedVisit(call);
    const slot = !isCancelled && claimSlot(call, call.body.slot.id);
    return slot ? appointmentConfirmation(call, bookVisit(call, ban, slot)) : fail(409);
  },
  [`POST ${API_EXPERIENCE}${routes.cancelAppointment}`]: (call) => {
    const visit = askedVisit(call);
    visit.isCancelled = true;
    if (visit.kind === "install") moveInstallation(call, visit.ban);
    return { status: "CANCELLED" };
  },

  [`GET ${API_EXPERIENCE}${routes.bdrDetails}`]: (call) => {
    const visit = visitsOf(call).find(({ ban, kind }) => kind === "buriedWire" && ban === call.account.ban);
    return visit ? buriedWirePage(call, visit) : fail(404);
  },

  [`GET ${API_EXPERIENCE}${API_ROUTES.SUPPORT.outageDetails}`]: (call) => outagePage(call, askedHome(call)),
});
