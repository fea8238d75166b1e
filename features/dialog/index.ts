export { DateTimeandNumberFormater } from "./appointmentValue";
export { reportBillNotDownloaded, saveBillPdf } from "./billPdf";
export {
  type CardHeaderRecord,
  DISABLED_USECASES,
  DisabledState,
  getValueMapping,
  type ListRow,
  type Mappings,
  type SectionHeaderRecord,
  type TotalRecord,
  withDollar,
} from "./listRecords";
export {
  type CardBrand,
  expiryMonth,
  handleCardIdentifier,
  ValidateAmount,
  withDecimalPoint,
} from "./paymentFields";
