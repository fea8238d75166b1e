import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network, type QueryParams, RequestMethod } from "@quarvel/core/network";

const routes = API_ROUTES.PORT_IN_NUMBER;

export interface PortInEligibility {
  /** "Y" for a number that can move to us. */
  portEligibilityInd?: string;
  [answered: string]: unknown;
}

/** Rejects when the request fails, as the other two do: the modals tell the customer. */
export async function checkPhoneNumberEligibilityForPortIn(number: string) {
  const { payload } = await network.sendRequest<PortInEligibility | undefined>(
    appConfig.brenlowBaseUrl,
    routes.checkPortEligibility,
    {
      requestMethod: RequestMethod.POST,
      bodyParams: { ctn: number.replace(/\D/g, ""), portInDestination: "A" },
      retryCount: 1,
    },
  );
  return payload;
}

export interface PlacesAnswer {
  /** "Austin, TX 78704" */
  addresses?: string[];
}

/** The places of a city, or of the beginning of a ZIP code. */
export const getAddresses = ({ city, zip }: { city?: string; zip?: string }) =>
  read<PlacesAnswer>(routes.getAddresses, { city, ...(zip && { zip }), extended: "y" });

export interface ServiceArea {
  serviceAreaId: string;
  city: string;
}

export interface MarketAreaCodes {
  areaCodes?: Record<string, ServiceArea[]>;
}

/** The area codes from which a customer at a ZIP code can have a number. */
export const getMarketAreaCodes = (zipcode: string) =>
  read<MarketAreaCodes>(routes.getMarketAreaCodes, { zipcode });

async function read<Answer>(route: string, queryParams: QueryParams): Promise<Answer | undefined> {
  const { payload } = await network.sendRequest<Answer | undefined>(appConfig.brenlowBaseUrl, route, {
    queryParams,
  });
  return payload;
}
