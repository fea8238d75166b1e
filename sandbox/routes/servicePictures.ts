/*
 * Serves the service pictures as SVG, looked up by name plus `.svg`; a name outside the table gets
 * 404.
 */
import { SERVICE_PICTURES_PATH, servicePictures } from "../data/services/pictures";
import { defineGuestRoutes, fail, text } from "../frame/routes";

export default defineGuestRoutes({
  [`GET ${SERVICE_PICTURES_PATH}/:file`]: ({ params }) => {
    const [, picture] = Object.entries(servicePictures).find(([name]) => `${name}.svg` === params.file) ?? [];
    return picture ? text(picture, "image/svg+xml") : fail(404);
  },
});
