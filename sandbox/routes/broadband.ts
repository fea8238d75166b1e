/*
 * Takes a delivery address for a broadband order and serves the pictures of two folders, all open
 * to guests.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import type { DeliveryAddressAnswer } from "@quarvel/features/broadband/checkout";
import { ILLUSTRATIONS_PATH } from "@quarvel/features/broadband/names";
import { deliverTo } from "../data/broadband/deliveryAddresses";
import { BROADBAND_PICTURES_PATH, broadbandPictures } from "../data/broadband/pictures";
import { defineGuestRoutes, fail, type GuestCall, text } from "../frame/routes";

const { baseUrl, deliveryAddress } = QUERY_API_ROUTES.BROADBAND;

/**
 * The folder is fixed when the route is set up and the file comes with each request. Both form the
 * key, so one file name can stand for different pictures in the two folders.
 */
const pictureIn =
  (folder: string) =>
  ({ params }: GuestCall) => {
    const picture = broadbandPictures.get(`${folder}/${params.file}`);
    return picture ? text(picture, "image/svg+xml") : fail(404);
  };

export default defineGuestRoutes({
  [`POST ${baseUrl}/${deliveryAddress}`]: (call): DeliveryAddressAnswer => ({
    deliveryAddress: deliverTo(call, call.body),
  }),
  [`GET ${BROADBAND_PICTURES_PATH}/:file`]: pictureIn(BROADBAND_PICTURES_PATH),
  [`GET ${ILLUSTRATIONS_PATH}/:file`]: pictureIn(ILLUSTRATIONS_PATH),
});
