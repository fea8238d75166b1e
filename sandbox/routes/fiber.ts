import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { offerAt } from "../data/fiber/address";
import { FIBER_MARK_PATH, fiberMark } from "../data/fiber/mark";
import { addItems } from "../data/fiber/purchase";
import { defineGuestRoutes, text } from "../frame/routes";

const { FIBER } = QUERY_API_ROUTES;

export default defineGuestRoutes({
  [`GET ${API_EXPERIENCE}${FIBER.offer}`]: offerAt,
  [`POST ${API_EXPERIENCE}${FIBER.addItems}`]: addItems,
  [`GET ${FIBER_MARK_PATH}`]: () => text(fiberMark, "image/svg+xml"),
});
