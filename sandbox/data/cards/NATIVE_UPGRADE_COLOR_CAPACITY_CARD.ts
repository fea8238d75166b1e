import type { Card } from "../../frame/pages";
import { colorCapacityData } from "../device-page/cards";

const card: Card = (call) => ({ data: colorCapacityData(call) });

export default card;
