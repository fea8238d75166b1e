import { FlowIdentifier } from "@quarvel/features/home-network/names";
import { InternetBackupStackScreenName } from "@quarvel/features/internet/names";
import type { InternetService } from "@quarvel/features/services/internet-cards";
import { ownAccount } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { gatewayReadyCard } from "../activation/serviceCards";
import type { Home } from "../household/model";
import { canBeSetUp, isRebooting, isUnitOnline, serviceStateOf } from "../household/status";
import { networkDevices, totalDailyUsage } from "../household/views";
import { isOfGateway } from "../speed-test/history";
import { DEVICE_KINDS, WORDS } from "./internetWords";
import { manageWifiRow } from "./manageWifi";
import { servicePictureUrl } from "./pictures";
import { linkClick, pageReport } from "./reports";

const DASHBOARD = "native://internetDashboardPage";

const reported = (name: string, destination: string) => ({ linkClick: linkClick(name, destination) });
const toScreen = (screen: string, name: string) => ({ screen, analytics: reported(name, screen) });
const toLink = (url: string, name: string) => ({
  link: { url, type: url.startsWith("native://") ? "NATIVE" : "URL", requiresAuth: true } as const,
  analytics: reported(name, url),
});

const dateText = ({ language, headers }: Call, at: number, parts: Intl.DateTimeFormatOptions) =>
  new Date(at).toLocaleString(`${language}-US`, { ...parts, timeZone: headers["native-tz"] });
const DAY = { month: "short", day: "numeric" } as const;
const TIME = { hour: "numeric", minute: "2-digit" } as const;

/** The card of one home, by how its service stands. */
export function internetServiceOf(call: Call, home: Home): InternetService {
  const account = ownAccount(call.customer, home.ban);
  const { internet, status, hold, startsAt, awaitsTechnician } = account;
  const words = WORDS[call.language];
  const service = {
    id: home.ban,
    serviceType: internet?.address.street,
    fiberHub: servicePictureUrl(call, "gateway"),
    action: toLink(DASHBOARD, "Internet service"),
  };
  const quiet = (badgeInfo: string, content: string) => ({
    ...service,
    badgeInfo,
    badgeVariant: "badgeSecondaryNeutral",
    content,
  });

  const state = serviceStateOf(call, home);
  if (canBeSetUp(call, account)) return { ...service, ...gatewayReadyCard(call) };
  if (state === "preInstall") {
    const comes = awaitsTechnician ? words.technicianComes : words.gatewayComes;
    const content = startsAt ? comes(dateText(call, startsAt, DAY)) : words.install;
    return { ...quiet(words.installBadge, content), cardName: "PRE_INSTALL_CARD" };
  }
  if (status === "cancelled") return { ...quiet(words.cancelledBadge, words.cancelled), action: undefined };
  if (state === "suspended" && hold)
    return quiet(words.suspendedBadge, words.hold(dateText(call, hold.endsAt, DAY)));
  if (state === "suspended") {
    return {
      ...service,
      cardName: "SUSPENDED_CARD",
      badgeInfo: words.suspendedBadge,
      badgeVariant: "badgeSecondaryUrgent",
      content: words.suspended,
      cta: { label: words.pay, iconName: "Bill" },
    };
  }
  if (state !== "active") return { ...service, ...inOutage(call, home, state === "onBackup") };
  if (isRebooting(call, home.gateway))
    return { ...quiet(words.restartingBadge, words.restarting), cardName: "OFFLINE_CARD" };
  if (!isUnitOnline(call, home, home.gateway)) {
    const ctas = [
      {
        label: words.troubleshoot,
        iconName: "Wrench",
        action: toScreen("supportTroubleshoot", "Troubleshoot"),
        navParams: { flowIdentifier: FlowIdentifier.TROUBLESHOOT_WIFI },
      },
    ];
    return {
      ...service,
      cardName: "OFFLINE_CARD",
      badgeInfo: words.offlineBadge,
      badgeVariant: "badgeSecondaryUrgent",
      content: words.offline,
      ctas,
    };
  }
  return { ...service, ...atWork(call, home) };
}

function inOutage(call: Call, { site: { outage } }: Home, isOnBackup: boolean): InternetService {
  const words = WORDS[call.language];
  const action = toScreen("OutageDetails", "Outage details");
  const details = { label: words.outageDetails, iconName: "PinpointArea", action };
  const outageArea = { locationDetails: outage?.area.length === 1 ? outage.area[0] : outage?.area };
  if (!isOnBackup) {
    const content = words.outage(
      dateText(call, outage?.expectedEndAt ?? call.now(), { weekday: "long", ...TIME }),
    );
    return { cardName: "OUTAGE_DETAILS_CARD", content, action, outageArea, cta: details };
  }
  return {
    cardName: "INTERNET_BACKUP_CARD",
    badgeInfo: words.backupBadge,
    content: words.backup,
    outageArea,
    cta: {
      label: words.manageBackup,
      iconName: "Hotspot",
      action: toScreen(InternetBackupStackScreenName.IB_MANAGE_SETTINGS, "Manage backup"),
    },
    secondaryCta: {
      label: words.aboutBackup,
      iconName: "Hotspot",
      action: toScreen(InternetBackupStackScreenName.IB_DETAILS_PAGE, "About backup"),
    },
    tertiaryCta: details,
  };
}

function atWork(call: Call, home: Home): InternetService {
  const words = WORDS[call.language];
  const devices = networkDevices(call, home);
  const test = home.speedTests.find(isOfGateway);
  const connected = devices.filter(
    ({ online, isRG, isAirTiesExtender }) => online && !isRG && !isAirTiesExtender,
  );
  return {
    cardName: "SPEED_TEST_SERVICE_CARD",
    planName: home.site.packageName,
    recentTest: test && {
      downloadSpeed: test.downloadMbps,
      uploadSpeed: test.uploadMbps,
      date: words.tested(dateText(call, test.at, { ...DAY, ...TIME })),
    },
    devices,
    devicesConnected: connected.length,
    cta: {
      label: connected.length === 1 ? words.oneDevice : words.devices,
      iconName: "Devices",
      action: {
        analytics: reported(
          "[[X]] devices connected",
          "/myquarvelapp/virtual/rnsupportinternet/connecteddevices",
        ),
      },
    },
    ctas: [manageWifiRow(call)],
    modal: { ...words.modal, totalUsage: totalDailyUsage(call, home) },
    deviceTypes: DEVICE_KINDS.map(({ name, ...kind }) => ({ ...kind, capitalized: name[call.language] })),
    labels: { numberDeviceCountLabel: words.count },
    analytics: pageReport("Services", "services"),
  };
}
