const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const edition = process.env.EDITION || 'orvane';
const config = getDefaultConfig(__dirname);

// The build bundles one edition's file and no other.
const editionFile = path.join(__dirname, `app/config/editions/${edition}.ts`);
const hasDeveloperMenu = process.env.EXPO_PUBLIC_DEVELOPER_MENU === 'true';
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '#edition') return { type: 'sourceFile', filePath: editionFile };
  // Only builds for developers carry the component catalogue with all its stories.
  if (name === '#/catalogue/ComponentCatalogueRoot' && !context.dev && !hasDeveloperMenu) {
    return { type: 'empty' };
  }
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
