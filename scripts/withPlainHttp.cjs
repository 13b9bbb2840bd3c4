// Lets phones talk to one address without encryption. Android's development builds may talk to any:
// their bundler and the local backend have no certificates.
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withInfoPlist,
} = require('expo/config-plugins');

const FILE = 'network_security_config';

const allow = (rule) => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  ${rule}
</network-security-config>
`;

const ANY = '<base-config cleartextTrafficPermitted="true" />';
const rulesFor = (address) => ({
  main: `<domain-config cleartextTrafficPermitted="true"><domain>${address}</domain></domain-config>`,
  debug: ANY,
  debugOptimized: ANY,
});

const withAndroidRules = (config, address) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      for (const [variant, rule] of Object.entries(rulesFor(address))) {
        const root = project.modRequest.platformProjectRoot;
        const folder = join(root, 'app/src', variant, 'res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(join(folder, `${FILE}.xml`), allow(rule));
      }
      return project;
    },
  ]);

const withAndroidReference = (config) =>
  withAndroidManifest(config, (project) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.$['android:networkSecurityConfig'] = `@xml/${FILE}`;
    return project;
  });

const withIosException = (config, address) =>
  withInfoPlist(config, (project) => {
    const transport = project.modResults.NSAppTransportSecurity;
    project.modResults.NSAppTransportSecurity = {
      ...transport,
      NSAllowsArbitraryLoads: false,
      NSExceptionDomains: {
        ...transport?.NSExceptionDomains,
        [address]: { NSExceptionAllowsInsecureHTTPLoads: true },
      },
    };
    return project;
  });

module.exports = (config, address) =>
  withIosException(withAndroidReference(withAndroidRules(config, address)), address);
