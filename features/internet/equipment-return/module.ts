/*
 * Registers the screens of the equipment return and declares the params of each. The header
 * builders are imported at once, while the pages come through a dynamic import when a screen's
 * load is called. All the screens sit at the root and share one header builder, except the review
 * and the cancellation, which have their own.
 */
import { ReturnEquipmentScreens } from "@quarvel/features/internet/names";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";
import {
  returnEquipmentOptionBuilder as header,
  returnEquipmentCancelServiceOptionBuilder,
  returnEquipmentReviewOptionBuilder,
} from "./headers";
import type { EquipmentItem, ReturnEquipmentInfo } from "./returnEquipment";

/**
 * Undefined is allowed as a whole, so a page must cope with being opened without params.
 */
type ReturnParams =
  | { accountNumber?: string; returnEquipmentInfo?: ReturnEquipmentInfo; selectedList?: EquipmentItem[] }
  | undefined;

/**
 * Merges these screens into the shared interface, from which ScreenProps takes the type of a
 * page's params.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    internetReturnGetStarted:
      | { accountNumber?: string; returnEquipmentInfo?: ReturnEquipmentInfo }
      | undefined;
    internetSimpleReturnEquipment: ReturnParams;
    internetReturnReview: ReturnParams;
    internetReturnCancelService: ReturnParams;
    internetReturnConfirmation: ReturnParams;
    internetReturnCancelServiceConfirmation: ReturnParams;
  }
}

/**
 * Every load goes through this one import. The module is evaluated once, so the later screens
 * reuse what the first one brought.
 */
const pages = () => import("./pages");

export default {
  init() {
    const at = "root";
    register.screen(ReturnEquipmentScreens.GET_STARTED, {
      at,
      header,
      load: async () => (await pages()).GetStartedPage,
    });
    // Has the same header builder as the start page, which tells the screens apart by their route
    // names.
    register.screen(InternetStackScreenName.SIMPLE_RETURN_EQUIPMENT_MODAL, {
      at,
      header,
      load: async () => (await pages()).SimpleReturnPage,
    });
    register.screen(ReturnEquipmentScreens.REVIEW, {
      at,
      header: returnEquipmentReviewOptionBuilder,
      load: async () => (await pages()).ReturnReviewPage,
    });
    register.screen(ReturnEquipmentScreens.CANCEL_SERVICE, {
      at,
      header: returnEquipmentCancelServiceOptionBuilder,
      load: async () => (await pages()).CancelServicePage,
    });
    register.screen(InternetStackScreenName.RETURN_CONFIRMATION_MODAL, {
      at,
      header,
      load: async () => (await pages()).ReturnConfirmationModal,
    });
    register.screen(InternetStackScreenName.RETURN_EQUIPMENT_CANCEL_SERVICE_CONFIRMATION, {
      at,
      header,
      load: async () => (await pages()).CancelServiceConfirmation,
    });
  },
};
