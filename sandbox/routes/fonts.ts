import { Answer, defineGuestRoutes, fail } from "../frame/routes";
import { FACES, readFace } from "../frame/typeface";

/** The brand typeface for the carrier's web pages. */
export default defineGuestRoutes({
  "GET /fonts/:face": ({ params, reply }) => {
    const face = FACES.find((known) => known === params.face);
    if (!face) return fail(404);
    reply.header("cache-control", "public, max-age=86400");
    return new Answer(200, readFace(face), "font/ttf", true);
  },
});
