export { NotWritten } from "./NotWritten";
export { deleteChosenFiles, deleteOwnFiles, downloadOwnFile, OWN_FOLDER, writeOwnFile } from "./ownFiles";
