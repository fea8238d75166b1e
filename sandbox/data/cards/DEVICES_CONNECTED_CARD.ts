import type { Card } from "../../frame/pages";
import { speaking } from "../overview/wording";

const card: Card = (call) => ({ heading: speaking(call)("Connected devices", "Dispositivos conectados") });

export default card;
