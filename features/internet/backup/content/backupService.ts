/*
 * Fetches and changes what the backup pages need, giving plain answers or rejections instead of
 * result pairs. Reads go through `get`, save the terms, whose answer may be bare text. Both
 * changes go through `lend`, which hands `sendOrLook` the request together with a way to see from
 * the settings whether it took effect. A change and the later readings of the settings are tied by
 * the name that `readingOf` gives.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { ask, NotConfirmed, network, RequestMethod, servicePath, tell } from "@quarvel/core/network";
import { sendOrLook, withConfirmed } from "@quarvel/core/sending";
import { isEmpty, isRecord, isSameDevice, orReject, until } from "@quarvel/core/utils/pure";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import type {
  ActivationConfirmation,
  BackupAgreement,
  BackupOffer,
  BackupSettings,
  BackupUsage,
} from "./content";
import { withOwnWords } from "./texts";

// These reject, also for an empty answer: the pages fetch several at once.

const routes = API_ROUTES.INTERNET_BACKUP;

type Home = { ban: string };
type Phone = Home & { ctn: string };

const get = <Answer extends object>(...request: Parameters<typeof ask<Answer>>) =>
  orReject(ask<Answer>(...request));

/**
 * Sent without retries. An answer with nothing in it counts as unconfirmed, not as success.
 */
async function change(route: string, bodyParams: Record<string, unknown>): Promise<void> {
  const options = { requestMethod: RequestMethod.POST, bodyParams, needsPayload: true, retryCount: 0 };
  if (isEmpty(await orReject(tell(route, options)))) throw new NotConfirmed();
}

/** Lends a phone to a home, or takes it back. The home's settings tell which phones it may use. */
async function lend(
  { ban, ctn }: Phone,
  isLent: boolean,
  route: string,
  bodyParams: Record<string, unknown>,
): Promise<void> {
  await orReject<unknown>(
    sendOrLook({
      name: { thing: `backup of ${ban} by ${ctn}`, wish: [route, isLent] },
      send: () => until(change(route, bodyParams)),
      look: () => until(getIBDeviceSettingsV2({ ban })),
      // Undefined means that the settings can't tell: the phone isn't listed, or its entry has no
      // switch. A listed phone with `isActiveDevice` true answers true to a lending and false to a
      // taking back.
      isMade({ backupDevices = [] }) {
        const { isActiveDevice } = backupDevices.find(({ device }) => isSameDevice(device, ctn)) ?? {};
        return isActiveDevice === undefined ? undefined : isActiveDevice === isLent;
      },
      kept: {
        reading: readingOf(ban),
        // Changes the switch of this phone only; one that isn't in the list isn't added. `isSetUp`
        // turns true for a switch-off as well.
        lay: (settings) => ({
          ...settings,
          isSetUp: true,
          backupDevices: settings.backupDevices?.map((lent) =>
            isSameDevice(lent.device, ctn) ? { ...lent, isActiveDevice: isLent } : lent,
          ),
        }),
      },
    }),
  );
}

/**
 * The change kept in `lend` and the reading in `getIBDeviceSettingsV2` must use this same name, or
 * the one isn't matched to the other.
 */
const readingOf = (ban: string) => `backup of ${ban}`;

export const getIBOfferDetails = async (queryParams: Home) =>
  withOwnWords("offer", await get<BackupOffer>(routes.offer, { queryParams }));

/** The terms come as their bare text, or in a record with a title. */
export async function getInternetBackupAgreement(queryParams: Home): Promise<BackupAgreement> {
  const path = servicePath(routes.agreement);
  const { payload } = await network.sendRequest<unknown>(appConfig.brenlowBaseUrl, path, { queryParams });
  const terms = isRecord(payload) ? payload : { content: payload };
  // An empty text and a record without `content` both end here; the bare text "abc" has become `{
  // content: "abc" }` and passes.
  if (typeof terms.content !== "string" || !terms.content) throw new Error("There are no terms");
  return withOwnWords("terms", terms as unknown as BackupAgreement);
}

export const sendAcceptTermsAndConditions = (phone: Phone) => lend(phone, true, routes.acceptTerms, phone);

export const getIBActivationConfirmation = async ({ ban }: Home) =>
  withOwnWords(
    "confirmation",
    await get<ActivationConfirmation>(routes.activationConfirmation, {
      queryParams: {
        ban,
        pageName: Pages.IB_ACTIVATION_CONFIRMATION,
        cardNames: "IB_HOME_CARD",
        masonly: "true",
      },
    }),
  );

export async function getIBDeviceSettingsV2(queryParams: Home): Promise<BackupSettings> {
  const settings = await get<BackupSettings>(routes.deviceSettings, { queryParams });
  return withOwnWords("settings", withConfirmed(readingOf(queryParams.ban), settings));
}

export const getIBUsage = (queryParams: Phone) => get<BackupUsage>(routes.usage, { queryParams });

/**
 * `status` is both the wish to compare with the settings and a field of the body; `ban` stays out
 * of the body.
 */
export const toggleHybridAccess = ({ ban, ctn, status }: Phone & { status: boolean }) =>
  lend({ ban, ctn }, status, routes.hybridAccess, { ctn, status });
