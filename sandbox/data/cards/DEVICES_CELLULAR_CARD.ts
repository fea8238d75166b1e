import type { Card } from "../../frame/pages";
import { speaking } from "../overview/wording";

const card: Card = (call) => ({ heading: speaking(call)("Your lines", "Tus líneas") });

export default card;
