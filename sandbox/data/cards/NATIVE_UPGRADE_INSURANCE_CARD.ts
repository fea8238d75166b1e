import type { Card } from "../../frame/pages";
import { protectionData } from "../shop/addOnsPage";

const card: Card = (call) => ({ data: protectionData(call) });

export default card;
