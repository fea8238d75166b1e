import { ASSISTANT_ROUTES, CHAT_ROUTES } from "@quarvel/core/config/routes";
import { pdfOfBillId } from "../data/conversations/effects";
import { defineRoutes } from "../frame/routes";

export default defineRoutes({
  [`GET ${CHAT_ROUTES.billPdf}/:billId`]: (call) => ({ content: pdfOfBillId(call, call.params.billId) }),
  [`POST ${ASSISTANT_ROUTES.billPdf}`]: (call) => ({
    content: { ...pdfOfBillId(call, call.body.billId), pdfReturned: true },
  }),
});
