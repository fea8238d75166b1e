import { getIBOfferDetails, getInternetBackupAgreement } from "@quarvel/features/internet/backup/content";
import { useFetchAll } from "@quarvel/frame/pages/plain-page";

/** The offer and its terms: nobody is asked to agree to terms that cannot be shown. */
export const useIBDetails = (ban: string) =>
  useFetchAll([() => getIBOfferDetails({ ban }), () => getInternetBackupAgreement({ ban })], [ban]);
