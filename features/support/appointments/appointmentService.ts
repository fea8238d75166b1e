import { API_ROUTES } from "@quarvel/core/config";
import { RequestMethod } from "@quarvel/core/network";
import { type ServiceResult, toErrorWithMessage, until } from "@quarvel/core/utils/pure";
import { askInternet } from "@quarvel/features/internet/page";
import type { AppointmentConfirmation, AppointmentInfo, AvailableAppointments } from "./appointment";

const routes = API_ROUTES.TECH_APPOINTMENT;

type Request = Record<string, unknown>;

/** An empty answer is a failure, like any other that cannot be shown. */
async function post<Answer extends object>(route: string, request: Request): Promise<ServiceResult<Answer>> {
  const options = { requestMethod: RequestMethod.POST, bodyParams: { ...request } };
  const [error, answer] = await until(askInternet<Answer>(route, options));
  return error ? [toErrorWithMessage(error), undefined] : [undefined, answer];
}

export const getAvailableappointments = (request: Request) =>
  post<AvailableAppointments>(routes.availableAppointments, request);

export const makeAppointment = (request: Request) =>
  post<AppointmentConfirmation>(routes.makeAppointments, request);

export const cancelAppointment = (request: Request) => post(routes.cancelAppointment, request);

export async function getAppointmentSummary(ban: string): Promise<ServiceResult<AppointmentInfo>> {
  const [error, info] = await until(
    askInternet<AppointmentInfo>(routes.apptSummary, { queryParams: { ban } }),
  );
  if (error) return [new Error(`Error occured while getting appointment data: ${error}`), undefined];
  return [undefined, info];
}
