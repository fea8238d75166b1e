import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import { usePromotion } from "./usePromotion";

// Most of the time there is nothing to promote.
const PromotionWindow = lazyComponent(() => import("./PromotionWindow"));

export default function PromotionModal() {
  const { info, close } = usePromotion();
  return info ? <PromotionWindow info={info} onClose={close} /> : null;
}
