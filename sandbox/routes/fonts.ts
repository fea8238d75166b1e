import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { Answer, defineGuestRoutes, fail } from "../frame/routes";

const FACES = ["400Regular", "500Medium", "700Bold"];

const require = createRequire(import.meta.url);

/** The brand typeface for the carrier's web pages. */
export default defineGuestRoutes({
  "GET /fonts/:face": ({ params, reply }) => {
    const { face = "" } = params;
    if (!FACES.includes(face)) return fail(404);
    reply.header("cache-control", "public, max-age=86400");
    const file = require.resolve(`@expo-google-fonts/geist/${face}/Geist_${face}.ttf`);
    return new Answer(200, readFileSync(file), "font/ttf", true);
  },
});
