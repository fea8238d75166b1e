/*
 * Serves guests the trial offer: its feed in two forms, the registration, the activation code and
 * the pictures. Registering returns the `iccid`, which the client sends back to ask for the code.
 */
import { Readable } from "node:stream";
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { trialFeed } from "../data/trial/feed";
import {
  SEE_PLANS_PICTURE,
  seePlansPicture,
  TRIAL_PICTURES_PATH,
  trialPictures,
} from "../data/trial/pictures";
import { activationCodeOf, CODE_QUESTIONS, registerTrial, trialByIccid } from "../data/trial/trials";
import { defineGuestRoutes, fail, stream, text } from "../frame/routes";

const { baseUrl, feed, feedV2, createProfile, activationCode, resetDeviceCheck } =
  QUERY_API_ROUTES.TRY_QUARVEL;

export default defineGuestRoutes({
  [`GET ${baseUrl}/${feed}`]: (call) => trialFeed(call, false),
  [`GET ${baseUrl}/${feedV2}`]: (call) => trialFeed(call, true),

  [`POST ${baseUrl}/${createProfile}`]: (call) => {
    const trial = registerTrial(call, call.body);
    if (!trial) return fail(400, { message: "No network there" });
    const { ban, iccid, subscriberNumber } = trial;
    // Picks single fields, so the rest of the stored trial stays out of the answer.
    return { ban, iccid, subscriberNumber, ...CODE_QUESTIONS };
  },

  [`POST ${baseUrl}/${activationCode}`]: (call) => {
    const trial = trialByIccid(call, call.body?.iccid);
    // An unknown `iccid` gets 404, but a known trial that has no code to give gets an empty
    // object, so the two can be told apart.
    return trial ? (activationCodeOf(call, trial) ?? {}) : fail(404, { message: "Which eSIM?" });
  },

  [`POST ${baseUrl}/${resetDeviceCheck}`]: () => ({}),

  [`GET ${TRIAL_PICTURES_PATH}/:file`]: ({ params }) => {
    // This picture is a PNG, so it is handled before the lookup that adds `.svg` to names.
    if (params.file === SEE_PLANS_PICTURE) return stream(Readable.from(seePlansPicture()), "image/png");
    const [, picture] = Object.entries(trialPictures).find(([name]) => `${name}.svg` === params.file) ?? [];
    return picture ? text(picture, "image/svg+xml") : fail(404);
  },
});
