/*
 * Answers what a customer asks when choosing a number for a new line: whether a number can move,
 * which places match a zip or city, and which area codes a zip has.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import type { MarketAreaCodes, PlacesAnswer, PortInEligibility } from "@quarvel/features/buying/number";
import { areaCodesIn, moveVerdictOf, placesLike, serviceAreaOf } from "../data/shop/numbers";
import { defineGuestRoutes, refuse } from "../frame/routes";

const { checkPortEligibility, getAddresses, getMarketAreaCodes } = API_ROUTES.PORT_IN_NUMBER;

export default defineGuestRoutes({
  [`POST ${checkPortEligibility}`]: ({ body: { ctn }, customer }): PortInEligibility => {
    // Exactly ten digits pass: "5550100127" goes on, while "555-010-0127" is refused before
    // moveVerdictOf sees it.
    if (!/^\d{10}$/.test(ctn)) refuse(400);
    return { ctn, portEligibilityInd: moveVerdictOf(ctn, customer) === "canMove" ? "Y" : "N" };
  },

  [`GET ${getAddresses}`]: ({ query: { city, zip } }): PlacesAnswer => ({
    addresses: placesLike(zip || city || ""),
  }),

  // Each area code becomes a key whose value is a list with one service area.
  [`GET ${getMarketAreaCodes}`]: ({ query: { zipcode = "" } }): MarketAreaCodes => ({
    areaCodes: Object.fromEntries(
      areaCodesIn(zipcode).map((areaCode) => [areaCode, [serviceAreaOf(zipcode, areaCode)]]),
    ),
  }),
});
