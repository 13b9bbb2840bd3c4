// Notes in a generated project which edition it was made for. The bundler compares it with its own,
// so that no app is built with another brand's bundle.
const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const note = (platform, edition) => [
  platform,
  (project) => {
    writeFileSync(join(project.modRequest.platformProjectRoot, '.edition'), edition);
    return project;
  },
];

module.exports = (config, edition) =>
  withDangerousMod(withDangerousMod(config, note('android', edition)), note('ios', edition));
