/*
 * Plays a customer's first weeks with home internet through the real cart, orders, ledger and
 * alerts, without mocks. ordered() places the order and hands back helpers that share one browser;
 * pass() moves that browser's clock, and the next call() reads the world anew. Tests therefore
 * alternate between passing days and looking at what is shown. The later tables check that address
 * search and the shop's offers agree with each other.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS, dayOf } from "../../frame/clock";
import { own } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { worldOf } from "../../frame/world";
import { askStatus, deliveryOf, takeAnswer } from "../activation/activation";
import { offerAt } from "../fiber/address";
import { alertsOf } from "../home/alerts";
import { homesOf } from "../household/households";
import { canBeSetUp } from "../household/status";
import { ledgerOf } from "../ledger/ledger";
import { inboxOf, wordsOf } from "../messages/inbox";
import { appointmentOf, bookVisit, freeSlotsOf } from "../support/slots";
import { isVeloraSold } from "../wbb/feed";
import { changeService } from "../web/serviceForms";
import { cycleOf } from "../wireless/usage";
import { addressAt, addressesLike } from "./addresses";
import { addToCart, costsOf } from "./cart";
import { internetExtras, internetPlans } from "./catalogue/internet";
import { internetExtraItem, internetItem } from "./catalogue/items";
import { moveInstallation } from "./installation";
import { internetOffer } from "./internetOffers";
import { orderStatus, placeOrder } from "./orders";

/**
 * The tests expect a mailed gateway at this address, which the customer sets up herself.
 */
const MAPLE_ROW = "GL4100";
const CEDAR_HOLLOW = "GL4106";
/**
 * Here the tests expect a technician's visit in place of a parcel.
 */
const ORCHARD_CLOSE = "GL4114";

/**
 * The same items go into the cart and into costsOf, so the expected bill follows the catalogue's
 * prices.
 */
const fiber = [
  internetItem(internetPlans.fiber500),
  internetExtraItem(internetExtras.techProtection, internetPlans.fiber500.id),
];

/** Nell has ordered her first home. */
function ordered(glid: string, items = fiber) {
  // One browser for the whole test: it carries the clock and, with it, what the order has changed.
  const browser = browserOf(undefined);
  const call = () => {
    const world = own(worldOf(browser, "nell"));
    // Read again on each call, as ordering adds to the accounts. After the order the tests take
    // the last account for that of the new home.
    const account = world.customer.accounts.at(-1)!;
    return { ...world, account, language: "en", headers: {}, query: {}, site: "" } as unknown as Call;
  };
  const { id } = addToCart(call(), { kind: "address", glid }, items);
  // The first stored method goes along for AutoPay, and the order's total depends on whether there
  // is one.
  const [card] = ledgerOf(call(), call().account).methods;
  const order = placeOrder(call(), [id], card);
  return {
    call,
    order,
    // Days add up: pass(3) twice leaves the clock six days ahead.
    pass(days: number) {
      browser.clockAheadMs += days * DAY_MS;
    },
    // Puts status, plan, device count and the cents of each bill into one string. An expected
    // string that ends with the devices thus also proves that there is no bill.
    shown() {
      const { account } = call();
      const { packageName } = homesOf(call())[0]!.site;
      const { bills } = ledgerOf(call(), account);
      const devices = homesOf(call())[0]!.devices.length;
      return [account.status, packageName, `${devices} devices`, ...bills.map(({ cents }) => cents)].join(
        ", ",
      );
    },
  };
}

/**
 * Answers the steps in the order in which the setup asks them, then polls the status four times.
 * The tests count on an active account afterwards, so a new step in the flow needs an answer here.
 */
function setUpGateway(call: Call) {
  takeAnswer(call, { step: "welcome", event: "NEXT" });
  takeAnswer(call, { step: "cable", event: "NEXT", cable: "fiber" });
  takeAnswer(call, { step: "serial", event: "NEXT", serialNumber: "Q3188910140" });
  takeAnswer(call, { step: "photo", event: "NEXT" });
  for (let polls = 0; polls < 4; polls++) askStatus(call);
}

it("a fiber home has its devices once it is set up, and a month later a first bill at the price of its order", () => {
  const { call, pass, shown } = ordered(MAPLE_ROW);
  const cycleStart = () => cycleOf(call(), call().account).firstDay;
  // A look on the day of the order settles nothing.
  cycleStart();
  // Whoever takes their time is not billed for it.
  pass(40);
  // Forty days are well past the three of delivery, yet without setup there is neither a bill nor
  // a device.
  expect(shown()).toBe("awaitsInstallation, Fiber 500, 0 devices");
  setUpGateway(call());
  expect(shown()).toBe("active, Fiber 500, 5 devices");
  pass(31);
  expect(shown()).toBe(`active, Fiber 500, 5 devices, ${costsOf(fiber).monthlyCents}`);
  // The usage cycle has to start on the day of the bill, although it was already looked at on the
  // day of the order.
  expect(cycleStart()).toBe(ledgerOf(call(), call().account).bills[0]!.day);
});

// toEqual compares the order of the alerts too, so the gateway must come before the bill. Once it
// is set up and 31 days have passed, both must be gone.
it("a gateway that has come is told first of all, and a first bill until there is one", () => {
  const { call, pass } = ordered(MAPLE_ROW);
  const told = () => alertsOf(call()).map(({ title }) => title);
  pass(3);
  expect(told()).toEqual(["Your gateway has arrived", "Your first bill is on its way"]);
  setUpGateway(call());
  pass(31);
  expect(told()).toEqual([]);
});

