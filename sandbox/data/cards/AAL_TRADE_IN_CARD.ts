import type { NewLineTradeInCardData } from "@quarvel/features/new-device";
import { forGuests } from "../../frame/routes";
import { askedModel } from "../new-device/devicePage";
import { variantsOf } from "../shop/variants";
import { tradeInCardData } from "../trade-in/partner";

export default forGuests((call): { data: NewLineTradeInCardData } => ({
  data: { ...tradeInCardData(call), prices: variantsOf(askedModel(call)) },
}));
