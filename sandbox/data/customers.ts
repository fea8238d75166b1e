/*
 * Holds the demo customers of the sandbox, the shapes of their data and the password they share. A
 * customer owns accounts, and an account carries either phone lines or the internet service of one
 * home. The list is built once, when the module loads, and lives in memory: every importer gets
 * the same objects, so a change made through one import is seen by the others and is gone after a
 * restart. The password, in contrast, is read from the environment at each call.
 */
import { DAY_MS } from "../frame/clock";

/**
 * One device on an account. In the list below, each account that has lines marks exactly one as
 * primary and puts it first; the compiler does not check this, so keep it when adding lines.
 */
export interface Line {
  /**
   * Digits without separators, and no number occurs on two lines of the list below.
   */
  ctn: string;
  name: string;
  device: string;
  isPrimary?: boolean;
}

/**
 * Where a home stands. The homes below give only their street themselves; city, state and zip come
 * together from the table of places, so they cannot disagree.
 */
export interface Address {
  street: string;
  city: string;
  state: string;
  zip: string;
}

/**
 * The state that an account is given in the list. Each of these values is used by at least one
 * account below, so removing a demo account can take away the only example of a state: "new", for
 * instance, occurs only with Nell.
 */
export type AccountStatus =
  | "active"
  | "new"
  | "pastDue"
  /** Active, with a hold ahead. */
  | "suspending"
  /** By the customer's choice while there is a hold, else for an unpaid bill. */
  | "suspended"
  | "cancelled"
  | "awaitsInstallation";

/**
 * One contract with its own number and status. The optional fields mean something by their
 * absence: no hold is no suspension asked for. The type and the internet part are not tied
 * together by the compiler, so a broadband account written out by hand could lack its address; the
 * helper below fills in both.
 */
export interface Account {
  /**
   * Kept as text because many begin with zeros: as a number, "004417285" would become 4417285. It
   * is unique across all customers in the list.
   */
  ban: string;
  type: "wireless" | "bapwireless" | "broadband" | "business" | "prepaid";
  status: AccountStatus;
  /**
   * Set on exactly one account of each customer below, the first one. It is separate from the flag
   * of the same name on a line, which marks the main line within one account.
   */
  isPrimary?: boolean;
  /**
   * Empty for a home rather than absent, so code can loop over the lines of any account without a
   * check.
   */
  lines: Line[];
  /** Every broadband account has it. */
  internet?: {
    /**
     * The helper below takes its parameter's type from here, so a kind added to this union is
     * accepted there at once.
     */
    kind: "fiber" | "fixedWireless" | "dsl";
    address: Address;
    /** By its catalogue's id; without it the usual one of its kind. */
    plan?: string;
    /** What is paid beside the plan, by catalogue's id. */
    extras?: string[];
  };
  /** An ordered account comes to life, or its gateway arrives, at this moment. */
  startsAt?: number;
  /** Its gateway is not sent: a technician sets it up at that moment. */
  awaitsTechnician?: boolean;
  /** Another service at the same address takes its place at this moment. */
  endsAt?: number;
  /** A suspension that the customer asked for. The status follows it by the clock. */
  hold?: { startsAt: number; endsAt: number };
  /** The last one that is over. Bills of that time may still have to be written. */
  pastHold?: Account["hold"];
  /** Why the customer cannot ask for a hold in the app, besides an unpaid bill. */
  holdRefusal?: "notSelfService" | "refused";
  /** Its bill also carries other services; an unlinked one is not yet tied to this user ID. */
  combinedBill?: "linked" | "unlinked";
  membership?: "kindrel" | "appreciation";
}

/**
 * Someone who can sign in, with everything they own. The optional fields at the end switch on
 * special behaviour for a single customer; leaving them out gives the ordinary one.
 */