// No setup is run here: passing the three days of delivery has to be enough to make the account
// active.
it("Velora works on the day of its delivery, without bills of the past", () => {
  const { pass, shown } = ordered(CEDAR_HOLLOW, [internetItem(internetPlans.velora)]);
  pass(3);
  expect(shown()).toBe("active, Velora, 5 devices");
});

// The extender is counted apart from the devices, which stay at five. It must show up in the home
// and yet not in the delivery, as that describes what comes by mail.
it("what a technician brings is never on its way by mail, and nobody has to set it up", () => {
  const extender = internetExtraItem(internetExtras.extender);
  const { call, order, pass, shown } = ordered(ORCHARD_CLOSE, [...fiber, extender]);
  expect(orderStatus(call(), order).title).toBe("Installation booked");
  pass(3);
  expect(orderStatus(call(), order).title).toBe("Internet installed");
  expect(canBeSetUp(call(), call().account)).toBe(false);
  expect(shown()).toBe("active, Fiber 500, 5 devices");
  expect(homesOf(call())[0]!.extenders).toHaveLength(1);
  expect(deliveryOf(call(), call().account).hasExtender).toBe(false);
});

it("the technician's visit can be moved, and service and order follow", () => {
  const { call, order, pass, shown } = ordered(ORCHARD_CLOSE);
  const { ban } = call().account;
  expect(appointmentOf(call(), ban)).toMatchObject({ kind: "install", day: dayOf(call(), 3) });
  // Needs a free slot five days from now; without one, find gives undefined and the booking fails.
  bookVisit(call(), ban, freeSlotsOf(call()).find(({ day }) => day === dayOf(call(), 5))!);
  // The day of the first appointment. Had the order or the account kept the old date, one of them
  // would be done by now.
  pass(3);
  expect([orderStatus(call(), order).title, call().account.status]).toEqual([
    "Installation booked",
    "awaitsInstallation",
  ]);
  // Six days in all, one more than the new appointment needs.
  pass(3);
  expect(orderStatus(call(), order).title).toBe("Internet installed");
  expect(shown()).toBe("active, Fiber 500, 5 devices");
});

it("a home whose installation was canceled waits, and has nothing to set up", () => {
  const { call, order, pass, shown } = ordered(ORCHARD_CLOSE);
  // Called without a new slot, which the test expects to leave the order canceled. Nine days later
  // nothing may have completed by itself.
  moveInstallation(call(), call().account.ban);
  pass(9);
  expect(orderStatus(call(), order).title).toBe("Installation canceled");
  const [letter] = inboxOf(call());
  // The \s also matches a non-breaking space between month and day.
  expect(wordsOf(call(), letter!).body).toMatch(/arrives on \w+\s\d+\.$/);
  expect(canBeSetUp(call(), call().account)).toBe(false);
  expect(shown()).toBe("awaitsInstallation, Fiber 500, 0 devices");
});

// Each row is an address with the title that the shop must show for it. The rows cover a
// customer's own homes, a cell without room and a home that can still switch.
it.each([
  {
    where: "a home that has Velora",
    street: "310 Mesa Drive",
    zip: "74105",
    offered: "You have Velora there",
  },
  {
    where: "another home of the same customer",
    street: "312 Mesa Drive",
    zip: "74105",
    offered: "You have Velora there",
  },
  { where: "a full cell", street: "26 Willow Bend", zip: "78676", offered: "We're not at this address yet" },
  { where: "a home with DSL", street: "17 Old Mill Road", zip: "78676", offered: "Velora is available" },
])("the shop and Velora's own pages agree on $where", ({ street, zip, offered }) => {
  const known = addressAt({ addressLine1: street, zip })!;
  const call = { ...own(worldOf(browserOf(undefined), "wes")), language: "en", site: "" } as unknown as Call;
  const { title } = internetOffer(call, known.coverage, known.glid);
  // Velora's own pages may sell it just where the title says that it is available: false for the
  // first three rows, true for the last.
  expect([title, isVeloraSold(call, known)]).toEqual([offered, offered === "Velora is available"]);
});

// Case, a shortened "Ave", its period and spaces around the text must make no difference.
it.each(["907 larkspur ave", "907 Larkspur Ave.", " 907 larkspur avenue "])(
  "finds an address as it is typed: %s",
  (typed) => {
    const [found, ...others] = addressesLike(typed);
    expect(others).toEqual([]);
    expect(found).toMatchObject({ addressLine1: "907 Larkspur Avenue" });
    // toBe asks for the same object, so both ways of searching have to end at one record.
    expect(addressAt({ addressLine1: typed, zip: "78704" })).toBe(found);
  },
);

// Follows one address from ordered to installed, where the offer gives way to two different
// messages. An address without an order of hers gets its id and no message.
it("a home has fiber once, and another plan shows wherever the plan stands", () => {
  const { call, pass, shown } = ordered(ORCHARD_CLOSE);
  const offered = () => offerAt({ ...call(), query: { glid: ORCHARD_CLOSE } }).instead?.title;
  expect(offered()).toBe("Your fiber is on its way there");
  expect(offerAt({ ...call(), query: { glid: MAPLE_ROW } })).toEqual({ addressId: MAPLE_ROW });
  pass(3);
  expect(offered()).toBe("You have our fiber there");
  // The change is made through the web form's service, and shown() reads the plan from the home,
  // so both must use the same state.
  changeService(call(), { what: "internetPlan", id: call().account.ban, planId: "fiber-300" });
  expect(shown()).toBe("active, Fiber 300, 5 devices");
});
