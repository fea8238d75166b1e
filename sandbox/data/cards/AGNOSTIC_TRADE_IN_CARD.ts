import { forGuests } from "../../frame/routes";
import { isNewLine } from "../device-page/phone";
import { deviceOf } from "../shop/catalogue/devices";
import { tradeInCardData } from "../trade-in/partner";

export default forGuests((call) => ({
  data: tradeInCardData(call, isNewLine(call) ? undefined : deviceOf(call.query.userDeviceSkuId)),
}));
