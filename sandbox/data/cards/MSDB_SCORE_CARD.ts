export { scoreDataOf as default } from "../protection/scoreData";
