export interface Line {
  ctn: string;
  name: string;
  device: string;
  isPrimary?: boolean;
}

export interface Account {
  ban: string;
  type: "wireless" | "broadband" | "business" | "prepaid";
  status: "active" | "suspended" | "pastDue" | "new";
  isPrimary?: boolean;
  lines: Line[];
}

export interface Customer {
  userId: string;
  accessId: string;
  firstName: string;
  ctn: string;
  userType: string;
  /** One sentence for the list that `npm start` prints. */
  about: string;
  accounts: Account[];
  /** Asked for after the password. */
  passcode?: string;
}

/** The password of every demo customer; a setting, because a sandbox may be shown to others. */
export const customerPassword = () => process.env.SANDBOX_PASSWORD ?? "quarvel";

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
        type: "wireless",
        status: "active",
        isPrimary: true,
        lines: [
          { ctn: "5550100142", name: "Jane", device: "Lumo 12", isPrimary: true },
          { ctn: "5550100143", name: "Theo", device: "Lumo 10" },
          { ctn: "5550100144", name: "Tablet", device: "Slate 8" },
        ],
      },
      { ban: "318820417", type: "broadband", status: "active", lines: [] },
    ],
  },
  {
    userId: "ravi",
    accessId: "ravi.access",
    firstName: "Ravi",
    ctn: "",
    userType: "consumer",
    about: "home internet only",
    accounts: [{ ban: "318845902", type: "broadband", status: "active", isPrimary: true, lines: [] }],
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
