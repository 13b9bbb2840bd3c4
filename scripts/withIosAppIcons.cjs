// Puts the icons that users can choose into the generated iOS project. The library's own plugin
// would also give Android icons, which can't be chosen there.
const IOS = 'expo-alternate-app-icons/plugin/build/ios';
const { withAlternateAppIconsGenerator } = require(`${IOS}/withAlternateAppIconsGenerator`);
const { withXcodeProjectUpdate } = require(`${IOS}/withXcodeProjectUpdate`);

module.exports = (config, icons) =>
  withXcodeProjectUpdate(
    withAlternateAppIconsGenerator(config, icons),
    icons.map(({ name }) => name),
  );
