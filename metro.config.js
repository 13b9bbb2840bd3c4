const fs = require('node:fs');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const edition = process.env.EDITION || 'orvane';
const config = getDefaultConfig(__dirname);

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
  if (name === '#edition') return { type: 'sourceFile', filePath: editionFile };
  // Only builds for developers carry the component catalogue with all its stories.
  if (name === '#/catalogue/ComponentCatalogueRoot' && !context.dev && !hasDeveloperMenu) {
    return { type: 'empty' };
  }
  const isPicture = /\/assets\/(images|animations)\//.test(name);
  return context.resolveRequest(context, isPicture ? ownPicture(context, name) : name, platform);
};

module.exports = config;
