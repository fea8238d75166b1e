/**
 * Lets the Android app use unencrypted HTTP through a network security configuration. One step
 * points the manifest's application element at an XML resource, the other writes that resource
 * into the folder of each build variant, so that each is built with its own rule. Both must keep
 * to the name network_security.
 */
const { mkdirSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { withAndroidManifest, withDangerousMod } = require("expo/config-plugins");

const ANYWHERE = '<base-config cleartextTrafficPermitted="true" />';

/** Plain HTTP to the home gateway alone (`settings.gatewayLanAddress`); in development also to bundler and sandbox. */
const PLAIN_HTTP = {
  main: '<domain-config cleartextTrafficPermitted="true"><domain includeSubdomains="false">192.168.1.1</domain></domain-config>',
  debug: ANYWHERE,
  debugOptimized: ANYWHERE,
};

exports.withGatewayHttp = (config) => {
  const named = withAndroidManifest(config, (mod) => {
    mod.modResults.manifest.application[0].$["android:networkSecurityConfig"] = "@xml/network_security";
    return mod;
  });
  const writeRules = (mod) => {
    for (const [variant, rule] of Object.entries(PLAIN_HTTP)) {
      const folder = join(mod.modRequest.platformProjectRoot, "app/src", variant, "res/xml");
      // A variant's resource folder may not exist yet; `recursive` makes its parents too and
      // accepts one already there.
      mkdirSync(folder, { recursive: true });
      writeFileSync(
        join(folder, "network_security.xml"),
        `<network-security-config>${rule}</network-security-config>\n`,
      );
    }
    return mod;
  };
  return withDangerousMod(named, ["android", writeRules]);
};
