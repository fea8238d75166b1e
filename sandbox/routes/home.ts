import { Readable } from "node:stream";
import { API_ROUTES, TRIAL_CARD_PICTURES_PATH } from "@quarvel/core/config/routes";
import { editorOf } from "../data/home/hurriedEditor";
import { HOME_PICTURES_PATH, homePictures } from "../data/home/pictures";
import { trialBackground } from "../data/home/trialBackgrounds";
import { walkthroughSteps } from "../data/home/walkthrough";
import { defineGuestRoutes, fail, stream, text } from "../frame/routes";

export default defineGuestRoutes({
  [`GET ${API_ROUTES.ONBOARDING_FLOW.toolTipUrl}`]: ({ language }) => ({ steps: walkthroughSteps(language) }),

  [`GET ${HOME_PICTURES_PATH}/:file`]: ({ params }) => {
    const picture = homePictures.get(params.file ?? "");
    return picture ? text(picture, "image/svg+xml") : fail(404);
  },

  [`GET ${TRIAL_CARD_PICTURES_PATH}/:file`]: ({ params }) => {
    const picture = trialBackground(params.file ?? "");
    return picture ? stream(Readable.from(picture), "image/png") : fail(404);
  },

  /** { isInHurry: true } */
  "POST /sandbox/editor": (call) => Object.assign(editorOf(call), call.body),
});
