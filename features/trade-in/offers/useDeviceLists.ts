/*
 * Leads from a brand to a model to a capacity, and then asks for the price of the phone so found.
 * Each page takes what it needs out of the route parameters and hands the rest on, so the choices
 * pile up on the way. The capacity page ends the path by calling setTargetAndGetOffer.
 */
import { PageName } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { useContext, useState } from "react";
import { getHylaDeviceDataByModel, getModelsList } from "./catalogue";
import { Category, TradeInStack } from "./names";
import { analyticSelectABrandPageUrl, analyticSelectAModelPageUrl, linkClickOnItem } from "./reports";
import { TradeInContext } from "./TradeInContext";
import { setTargetAndGetOffer } from "./target";
import type { HylaModel, TradeInStepProps } from "./types";
import { useOfferRetry } from "./useOfferRetry";

export function useSelectBrandPage({ routeParams }: TradeInStepProps) {
  const { labels } = useContext(TradeInContext);
  // The list of names stops here, but hylaBrands stays in flow, as the models are looked up in it.
  const { goToNextStep, hylaBrandsNames: brands = [], ...flow } = routeParams;

  function navigateToSelectAModel(brandName: string) {
    const page = PageName.SELECT_BRAND_PAGE;
    linkClickOnItem(brandName, analyticSelectAModelPageUrl, analyticSelectABrandPageUrl, page);
    goToNextStep?.(TradeInStack.SELECT_MODEL_PAGE, {
      ...flow,
      currentCategory: Category.MODEL,
      models: getModelsList(flow.hylaBrands, brandName),
      brandName,
    });
  }

  return { labels, brands, navigateToSelectAModel };
}

export function useSelectModelPage({ routeParams }: TradeInStepProps) {
  const { labels } = useContext(TradeInContext);
  const { goToNextStep, models: modelsList = [], ...flow } = routeParams;

  // The chosen model travels as a list of one, which the capacity page takes apart again.
  const navigateToNextScreen = (model: HylaModel) =>
    goToNextStep?.(TradeInStack.SELECT_CAPACITY_PAGE, {
      ...flow,
      currentCategory: Category.CAPACITY,
      models: [model],
      modelName: model.name,
    });

  return { labels, modelsList, navigateToNextScreen };
}

export function useSelectCapacityPage({ routeParams }: TradeInStepProps) {
  const { labels } = useContext(TradeInContext);
  // Here goToNextStep stays in flow, so that setTargetAndGetOffer receives it.
  const { models: [model] = [], brandName, ...flow } = routeParams;
  const [asked, setAsked] = useState<string>();
  const [error, setIsErrorMessage] = useState<Error>();

  const { send, isSending } = useSend(async (capacity: string) => {
    // Noted before the request, so that a retry after a failure knows which capacity to send
    // again.
    setAsked(capacity);
    // The order matters: data found for the capacity replaces the model's name or image where both
    // have one, and brandName comes last.
    const deviceDetails = {
      name: model?.name,
      image: model?.image,
      ...getHylaDeviceDataByModel(capacity, model),
      brandName,
    };
    await setTargetAndGetOffer({ ...flow, deviceDetails, setIsErrorMessage });
    return [undefined, true];
  });
  useOfferRetry(error, () => void (asked && send(asked)));

  return {
    labels,
    capacities: model?.productFamily?.map(({ capacity = "" }) => capacity) ?? [],
    setTargetAndGetOffer: send,
    /** The capacity whose price is on its way. */
    asked: isSending ? asked : undefined,
  };
}
