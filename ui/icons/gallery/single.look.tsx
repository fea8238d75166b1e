/*
 * A page that shows icons exported one by one, grouped into titled sections. The modules offer
 * them in different forms, and each form is drawn its own way: components go through drawAll or
 * JSX, functions that return an element are called, and SVG documents in string form go to
 * SvgText. The results end up in the records that Section lays out, where the key is the caption.
 */
import * as chevrons from "@quarvel/ui/icons/chevrons";
import * as info from "@quarvel/ui/icons/info";
import * as nav from "@quarvel/ui/icons/nav";
import * as outlineA from "@quarvel/ui/icons/outline-a";
import * as outlineB from "@quarvel/ui/icons/outline-b";
import { SvgText } from "@quarvel/ui/icons/picture";
import * as status from "@quarvel/ui/icons/status";
import * as tabs from "@quarvel/ui/icons/tabs";
import { useColors } from "@quarvel/ui/theme";
import { useSharedValue } from "react-native-reanimated";
import { drawAll, Section } from "./Gallery";

/**
 * Takes out the one export that is not to be drawn; the underscore marks it as deliberately
 * unused.
 */
const { getSvgIcon: _getSvgIcon, ...allTabs } = tabs;
/**
 * The ending of the name decides how a tab export is drawn: those in Svg get a fill, those in Icon
 * a fillProgress. A name such as HomeIconSvg would count as a drawing only, and an export with
 * neither ending would not appear on the page at all, without any error.
 */
const tabDrawings = Object.entries(allTabs).filter(([name]) => name.endsWith("Svg"));
const tabIcons = Object.entries(allTabs).filter(([name]) => name.endsWith("Icon"));

