import { API_ROUTES } from "@quarvel/core/config";
import { ask, RequestMethod, type RequestOptions, tell, unlessRefused } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { AppointmentConfirmation, AppointmentInfo, AvailableAppointments } from "./appointment";

const routes = API_ROUTES.TECH_APPOINTMENT;

type Request = Record<string, unknown>;

const post = <Answer extends object>(route: string, request: Request, options?: RequestOptions) =>
  ask<Answer>(route, { requestMethod: RequestMethod.POST, bodyParams: { ...request }, ...options });

export const getAvailableappointments = (request: Request) =>
  post<AvailableAppointments>(routes.availableAppointments, request, { retryCount: 1 });

export const makeAppointment = async (request: Request) =>
  unlessRefused(await post<AppointmentConfirmation>(routes.makeAppointments, request));

export const cancelAppointment = (request: Request) =>
  tell(routes.cancelAppointment, { requestMethod: RequestMethod.POST, bodyParams: { ...request } });

export const visitReading = (ban: string) => `visit of ${ban}`;

export async function getAppointmentSummary(ban: string): Promise<ServiceResult<AppointmentInfo>> {
  const [error, info] = await ask<AppointmentInfo>(routes.apptSummary, { queryParams: { ban } });
  if (error)
    return [new Error(`Error occured while getting appointment data: ${error}`, { cause: error }), undefined];
  return [undefined, withConfirmed(visitReading(ban), info)];
}
