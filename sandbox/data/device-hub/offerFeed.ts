/*
 * Assembles the card that tells how far a line's device is paid off and what can be done next. A
 * feed worded for a paid-off device is built first, and an upgrade button is added if the line and
 * account qualify. While payments are left, the installment part is then replaced by amounts and a
 * progress bar, which segmentsOf cuts into stretches.
 */
import type { OfferFeed, ProgressSegment } from "@quarvel/features/wireless/offers";
import type { Call } from "../../frame/routes";
import { hasUpgrades, upgradeUrl } from "../upgrade/eligibility";
import { trevantOffer } from "../upgrade/productPage";
import { awaitsNewDevice, canUpgrade, paymentsLeft, type WirelessLine } from "../wireless/lines";
import { lineHeaderOf, perMonth, viewOf } from "./view";

type Installments = NonNullable<WirelessLine["installments"]>;

export function offerFeedOf(call: Call): OfferFeed {
  const { line, account, state, say, link } = viewOf(call);
  const { installments, device } = line;
  const isReady = canUpgrade(line);
  const title = say("Installments", "Cuotas");
  const tradeIn = {
    icon: "SmartphoneTradeIn" as const,
    text: say(
      `Trade in your ${device.name} and save on your next device`,
      `Canjea tu ${device.name} y ahorra en tu próximo equipo`,
    ),
    link: link("Trade in", "Canjear", upgradeUrl(call, line)),
  };
  // The paid-off wording is the starting point and stays if the function returns before the
  // installments are told.
  const feed: OfferFeed = {
    device: lineHeaderOf(call, line),
    installments: {
      title,
      paidOff: {
        paidOffSubcontent: say("Paid off", "Pagado"),
        paidOffMessage: say(`This ${device.name} is all yours.`, `Este ${device.name} es todo tuyo.`),
      },
    },
    specialOfferBanner: say("Special offers", "Ofertas especiales"),
    offers: [
      ...(hasUpgrades(account) ? [tradeIn] : []),
      { icon: "Truck", text: say("Free next-day delivery", "Entrega gratis al día siguiente") },
    ],
  };
  // All three conditions have to hold, or feed.upgrade stays unset and there is no button.
  if (state === "active" && hasUpgrades(account) && !awaitsNewDevice(line)) {
    const button = isReady
      ? link("Upgrade device", "Cambiar de equipo", upgradeUrl(call, line))
      : link("Pay early to upgrade", "Pagar antes para cambiar", "/acctmgmt/wireless/installments");
    // Has to agree with the button above: "upgrade" goes with the upgrade page, "payUp" with the
    // installments page.
    const eligible = isReady ? "upgrade" : "payUp";
    const upgradeDeviceParams = { skuId: device.sku, deviceDisplayName: device.name, eligible };
    // Only the app's own flow takes along what was chosen here.
    const flow = isReady && { nativeFlowId: "NativeUpgradeDevice", pageParams: { ctn: line.ctn } };
    // Spreading flow when it is false adds nothing, so a line that is not ready keeps the plain
    // link.
    feed.upgrade = { callToAction: { ...button, ...flow, upgradeDeviceParams } };
    if (isReady) feed.trevant = trevantOffer(call);
  }
  // Covers both a line without installments and one with none left. Below this, installments is
  // known to be set.
  if (!installments || paymentsLeft(line) === 0) return feed;

  // Reaching upgradeAfter exactly counts as the milestone. With 20 paid and upgradeAfter at 18 the
  // early upgrade bar would come to 111 percent, hence its cap at 100.
  const { paid, count, upgradeAfter } = installments;
  // The spread comes first so that the installments below replace the paid-off wording, while the
  // offers and any upgrade carry over.
  return {
    ...feed,
    installments: {
      title,
      monthlyAmount: perMonth(call, installments.monthlyCents),
      progressBar: {
        progressBarSegments: segmentsOf(installments),
        paymentsLeftLabel: say(
          `${count - paid} of ${count} payments left`,
          `Faltan ${count - paid} de ${count} pagos`,
        ),
        reachedMilestoneLabel:
          paid >= upgradeAfter
            ? say("Milestone reached", "Meta alcanzada")
            : say(`Milestone at ${upgradeAfter} payments`, `Meta a los ${upgradeAfter} pagos`),
      },
      action: link(
        "See installment agreement",
        "Ver el acuerdo de cuotas",
        "/acctmgmt/wireless/installments",
      ),
    },
    deviceProgress: awaitsNewDevice(line)
      ? undefined
      : {
          title: say("Early upgrade", "Cambio anticipado"),
          paymentsDescription: isReady
            ? say(
                `You’ve made the ${upgradeAfter} payments it takes. Upgrade whenever you like.`,
                `Ya hiciste los ${upgradeAfter} pagos necesarios. Cambia cuando quieras.`,
              )
            : say(
                `You’ve made ${paid} of the ${upgradeAfter} payments it takes.`,
                `Llevas ${paid} de los ${upgradeAfter} pagos necesarios.`,
              ),
          lengthPercent: Math.min(100, (paid / upgradeAfter) * 100),
        },
  };
}

/**
 * The three stretches add up to count, so the lengths add up to 100 percent. With count 36 and
 * upgradeAfter 18, 20 payments made give 18, 2 and 16, or about 50, 5.6 and 44.4 percent; 9 made
 * give 9, 9 and 18, or 25, 25 and 50.
 */
function segmentsOf({ paid, count, upgradeAfter }: Installments): ProgressSegment[] {
  const stretches =
    paid >= upgradeAfter
      ? { PAID_MILESTONE_ACHIEVED: upgradeAfter, PAID: paid - upgradeAfter, UNPAID: count - paid }
      : { PAID: paid, MILESTONE_NOT_ACHIEVED: upgradeAfter - paid, UNPAID: count - upgradeAfter };
  // Object.entries keeps the order in which the keys are written, which becomes the order of the
  // segments. An empty stretch stays in with length 0, as PAID does right at the milestone.
  return Object.entries(stretches).map(([progressStatus, payments]) => ({
    progressStatus,
    lengthPercent: (payments / count) * 100,
  }));
}
