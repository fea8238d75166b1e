import { API_ROUTES } from "@quarvel/core/config";
import { ask, RequestMethod } from "@quarvel/core/network";
import { orReject } from "@quarvel/core/utils/pure";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import type {
  ActivationConfirmation,
  BackupAgreement,
  BackupOffer,
  BackupSettings,
  BackupUsage,
} from "./content";

// These reject, also for an empty answer: the pages fetch several at once.

const routes = API_ROUTES.INTERNET_BACKUP;

type Home = { ban: string };
type Phone = Home & { ctn: string };

const get = <Answer extends object>(...request: Parameters<typeof ask<Answer>>) =>
  orReject(ask<Answer>(...request));

const change = (route: string, bodyParams: Record<string, unknown>) =>
  get(route, { requestMethod: RequestMethod.POST, bodyParams, retryCount: 0 });

export const getIBOfferDetails = (queryParams: Home) =>
  get<BackupOffer>(routes.offer, { queryParams }, "header");

export const getInternetBackupAgreement = (queryParams: Home) =>
  get<BackupAgreement>(routes.agreement, { queryParams }, "content");

export const sendAcceptTermsAndConditions = (phone: Phone) => change(routes.acceptTerms, phone);

export const getIBActivationConfirmation = ({ ban }: Home) =>
  get<ActivationConfirmation>(routes.activationConfirmation, {
    queryParams: {
      ban,
      pageName: Pages.IB_ACTIVATION_CONFIRMATION,
      cardNames: "IB_HOME_CARD",
      masonly: "true",
    },
  });

export const getIBDeviceSettingsV2 = (queryParams: Home) =>
  get<BackupSettings>(routes.deviceSettings, { queryParams }, "backupDevices");

export const getIBUsage = (queryParams: Phone) => get<BackupUsage>(routes.usage, { queryParams });

export const toggleHybridAccess = (setting: { ctn: string; status: boolean }) =>
  change(routes.hybridAccess, setting);
