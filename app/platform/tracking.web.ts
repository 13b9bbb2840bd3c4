export const canAskForTracking = async () => false;

export const askForTracking = async () => {};
