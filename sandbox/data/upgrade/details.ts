/*
 * Builds the answer for the upgrade screen: phones with their variants and prices, protection
 * plans, accessories and trade-in. The line's present phone decides the category, unless the query
 * names a product. Models become records, records hold variants, and variants hold a price for
 * each way of paying. Plans go out in two shapes drawn from the same catalogue entries. Amounts
 * are kept in cents and divided by 100 on their way out.
 */
import type { AccessoriesResponse } from "@quarvel/features/buying/add-ons";
import type {
  DeviceRecord,
  DeviceVariant,
  InsuranceLegalInfo,
  LegacyInsurancePlan,
  PriceEntry,
  SentUpgradeDetails,
  TieredInsurancePlans,
} from "@quarvel/features/upgrade/state";
import { type Call, refuse } from "../../frame/routes";
import { wantedCatalogue } from "../new-device/catalogue";
import { accessoriesData, skuOf } from "../shop/addOnsPage";
import {
  type Device,
  type DeviceModel,
  deviceModels,
  devicePictureUrls,
  modelOf,
  type Payment,
  showpieceOf,
} from "../shop/catalogue/devices";
import { deviceItem, INSTALLMENTS, TREVANT_CENTS } from "../shop/catalogue/items";
import { type Protection, protections } from "../shop/catalogue/plans";
import { devicesNow } from "../shop/stock";
import { CONTRACT_TYPES } from "../shop/variants";
import { tradeInCardData } from "../trade-in/partner";
import { lineOf } from "../wireless/lines";
import { claimLabels, shortLegal, upgradeLabels } from "./detailsTexts";

/**
 * What can take the place of a line's phone: all that are of its kind, of which only the first is whole, or the one that
 * the app asks for next.
 */
export function upgradeDetails(call: Call): SentUpgradeDetails {
  const { ctn = "", productKey } = call.query;
  const line = lineOf(call, ctn);
  const { device: owned } = line;
  // An unknown productKey is answered with 404, but a category with nothing on sale is no error:
  // devices and reference stay empty and accessories is undefined. The first model found is the
  // whole one and also the one that accessories are chosen for, so the order of deviceModels
  // matters.
  const models = productKey
    ? [modelOf(productKey) ?? refuse(404)]
    : deviceModels.filter(({ sale, category }) => sale === "onSale" && category === owned.category);
  const { labels: tradeIn, ...partner } = tradeInCardData(call, owned, line);
  return {
    // They are there already when another phone is asked for.
    ...(!productKey && { labels: { ...upgradeLabels(call, owned.category), tradeIn }, tradeIn: partner }),
    content: {
      wireless: {
        devices: {
          ...Object.fromEntries(models.map((model, index) => [model.id, recordOf(call, model, index === 0)])),
          ...(!productKey && furtherPhones(call, models)),
        },
        reference: models.map(({ id }) => ({ productKey: id, shortLegal: shortLegal(call) })),
        insurances: tieredPlans(call),
        currentInsurance: line.protection && {
          skuId: skuOf(line.protection.id),
          offerId: line.protection.id,
          price: line.protection.monthlyCents / 100,
        },
        insurance: {
          guardovaFor1: legacyPlan(call, protectionOf("device-protection-plus")),
          guardovaFor4: legacyPlan(call, protectionOf("device-protection-four")),
          mobileInsurance: legacyPlan(call, protectionOf("device-protection")),
        },
      },
    },
    accessories: models[0] && accessoriesOf(call, showpieceOf(models[0])),
  };
}

const VARIANTS_OF_FURTHER_PHONES = 24;

/** The first phone again, as often as a test wants and larger than any that is sold. */
function furtherPhones(call: Call, [model]: DeviceModel[]): Record<string, DeviceRecord> {
  const { count = 0 } = wantedCatalogue(call);
  if (!model || count === 0) return {};
  // Asking for a record that isn't whole yields one variant at most, and that one serves as the
  // pattern for the copies.
  const phone = recordOf(call, model, false);
  const [variant] = Object.values(phone.variants!);
  // Keys are the name and a running number from 0: a length of 2 and the name "x" give "x-0" and
  // "x-1".
  const named = <Entry>(length: number, name: string, entryOf: (key: string) => Entry) =>
    Object.fromEntries(
      Array.from({ length }, (_, index) => [`${name}-${index}`, entryOf(`${name}-${index}`)]),
    );
  // With a count of 2, the keys end in -0 and -1, each with 24 variants numbered below its own
  // key. The variants are one shared object, so changing one would change them all.
  return named(count, model.id, (productKey) => ({
    ...phone,
    productKey,
    variants: named(VARIANTS_OF_FURTHER_PHONES, productKey, () => variant!),
  }));
}

/** The app puts the site's address before them. */
const pictureUrls = (device: Device) => devicePictureUrls({ site: "" }, device);

/**
 * A record that isn't whole keeps the first device in stock order, because slice ends at 1; an
 * undefined end keeps the full list. The default variant comes from showpieceOf instead, not from
 * that list.
 */
