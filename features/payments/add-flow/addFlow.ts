import type { FormResponse } from "@quarvel/core/analytics";
import { sessionValue } from "@quarvel/core/session";
import { getAppSelector, type RootState } from "@quarvel/core/store";
import {
  FlowID,
  FlowType,
  type PaymentProfile,
  type PaymentSelection,
} from "@quarvel/features/payments/model";
import { isDravielBan } from "@quarvel/features/payments/service";
import { billAndPaymentDispatch, setNewPaymentMethod } from "@quarvel/features/payments/state";

/** What a page says when it wants a method added. */
export interface AddFlowRequest {
  flowID: FlowID;
  accountNumber: string;
  /** Looked up when not given. */
  isDravielBan?: boolean;
  /** Unless said, only a single payment can do with a method that is not stored. */
  isStoringRequired?: boolean;
  /** What the page lists already. */
  methods?: PaymentProfile[];
  /** What is being paid, as a decimal text. */
  totalAmount?: string;
  acceptCheck?: boolean;
  acceptCreditCard?: boolean;
  /** The page's template for the event of saving. */
  analytics?: FormResponse;
  /** Called once the flow has closed. */
  onSuccess?: (method: PaymentSelection) => void;
}

export interface AddFlow extends AddFlowRequest {
  flowType: FlowType;
  isStoringRequired: boolean;
}

/** The flow that was begun last. Every step reads its account here, so no other page's can slip in. */
export const addFlow = sessionValue<AddFlow>(() =>
  flowOf({ flowID: FlowID.MAKE_PAYMENT, accountNumber: "", isDravielBan: false }),
);

export function beginAddFlow(request: AddFlowRequest): void {
  billAndPaymentDispatch(setNewPaymentMethod(null));
  addFlow.value = flowOf(request);
}

function flowOf(request: AddFlowRequest): AddFlow {
  const isStoringRequired = request.isStoringRequired ?? request.flowID !== FlowID.MAKE_PAYMENT;
  return { ...request, isStoringRequired, flowType: flowTypeOf(request) };
}

function flowTypeOf(request: AddFlowRequest): FlowType {
  if (request.isDravielBan ?? isDravielBan(request.accountNumber)) return FlowType.WBB;
  return request.flowID === FlowID.AUTOPAY ? FlowType.MANAGE_AUTOPAY : FlowType.ONE_CLICK_PAYMENT;
}

type IdSelector = (state: RootState) => string | undefined;

let selectIndividualId: IdSelector = () => undefined;

/** The fixed-wireless checkout knows its customer by an id of its own, and lends the way to it. */
export function provideIndividualId(selector: IdSelector): void {
  selectIndividualId = selector;
}

export const individualId = () => getAppSelector(selectIndividualId);