export interface Customer {
  userId: string;
  /**
   * In the list below this is the user ID followed by ".access", and both are unique, so a new
   * customer needs a fresh pair.
   */
  accessId: string;
  firstName: string;
  /**
   * For customers with phone lines this repeats the number of the primary line on the primary
   * account. The two are written separately, so change them together.
   */
  ctn: string;
  /**
   * A plain string, so the compiler does not catch a misspelt value; compare with the values used
   * in the list before adding one.
   */
  userType: string;
  /** One sentence for the lists of `npm start` and the sign-in page. */
  about: string;
  /**
   * The primary account comes first in each list below.
   */
  accounts: Account[];
  /** Asked for after the password. */
  passcode?: string;
  /** An authorized user: payments and changes are for the account's owner. */
  mayOnlyLook?: boolean;
}

/** Stands in the README, so it is no secret. */
export const PUBLISHED_PASSWORD = "quarvel";

/** The password of every demo customer; a setting, because a sandbox may be shown to others. */
export const customerPassword = () => process.env.SANDBOX_PASSWORD ?? PUBLISHED_PASSWORD;

/**
 * Left without a wider type because the helper below takes the allowed place names from these
 * keys: with a record over plain strings, a misspelt place would compile and leave the address
 * without a city.
 */
const PLACES = {
  austin: { city: "Austin", state: "TX", zip: "78704" },
  wimberley: { city: "Wimberley", state: "TX", zip: "78676" },
  tulsa: { city: "Tulsa", state: "OK", zip: "74105" },
  raleigh: { city: "Raleigh", state: "NC", zip: "27608" },
};

/**
 * Builds a broadband account with the usual values, then lays the extra ones over them. The order
 * matters: for the home in Quarry Street the given status "awaitsInstallation" replaces "active",
 * while the lines stay empty and the address becomes Tulsa, OK, 74105. The overlay is shallow, so
 * passing an internet part, to name a plan for example, replaces the whole part and must repeat
 * the kind and the address.
 */
const home = (
  ban: string,
  kind: NonNullable<Account["internet"]>["kind"],
  street: string,
  place: keyof typeof PLACES,
  more?: Partial<Account>,
): Account => ({
  ban,
  type: "broadband",
  status: "active",
  lines: [],
  internet: { kind, address: { street, ...PLACES[place] } },
  ...more,
});

/**
 * Each customer stands for a situation that the sandbox can show, summed up in the sentence about
 * them; keep that sentence in step with the accounts. Most values are fixed, but the one hold is
 * counted from the moment the module loads: it starts 10 days later and ends after 70, so it lasts
 * 60 days. It does not move along while the process runs, so the start comes nearer and a restart
 * sets it 10 days ahead again.
 */
