import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { offerAt } from "../data/fiber/address";
import { FIBER_GLOW_PATH, fiberGlow } from "../data/fiber/glow";
import { FIBER_MARK_PATH, fiberMark } from "../data/fiber/mark";
import { OFFER_ICONS_PATH, offerIconOf } from "../data/fiber/offerIcons";
import { addItems } from "../data/fiber/purchase";
import { defineGuestRoutes, fail, text } from "../frame/routes";

const { FIBER } = QUERY_API_ROUTES;

export default defineGuestRoutes({
  [`GET ${API_EXPERIENCE}${FIBER.offer}`]: offerAt,
  [`POST ${API_EXPERIENCE}${FIBER.addItems}`]: addItems,
  [`GET ${FIBER_MARK_PATH}`]: () => text(fiberMark, "image/svg+xml"),
  [`GET ${FIBER_GLOW_PATH}`]: () => fiberGlow,
  [`GET ${OFFER_ICONS_PATH}/:file`]: ({ params }) => {
    const icon = offerIconOf(params.file);
    return icon ? text(icon, "image/svg+xml") : fail(404);
  },
});
