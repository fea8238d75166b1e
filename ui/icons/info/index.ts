export {
  circlednumberoneDefault,
  circlednumberthreeDefault,
  circlednumbertwoDefault,
  infoNoFillXml,
  wosInfoIconXml,
} from "./documents";
export {
  CircledNumberOne,
  circleInfoIcon,
  darkRoundInfoIcon,
  InfoFillIconSvg,
  InfoNoFillIconSvg,
  infoIconRound,
  lightRoundInfoIcon,
  roundInfoBlueIcon,
} from "./icons";