export const customers: Customer[] = [
  {
    userId: "jane",
    accessId: "jane.access",
    firstName: "Jane",
    ctn: "5550100142",
    userType: "consumer",
    about: "two phones, a tablet and fiber at home",
    accounts: [
      {
        ban: "004417285",
        membership: "kindrel",
        type: "wireless",
        status: "active",
        isPrimary: true,
        lines: [
          { ctn: "5550100142", name: "Jane", device: "Lumo 12", isPrimary: true },
          { ctn: "5550100143", name: "Theo", device: "Lumo 10" },
          { ctn: "5550100144", name: "Tablet", device: "Slate 8" },
        ],
      },
      home("318820417", "fiber", "1418 Alder Lane", "austin"),
    ],
  },
  {
    userId: "kim",
    accessId: "kim.access",
    firstName: "Kim",
    ctn: "5550100146",
    userType: "consumer",
    about: "an authorized user, who may look but not pay or change anything",
    mayOnlyLook: true,
    accounts: [
      {
        ban: "004417302",
        type: "wireless",
        status: "active",
        isPrimary: true,
        lines: [
          { ctn: "5550100146", name: "Kim", device: "Lumo 11", isPrimary: true },
          { ctn: "5550100148", name: "Alma", device: "Lumo 10" },
        ],
      },
      home("318820433", "fiber", "1421 Alder Lane", "austin"),
    ],
  },
  {
    userId: "ravi",
    accessId: "ravi.access",
    firstName: "Ravi",
    ctn: "",
    userType: "consumer",
    about: "home internet only",
    accounts: [home("318845902", "fiber", "52 Juniper Court", "raleigh", { isPrimary: true })],
  },
  {
    userId: "studio",
    accessId: "studio.access",
    firstName: "Mara",
    ctn: "5550100181",
    userType: "smallBusiness",
    about: "a small business with four lines",
    accounts: [
      {
        ban: "771204418",
        type: "business",
        status: "active",
        isPrimary: true,
        lines: [
          { ctn: "5550100181", name: "Mara", device: "Lumo 12", isPrimary: true },
          { ctn: "5550100182", name: "Front desk", device: "Lumo 9" },
          { ctn: "5550100183", name: "Van 1", device: "Trail 4" },
          { ctn: "5550100184", name: "Van 2", device: "Trail 4" },
        ],
      },
    ],
  },
  {
    userId: "luis",
    accessId: "luis.access",
    firstName: "Luis",
    ctn: "5550100119",
    userType: "consumer",
    about: "prepaid",
    accounts: [
      {
        ban: "902114377",
        type: "prepaid",
        status: "active",
        isPrimary: true,
        lines: [{ ctn: "5550100119", name: "Luis", device: "Lumo 8", isPrimary: true }],
      },
    ],
  },
  {
    userId: "dana",
    accessId: "dana.access",
    firstName: "Dana",
    ctn: "5550100127",
    userType: "consumer",
    about: "a bill that is past due",
    accounts: [
      {
        ban: "004419930",
        membership: "appreciation",
        type: "wireless",
        status: "pastDue",
        isPrimary: true,
        lines: [{ ctn: "5550100127", name: "Dana", device: "Lumo 11", isPrimary: true }],
      },
    ],
  },
  {
    userId: "omar",
    accessId: "omar.access",
    firstName: "Omar",
    ctn: "5550100155",
    userType: "consumer",
    about: "a suspended line",
    accounts: [
      {
        ban: "004420076",
        type: "wireless",
        status: "suspended",
        isPrimary: true,
        lines: [{ ctn: "5550100155", name: "Omar", device: "Lumo 10", isPrimary: true }],
      },
    ],
  },
  {
    userId: "nell",
    accessId: "nell.access",
    firstName: "Nell",
    ctn: "5550100166",
    userType: "consumer",
    about: "signed up today, no bill yet",
    accounts: [
      {
        ban: "004431001",
        type: "wireless",
        status: "new",
        isPrimary: true,
        lines: [{ ctn: "5550100166", name: "Nell", device: "Lumo 12", isPrimary: true }],
      },
    ],
  },
  {
    userId: "pia",
    accessId: "pia.access",
    firstName: "Pia",
    ctn: "5550100173",
    userType: "consumer",
    about: "an account that asks for a passcode, 4321",
    passcode: "4321",
    accounts: [
      {
        ban: "004431117",
        type: "wireless",
        status: "active",
        isPrimary: true,
        lines: [{ ctn: "5550100173", name: "Pia", device: "Lumo 9", isPrimary: true }],
      },
    ],
  },
  {
    userId: "noor",
    accessId: "noor.access",
    firstName: "Noor",
    ctn: "5550100131",
    userType: "consumer",
    about: "a line, two homes and a third that awaits installation",
    accounts: [
      {
        ban: "004433208",
        type: "wireless",
        status: "active",
        isPrimary: true,
        lines: [{ ctn: "5550100131", name: "Noor", device: "Lumo 11", isPrimary: true }],
      },
      home("318851140", "fiber", "907 Larkspur Avenue", "austin"),
      home("318851157", "fiber", "23 Heron Point Road", "wimberley"),
      home("318851163", "fiber", "4410 Quarry Street", "tulsa", { status: "awaitsInstallation" }),
    ],
  },
  {
    userId: "ines",
    accessId: "ines.access",
    firstName: "Inés",
    ctn: "",
    userType: "consumer",
    about: "a fiber home with 250 devices and every limit reached, and a small fixed-wireless one",
    accounts: [
      home("318860275", "fiber", "6 Observatory Hill", "raleigh", { isPrimary: true }),
      home("541207719", "fixedWireless", "118 Cedar Hollow", "wimberley"),
    ],
  },
  {
    userId: "wes",
    accessId: "wes.access",
    firstName: "Wes",
    ctn: "",
    userType: "consumer",
    about: "fixed wireless in every state, and DSL",
    accounts: [
      home("541210031", "fixedWireless", "310 Mesa Drive", "tulsa", { isPrimary: true }),
      home("541210048", "fixedWireless", "312 Mesa Drive", "tulsa", { status: "pastDue" }),
      home("541210055", "fixedWireless", "75 Foundry Row", "tulsa", { holdRefusal: "notSelfService" }),
      home("541210062", "fixedWireless", "1902 Prairie Way", "tulsa", { holdRefusal: "refused" }),
      home("541210079", "fixedWireless", "44 Orchard Bend", "wimberley", { status: "suspended" }),
      home("541210086", "fixedWireless", "8 Lakeshore Trail", "wimberley", {
        status: "suspending",
        hold: { startsAt: Date.now() + 10 * DAY_MS, endsAt: Date.now() + 70 * DAY_MS },
      }),
      home("541210093", "fixedWireless", "561 Depot Street", "austin", { status: "cancelled" }),
      home("207730914", "dsl", "17 Old Mill Road", "wimberley"),
    ],
  },
  {
    userId: "cole",
    accessId: "cole.access",
    firstName: "Cole",
    ctn: "5550100191",
    userType: "consumer",
    about: "three wireless accounts, with a combined bill and an unlinked one",
    accounts: [
      {
        ban: "004436712",
        type: "wireless",
        status: "active",
        isPrimary: true,
        combinedBill: "linked",
        lines: [
          { ctn: "5550100191", name: "Cole", device: "Lumo 12", isPrimary: true },
          { ctn: "5550100192", name: "Robin", device: "Lumo 11" },
        ],
      },
      {
        ban: "004436729",
        type: "wireless",
        status: "active",
        combinedBill: "unlinked",
        lines: [{ ctn: "5550100193", name: "Gran", device: "Lumo 9", isPrimary: true }],
      },
      {
        ban: "880152046",
        type: "bapwireless",
        status: "active",
        lines: [{ ctn: "5550100194", name: "Work", device: "Trail 4", isPrimary: true }],
      },
    ],
  },
  {
    userId: "otto",
    accessId: "otto.access",
    firstName: "Otto",
    ctn: "5550100137",
    userType: "consumer",
    about: "a line, and home internet in an outage",
    accounts: [
      {
        ban: "004438455",
        type: "wireless",
        status: "active",
        isPrimary: true,
        lines: [{ ctn: "5550100137", name: "Otto", device: "Lumo 10", isPrimary: true }],
      },
      home("318872609", "fiber", "2280 Sycamore Street", "austin"),
    ],
  },
  {
    userId: "rita",
    accessId: "rita.access",
    firstName: "Rita",
    ctn: "5550100176",
    userType: "Rivevur",
    about: "a partner's customer, whom the app sends there",
    accounts: [
      {
        ban: "660031170",
        type: "wireless",
        status: "active",
        isPrimary: true,
        lines: [{ ctn: "5550100176", name: "Rita", device: "Trail 4", isPrimary: true }],
      },
    ],
  },
  {
    userId: "vic",
    accessId: "vic.access",
    firstName: "Vic",
    ctn: "5550100179",
    userType: "Vigilon",
    about: "a first responder, served by another app",
    accounts: [
      {
        ban: "770045512",
        type: "wireless",
        status: "active",
        isPrimary: true,
        lines: [{ ctn: "5550100179", name: "Vic", device: "Trail 4", isPrimary: true }],
      },
    ],
  },
];
