// Puts the icons that users can choose into the generated iOS project. The library's own plugin
// would also give Android icons, which can't be chosen there.
const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const IOS = 'expo-alternate-app-icons/plugin/build/ios';
const { withAlternateAppIconsGenerator } = require(`${IOS}/withAlternateAppIconsGenerator`);
const { withXcodeProjectUpdate } = require(`${IOS}/withXcodeProjectUpdate`);

/** The library gives each icon an alpha channel, which the App Store refuses; ours have none. */
const withOpaqueIcons = (config, icons) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const { platformProjectRoot, projectName, projectRoot } = project.modRequest;
      const images = join(platformProjectRoot, projectName, 'Images.xcassets');
      for (const { name, ios } of icons) {
        const file = ios.split('/').at(-1);
        copyFileSync(join(projectRoot, ios), join(images, `${name}.appiconset`, file));
      }
      return project;
    },
  ]);

module.exports = (config, icons) =>
  withXcodeProjectUpdate(
    withAlternateAppIconsGenerator(withOpaqueIcons(config, icons), icons),
    icons.map(({ name }) => name),
  );
