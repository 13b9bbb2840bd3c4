/**
 * Holds the English wording for charger logs, firmware updates and the charger lock as one flat
 * map from dotted key to text. The `as const` keeps each key and text as a literal type, which
 * `Texts` in table.ts needs to give the exact wording by key; a key that also stands in another
 * merged file fails to compile there. Each event suffix under `logTitle` has a twin under
 * `logDescription`, so add or rename both together. Each `blockedModal` reason has a title,
 * description and fix, though two of the fixes sit further down, after the firmware snackbars.
 * Keep `%{version}`-style placeholder names unchanged when rewording, since values are matched by
 * name.
 */
export const chargerCare = {
  'chargerLogs.navTitle': 'Charger Logs',
  'chargerLogs.screenTitle': 'Charger Logs',
  'chargerLogs.emptyTitle': 'No logs found',
  'chargerLogs.emptyDescription':
    'Your charger may not support logs yet, or we have not received any so far.',
  'chargerLogs.error': "We couldn't get your security logs right now.",
  'chargerLogs.snackbars.tamperDetectionActivated':
    'Your charger tamper detection has been activated',
  'chargerLogs.modals.tamper.title': 'Tamper detection activated',
  'chargerLogs.modals.tamper.activatedWithTime':
    'Your charger tamper detection has been activated on %{date} at %{time}.',
  'chargerLogs.modals.tamper.activated': 'Your charger tamper detection has been activated.',
  'chargerLogs.modals.tamper.explainer':
    'This occurs when an attempt has been made to remove the cover of your charger.',
  'chargerLogs.modals.tamper.action':
    "If you haven't physically tampered with your charger, please check whether everything is ok.",
  'chargerLogs.modals.tamper.cta': 'View charger logs',
  'chargerLogs.logTitle.FirmwareUpdated': 'Firmware updated',
  'chargerLogs.logTitle.FailedToAuthenticateAtCentralSystem': 'Authentication failed',
  'chargerLogs.logTitle.CentralSystemFailedToAuthenticate': 'Authentication failed',
  'chargerLogs.logTitle.SettingSystemTime': 'System time changed',
  'chargerLogs.logTitle.StartupOfTheDevice': 'Booted',
  'chargerLogs.logTitle.ResetOrReboot': 'Rebooted',
  'chargerLogs.logTitle.SecurityLogWasCleared': 'Security log cleared',
  'chargerLogs.logTitle.ReconfigurationOfSecurityParameters': 'Security configuration change',
  'chargerLogs.logTitle.MemoryExhaustion': 'Memory is getting full',
  'chargerLogs.logTitle.InvalidMessages': 'Non valid message',
  'chargerLogs.logTitle.AttemptedReplayAttacks': 'Attempted attack',
  'chargerLogs.logTitle.TamperDetectionActivated': 'Tamper detection',
  'chargerLogs.logTitle.InvalidFirmwareSignature': 'Firmware signature invalid',
  'chargerLogs.logTitle.InvalidFirmwareSigningCertificate': 'Firmware certification invalid',
  'chargerLogs.logTitle.InvalidCentralSystemCertificate': 'Firmware not verified',
  'chargerLogs.logTitle.InvalidChargePointCertificate': 'Firmware certificate invalid',
  'chargerLogs.logTitle.InvalidTLSVersion': 'TLS version too low',
  'chargerLogs.logTitle.InvalidTLSCipherSuite': 'TLS not allowed',
  'chargerLogs.logDescription.FirmwareUpdated': 'The Charge Point’s firmware was updated.',
  'chargerLogs.logDescription.FailedToAuthenticateAtCentralSystem':
    'The Charge Point’s login was refused by the central system.',
  'chargerLogs.logDescription.CentralSystemFailedToAuthenticate':
    'The central system couldn’t prove its identity to the Charge Point.',
  'chargerLogs.logDescription.SettingSystemTime': 'The Charge Point’s clock was set.',
  'chargerLogs.logDescription.StartupOfTheDevice': 'The Charge Point was started.',
  'chargerLogs.logDescription.ResetOrReboot': 'The Charge Point was reset or restarted.',
  'chargerLogs.logDescription.SecurityLogWasCleared':
    'The Charge Point’s security log was cleared.',
  'chargerLogs.logDescription.ReconfigurationOfSecurityParameters':
    'Security settings of the Charge Point, such as keys or the security profile, were changed.',
  'chargerLogs.logDescription.MemoryExhaustion': 'The Charge Point’s memory is getting full.',
  'chargerLogs.logDescription.InvalidMessages':
    'The Charge Point received messages that it can’t read.',
  'chargerLogs.logDescription.AttemptedReplayAttacks':
    'The Charge Point received a message that was sent before.',
  'chargerLogs.logDescription.TamperDetectionActivated':
    'The physical tamper detection sensor was triggered',
  'chargerLogs.logDescription.InvalidFirmwareSignature':
    'The signature of new firmware isn’t valid.',
  'chargerLogs.logDescription.InvalidFirmwareSigningCertificate':
    'The certificate that signs new firmware isn’t valid.',
  'chargerLogs.logDescription.InvalidCentralSystemCertificate':
    'The central system’s certificate isn’t valid.',
  'chargerLogs.logDescription.InvalidChargePointCertificate':
    'The Charge Point’s certificate isn’t valid.',
  'chargerLogs.logDescription.InvalidTLSVersion':
    'The connection used a TLS version that isn’t allowed.',
  'chargerLogs.logDescription.InvalidTLSCipherSuite':
    'The connection used a cipher that isn’t allowed.',
  'chargerFirmware.firmwareListItem': 'Firmware',
  'chargerFirmware.firmwareUpdateAvailable': 'Update available',
  'chargerFirmware.firmwareUpdateFailed': 'Update failed',
  'chargerFirmware.upToDate': 'Up to date',
  'chargerFirmware.snackBars.updateStarted':
    'Updating has started! During this time, you can leave the app, but be sure to keep the charger online and unplugged.',
  'chargerFirmware.snackBars.updateSuccessful': 'Your firmware is up to date!',
  'chargerFirmware.snackBars.updateFailed': 'We could not complete your firmware update',
  'chargerFirmware.progress.IDLE': 'Preparing...',
  'chargerFirmware.progress.SCHEDULED': 'Scheduled...',
  'chargerFirmware.progress.IN_PROGRESS': 'Installing...',
  'chargerFirmware.progress.RETRYING': 'Installing...',
  'chargerFirmware.progress.SUCCESS': 'Installed',
  'chargerFirmware.progress.FAILURE': 'Failed',
  'chargerFirmware.firmwareUpdateModal.title': 'Firmware update is available',
  'chargerFirmware.firmwareUpdateModal.version': 'Version %{version}',
  'chargerFirmware.firmwareUpdateModal.description': 'This update is recommended for all users',
  'chargerFirmware.firmwareUpdateModal.estimatedTime': 'Updates take 10-30 minutes',
  'chargerFirmware.firmwareUpdateModal.cta': 'Update',
  'chargerFirmware.blockedModal.alreadyUpdated.title': "You're already up to date",
  'chargerFirmware.blockedModal.alreadyUpdated.description':
    'Seems like your charger firmware is already up to date.',
  'chargerFirmware.blockedModal.notSupported.title': 'Oops! Something went wrong',
  'chargerFirmware.blockedModal.notSupported.description':
    'Your charger does not support firmware updates from this app. Please check with your manufacturer.',
  'chargerFirmware.blockedModal.chargeInProgress.title': 'Oops! Charging in progress',
  'chargerFirmware.blockedModal.chargeInProgress.description':
    'Seems like your charger is currently being used to charge your car',
  'chargerFirmware.blockedModal.chargeInProgress.fix':
    'Once you have stopped charging please try again.',
  'chargerFirmware.blockedModal.chargerOffline.title': 'Oops! Your charger is offline',
  'chargerFirmware.blockedModal.chargerOffline.description':
    'Seems like your charger is currently offline.',
  'chargerFirmware.blockedModal.chargerOffline.fix':
    'Check your charger is connected to the internet and try again.',
  'chargerFirmware.blockedModal.unknown.title': 'Oops! Something went wrong',
  'chargerFirmware.blockedModal.unknown.description': 'We could not start your firmware update.',
  'chargerFirmware.blockedModal.unknown.fix':
    'Check your charger is online and not charging, or try again later.',
  'chargerFirmware.blockedModal.tryAgainCTA': 'Try again',
  'chargerFirmware.failedModal.canRetry.title': 'Oops! Failed while updating',
  'chargerFirmware.failedModal.canRetry.description':
    'We could not complete your firmware update. You can try again.',
  'chargerFirmware.failedModal.cannotRetry.title': 'Oops! Failed while updating',
  'chargerFirmware.failedModal.cannotRetry.description':
    'We could not complete your firmware update. Try again later or contact your manufacturer.',
  'chargerFirmware.firmwareUpdateSnackbars.newUpdate':
    '<p><span>Charger update available</span><br/>Tap to update your firmware.</p>',
  'chargerFirmware.firmwareUpdateSnackbars.dismissed':
    '<p><span>Charger update dismissed!</span><br/>Update can be found under “Settings -> Home Charger > Your charger.”</p>',
  'chargerFirmware.blockedModal.alreadyUpdated.fix': 'There is nothing to do.',
  'chargerFirmware.blockedModal.notSupported.fix': 'Please update it in your charger maker’s app.',
  'chargerLockSettings.title': 'Lock your charger',
  'chargerLockSettings.description':
    'To prevent unauthorised use, the charger lock disables your charger.',
  'chargerLockSettings.titleChargerLockSwitch': 'Charger lock',
  'chargerLockSettings.titleSmartLock': 'Smart lock',
  'chargerLockSettings.descriptionSmartLock': 'Unlocks to allow smart and boost charging',
  'chargerLockSettings.titleHolidayLock': 'Holiday lock',
  'chargerLockSettings.descriptionHolidayLock': 'Disables all charging',
  'chargerLockSettings.info':
    'If your charger loses internet connection, it can’t lock. There may be a delay before your charger responds to Lock or Unlock messages.',
} as const;
