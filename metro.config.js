const { execSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const edition = process.env.EDITION || 'orvane';

/** Also builds from Android Studio or Xcode say of which commit they are. */
function findCommit() {
  try {
    const options = { cwd: __dirname, stdio: ['ignore', 'pipe', 'ignore'] };
    return execSync('git rev-parse --short HEAD', options).toString().trim();
  } catch {
    return '';
  }
}
process.env.EXPO_PUBLIC_COMMIT_HASH ||= findCommit();
// The key itself goes only into Android's project.
process.env.EXPO_PUBLIC_ANDROID_MAPS = String(Boolean(process.env.GOOGLE_MAPS_ANDROID_KEY));

const sendsSourceMaps = process.env.SENTRY_ORG && process.env.SENTRY_PROJECT;
const config = sendsSourceMaps
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

/** Bundles by themselves, as `npm run build` makes them, belong to no native project. */
const isForProject = !process.argv.includes('export');

/** A generated project has its edition's name, links and icons: another one's bundle is refused. */
function checkProject(platform) {
  const note = path.join(__dirname, platform, '.edition');
  if (!isForProject || !fs.existsSync(note)) return;
  const expected = fs.readFileSync(note, 'utf8');
  if (expected === edition) return;
  throw new Error(
    `The ${platform} project was made for the edition "${expected}", this bundle is of "${edition}". Set EDITION=${expected}, or make the project anew.`,
  );
}

// The build bundles one edition's file and no other.
const editionFile = path.join(__dirname, `app/config/editions/${edition}.ts`);
// Editions of one name share their pictures; what a brand lacks looks the same in all of them.
const brand = getConfig(__dirname).exp.name.toLowerCase();
const ownPicture = ({ originModulePath }, name) => {
  const own = name.replace(/(\/assets\/(images|animations)\/)([^/]+\/)?/, `$1${brand}/`);
  return fs.existsSync(path.resolve(path.dirname(originModulePath), own)) ? own : name;
};
const hasDeveloperMenu = process.env.EXPO_PUBLIC_DEVELOPER_MENU === 'true';
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '#edition') {
    checkProject(platform);
    return { type: 'sourceFile', filePath: editionFile };
  }
  // Only builds for developers carry the component catalogue with all its stories.
  if (name === '#/catalogue/ComponentCatalogueRoot' && !context.dev && !hasDeveloperMenu) {
    return { type: 'empty' };
  }
  const isPicture = /\/assets\/(images|animations)\//.test(name);
  return context.resolveRequest(context, isPicture ? ownPicture(context, name) : name, platform);
};

module.exports = config;
