import { DEVICE_PICTURES_PATH, deviceOf, devicePicture } from "../data/shop/catalogue/devices";
import { defineGuestRoutes, fail, text } from "../frame/routes";

export default defineGuestRoutes({
  [`GET ${DEVICE_PICTURES_PATH}/:file`]: ({ params }) => {
    const [sku, number = "1"] = (params.file ?? "").replace(".svg", "").split("-");
    const device = deviceOf(sku);
    const picture = device && devicePicture(device, Number(number) - 1);
    return picture ? text(picture, "image/svg+xml") : fail(404);
  },
});
