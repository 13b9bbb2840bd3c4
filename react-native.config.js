// Only builds with the developer menu carry the component catalogue, whose controls need the slider.
const isForDevelopers = process.env.EXPO_PUBLIC_DEVELOPER_MENU === 'true';

module.exports = {
  dependencies: isForDevelopers
    ? {}
    : { '@react-native-community/slider': { platforms: { android: null, ios: null } } },
};
