/*
 * Connects the activation screens to their data: one route tells the status, one takes the
 * customer's answer, and one serves film and pictures to guests.
 */
import { createReadStream } from "node:fs";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { askStatus, takeAnswer } from "../data/activation/activation";
import { activationAnswer } from "../data/activation/answer";
import { ACTIVATION_MEDIA_PATH, activationPictures } from "../data/activation/pictures";
import { defineRoutes, fail, forGuests, stream, text } from "../frame/routes";

const { activationStatus, activationAction } = API_ROUTES.ACTIVATION;

/** Drawn by tools/setupFilm.mjs. */
const FILM = new URL("../data/activation/gateway.mp4", import.meta.url);

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${activationStatus}`]: (call) => activationAnswer(call, askStatus(call)),

  [`POST ${API_EXPERIENCE}${activationAction}`]: (call) => {
    // When files come along, the answer is JSON text in the field "action"; otherwise the body is
    // the answer itself.
    takeAnswer(call, call.files.length > 0 ? JSON.parse(call.body.action) : call.body);
    return { accepted: true };
  },

  [`GET ${ACTIVATION_MEDIA_PATH}/:file`]: forGuests(({ params: { file } }) => {
    // A stream can be read only once, so each request opens the film anew.
    if (file === "gateway.mp4") return stream(createReadStream(FILM), "video/mp4");
    const [, picture] = Object.entries(activationPictures).find(([name]) => `${name}.svg` === file) ?? [];
    return picture ? text(picture, "image/svg+xml") : fail(404);
  }),
});