function recordOf(call: Call, model: DeviceModel, isWhole: boolean): DeviceRecord {
  const first = showpieceOf(model);
  return {
    productKey: model.id,
    manufacturer: model.maker,
    model: model.name,
    defaultVariant: { skuId: first.sku, mediaTypes: { masterImageUrl: pictureUrls(first)[0] } },
    compatibleSimTypes: model.hasEsim ? ["Nano-SIM", "eSIM"] : ["Nano-SIM"],
    variants: Object.fromEntries(
      devicesNow(call, model)
        .slice(0, isWhole ? undefined : 1)
        .map((device) => [device.sku, variantOf(device)]),
    ),
  };
}

function variantOf(device: Device): DeviceVariant {
  const { id, color, storageGb, inStock, upc } = device;
  const imageUrls = pictureUrls(device);
  // Storage turns into terabytes from 1024 on: 512 reads "512GB" and 2048 reads "2TB".
  return {
    productId: id,
    color: { name: color.name, code: color.hex },
    capacity: storageGb < 1024 ? `${storageGb}GB` : `${storageGb / 1024}TB`,
    inStock,
    mediaTypes: { masterImageUrl: imageUrls[0], imageUrls },
    price: device.payments.map((payment) => priceOf(device, payment)),
    applicableInsurances: device.isWithoutExtras ? [] : protections.map((protection) => protection.id),
    upc,
  };
}

function priceOf(device: Device, payment: Payment): PriceEntry {
  const { nowCents, monthlyCents, months = 0 } = deviceItem(device, payment);
  // The net price adds what is due now to what is due monthly, so 0 and 2500 cents give 25. An
  // item without months counts as 0, which makes the term "0" and its id "paid-in-full". With
  // months, the id is built from INSTALLMENTS while termLength comes from the item, so the two
  // have to agree.
  return {
    type: payment === "once" ? "onetime" : "monthly",
    monthlyTrevantCharge: payment === "trevant" ? TREVANT_CENTS / 100 : 0,
    netPrice: (nowCents + monthlyCents) / 100,
    commitmentTerm: String(months),
    commitmentTermId: months ? `installments-${INSTALLMENTS}` : "paid-in-full",
    termLength: months,
    contractType: CONTRACT_TYPES[payment],
  };
}

/**
 * The ids asked for are written in this code, not sent by the caller, so a missing plan is
 * answered with 500 and not 404.
 */
const protectionOf = (id: string): Protection => protections.find((each) => each.id === id) ?? refuse(500);

/**
 * The keys must be ids found in protections, or the whole upgrade answer is refused.
 */
const TIERS = {
  "device-protection-plus": "MPP",
  "device-protection-four": "MDPP",
  "device-protection": "MI",
};

const tieredPlans = (call: Call): TieredInsurancePlans =>
  Object.fromEntries(
    Object.entries(TIERS).map(([id, insuranceType]) => {
      const protection = protectionOf(id);
      const product = {
        insuranceType,
        displayName: protection.name[call.language],
        price: { mrc: protection.monthlyCents / 100 },
        productId: id,
        skuId: skuOf(id),
        legalInfo: legalInfo(call, protection),
      };
      return [id, { product }];
    }),
  );

/**
 * The flat shape of a plan; its legal texts come from legalInfo, as in the tiered shape, so both
 * say the same.
 */
const legacyPlan = (call: Call, protection: Protection): LegacyInsurancePlan => ({
  itemName: protection.name[call.language],
  monthlyPrice: protection.monthlyCents / 100,
  offerId: protection.id,
  skuId: skuOf(protection.id),
  legalInfo: legalInfo(call, protection),
});

/**
 * The full stop is added here, so a text in covers must not bring its own.
 */
function legalInfo(call: Call, { covers, deductibleCents }: Protection): InsuranceLegalInfo {
  const { restored, additionalInfo, moreInfo, deductibles } = claimLabels(call, deductibleCents);
  return {
    plainDetails: `<p>${covers[call.language]}.</p>`,
    restored,
    additionalInfo,
    moreInfo,
    deductibles,
  };
}

function accessoriesOf(call: Call, { sku }: Device): AccessoriesResponse {
  // The accessories page reads its phone from the query, so it gets a copy of the call with skuId
  // replaced. The caller's own query keeps its values.
  const forPhone = { ...call, query: { ...call.query, skuId: sku } };
  const { accessories = [], discounts = [], labels: ofRows, ...ofCard } = accessoriesData(forPhone);
  // These names are compared exactly with accessorySubCategory. An accessory of another
  // subcategory is left out, and a category without accessories still gets an empty list.
  const categories = ["Cases", "Chargers", "Next-bestselling-SKU"];
  // Where a card label and a row label share a key, the row label wins because it is spread last.
  return {
    accessories: Object.fromEntries(
      categories.map((name) => [
        name,
        accessories.filter(({ accessorySubCategory }) => accessorySubCategory === name),
      ]),
    ),
    labels: { ...ofCard, ...ofRows },
    discounts,
  };
}
