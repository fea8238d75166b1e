import "./urlParser";
