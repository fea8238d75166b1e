/*
 * Adds the backup screens and their route params to the shared Screens interface, so that
 * ScreenProps can type each page's route by screen name. The imports make this a module, which
 * lets the declaration extend the existing one instead of replacing it.
 */
import type {
  ActivationConfirmation,
  ActivationContent,
  FaqContent,
} from "@quarvel/features/internet/backup/content";
import type { InternetBackupState } from "@quarvel/features/internet/backup/phone";
import type { HomeParams, InternetBackupParams } from "@quarvel/features/internet/names";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    InternetBackupOffer: InternetBackupParams;
    InternetBackupSettings: InternetBackupParams;
    internetBackupDetails: HomeParams;
    internetBackupManageSettings: HomeParams;
    internetBackupActivation: { content?: ActivationContent; accountNumber?: string } | undefined;
    internetBackupActivationConfirmation:
      | {
          ibActivationConfirmationInfo?: ActivationConfirmation;
          ibState?: InternetBackupState;
          faqContent?: FaqContent;
          accountNumber?: string;
        }
      | undefined;
  }
}