/** The icons that no registry holds. */
export default function SingleIcons() {
  // Both colours are needed as plain strings, because the functions that build SVG documents write
  // the colour into the text and cannot look up a palette key later.
  const [color, blue] = useColors("HIGH_EMPHASIS", "BLUE");
  // The tab icons expect a shared value, not a number. These two stay at 0 and 1, the two ends of
  // the progress, so each icon is shown at rest in both states. The words idle and focused in the
  // captions also keep the two records from overwriting each other when they are spread together.
  const idle = useSharedValue(0);
  const focused = useSharedValue(1);
  // Unpacked by name so that the shorthand records below yield the captions. A lower-case name
  // such as personIcon can be drawn as well, since drawAll puts each value into a capitalised
  // variable first.
  const { CarIcon, CheckShieldSvg, CompassCircle, CustomPinpoint, TargetButton, AppreciationIcon } = outlineA;
  const {
    ChatWithUs,
    EmptyHeart,
    FilledHeart,
    HighMeterIcon,
    KindrelIcon,
    LocationPinPointIcon,
    Message2Icon,
    MessageIcon,
    PersonalDeliveryIcon,
    PiggyBankAccountIcon,
    personIcon,
    RetailStoreIcon,
    ShoppingBagIcon,
  } = outlineB;
  // Everything left after these two is rendered as a component with a colour, so a new export of
  // the navigation module that is not a component has to be taken out here too.
  const { iconData: _iconData, svgTestIds: _svgTestIds, ...navIcons } = nav;

  // Functions such as AutoPay2Icon() are called directly, not mounted as components: a hook inside
  // one would count as a hook of this page, so the calls must stay unconditional and in the same
  // order. Within a record a later key replaces an equal earlier one. That is why the numeral of
  // size 38 has the size in its caption, while CloseIcon and closeIcon can stand together, as keys
  // are case-sensitive.
  return (
    <>
      <Section
        title="Tabs"
        pictures={{
          ...Object.fromEntries(
            tabIcons.map(([name, Icon]) => [`${name} idle`, <Icon key={name} fillProgress={idle} />]),
          ),
          ...Object.fromEntries(
            tabIcons.map(([name, Icon]) => [`${name} focused`, <Icon key={name} fillProgress={focused} />]),
          ),
          ...drawAll(Object.fromEntries(tabDrawings), { fill: color }),
        }}
        width={74}
      />
      <Section title="Navigation" pictures={drawAll(navIcons, { color })} />
      <Section
        title="Services and places"
        pictures={{
          ...drawAll({ CarIcon, CheckShieldSvg, CompassCircle, CustomPinpoint, TargetButton }),
          ...drawAll({ AppreciationIcon, KindrelIcon, personIcon }, { color }),
          ...drawAll({
            ChatWithUs,
            EmptyHeart,
            FilledHeart,
            HighMeterIcon,
            LocationPinPointIcon,
            Message2Icon,
          }),
          ...drawAll({
            MessageIcon,
            PersonalDeliveryIcon,
            PiggyBankAccountIcon,
            RetailStoreIcon,
            ShoppingBagIcon,
          }),
          AutoPay2Icon: outlineA.AutoPay2Icon(),
          ShoppingCartIcon: outlineB.ShoppingCartIcon(),
        }}
      />
      <Section
        title="Information"
        pictures={{
          ...drawAll({ InfoFillIconSvg: info.InfoFillIconSvg, InfoNoFillIconSvg: info.InfoNoFillIconSvg }),
          infoIconRound: info.infoIconRound(),
          lightRoundInfoIcon: info.lightRoundInfoIcon(16, 16),
          infoNoFillXml: <SvgText xml={info.infoNoFillXml(color)} />,
          "CircledNumberOne 38": <info.CircledNumberOne size={38} />,
          CircledNumberOne: <info.CircledNumberOne />,
          circlednumbertwoDefault: (
            <SvgText xml={info.circlednumbertwoDefault(color)} width={64} height={64} />
          ),
          circlednumberthreeDefault: (
            <SvgText xml={info.circlednumberthreeDefault(color)} width={64} height={64} />
          ),
        }}
        width={74}
      />
      <Section
        title="Chevrons and crosses"
        pictures={{
          ...drawAll({ ChevronActionButton: chevrons.ChevronActionButton, CloseIcon: chevrons.CloseIcon }),
          ChevronRightCircle: <chevrons.ChevronRightCircle />,
          chevronLeftIcon: chevrons.chevronLeftIcon(),
          chevronRightIcon: chevrons.chevronRightIcon(blue, { width: 20, height: 20 }),
          customChevronLeftIcon: chevrons.customChevronLeftIcon(),
          closeIcon: chevrons.closeIcon("7", "7"),
          ChevronLeft: <SvgText xml={chevrons.ChevronLeft(color)} />,
          customChevronRight: <SvgText xml={chevrons.customChevronRight(color)} />,
          settingsRefreshIconPath: (
            <SvgText xml={chevrons.settingsRefreshIconPath} width={15} height={15} fill={blue} />
          ),
        }}
      />
      <Section
        title="Security and status"
        pictures={{
          ...drawAll({
            AllProtectedShieldIcon: status.AllProtectedShieldIcon,
            LockerIcon: status.LockerIcon,
            Warning16Icon: status.Warning16Icon,
            exclamationTriangleFilled: status.exclamationTriangleFilled,
            FilledCheckCircle: status.FilledCheckCircle,
            SmbIcon: status.SmbIcon,
          }),
          WrenchLargeIcon: status.WrenchLargeIcon(),
          PrepaidIcon: status.PrepaidIcon(),
          exclamationFillIconCustomColor: status.exclamationFillIconCustomColor(),
          mobileSecurityIconLight: status.mobileSecurityIconLight(),
          mobileSecurityIconDark: status.mobileSecurityIconDark(),
          ringmoatIconLight: status.ringmoatIconLight(),
          ringmoatIconDark: status.ringmoatIconDark(),
          MsdbCardIcon: status.MsdbCardIcon(),
        }}
        width={92}
      />
    </>
  );
}
