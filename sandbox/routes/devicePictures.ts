import { DEVICE_PICTURES_PATH, deviceModels, devicePicture } from "../data/wireless/devices";
import { defineGuestRoutes, fail, text } from "../frame/routes";

export default defineGuestRoutes({
  [`GET ${DEVICE_PICTURES_PATH}/:file`]: ({ params }) => {
    const model = deviceModels.find(({ id }) => `${id}.svg` === params.file);
    return model ? text(devicePicture(model), "image/svg+xml") : fail(404);
  },
});
