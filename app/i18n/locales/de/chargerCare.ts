import type { chargerCare as english } from '../en/chargerCare';

export const chargerCare: Record<keyof typeof english, string> = {
  'chargerLogs.navTitle': 'Wallbox-Protokoll',
  'chargerLogs.screenTitle': 'Wallbox-Protokoll',
  'chargerLogs.emptyTitle': 'Keine Einträge',
  'chargerLogs.emptyDescription':
    'Deine Wallbox führt vielleicht noch kein Protokoll, oder wir haben noch nichts empfangen.',
  'chargerLogs.error': 'Das Sicherheitsprotokoll lässt sich gerade nicht laden.',
  'chargerLogs.snackbars.tamperDetectionActivated':
    'Der Manipulationsschutz deiner Wallbox hat ausgelöst',
  'chargerLogs.modals.tamper.title': 'Manipulationsschutz ausgelöst',
  'chargerLogs.modals.tamper.activatedWithTime':
    'Der Manipulationsschutz deiner Wallbox hat am %{date} um %{time} ausgelöst.',
  'chargerLogs.modals.tamper.activated': 'Der Manipulationsschutz deiner Wallbox hat ausgelöst.',
  'chargerLogs.modals.tamper.explainer':
    'Das geschieht, wenn jemand versucht, die Abdeckung deiner Wallbox abzunehmen.',
  'chargerLogs.modals.tamper.action':
    'Wenn du das nicht selbst warst, schau nach, ob alles in Ordnung ist.',
  'chargerLogs.modals.tamper.cta': 'Protokoll ansehen',
  'chargerLogs.logTitle.FirmwareUpdated': 'Firmware aktualisiert',
  'chargerLogs.logTitle.FailedToAuthenticateAtCentralSystem': 'Anmeldung fehlgeschlagen',
  'chargerLogs.logTitle.CentralSystemFailedToAuthenticate': 'Anmeldung fehlgeschlagen',
  'chargerLogs.logTitle.SettingSystemTime': 'Systemzeit geändert',
  'chargerLogs.logTitle.StartupOfTheDevice': 'Gestartet',
  'chargerLogs.logTitle.ResetOrReboot': 'Neu gestartet',
  'chargerLogs.logTitle.SecurityLogWasCleared': 'Sicherheitsprotokoll geleert',
  'chargerLogs.logTitle.ReconfigurationOfSecurityParameters': 'Sicherheitseinstellungen geändert',
  'chargerLogs.logTitle.MemoryExhaustion': 'Speicher fast voll',
  'chargerLogs.logTitle.InvalidMessages': 'Ungültige Nachricht',
  'chargerLogs.logTitle.AttemptedReplayAttacks': 'Versuchter Angriff',
  'chargerLogs.logTitle.TamperDetectionActivated': 'Manipulationsschutz',
  'chargerLogs.logTitle.InvalidFirmwareSignature': 'Firmware-Signatur ungültig',
  'chargerLogs.logTitle.InvalidFirmwareSigningCertificate': 'Firmware-Zertifizierung ungültig',
  'chargerLogs.logTitle.InvalidCentralSystemCertificate': 'Firmware nicht bestätigt',
  'chargerLogs.logTitle.InvalidChargePointCertificate': 'Firmware-Zertifikat ungültig',
  'chargerLogs.logTitle.InvalidTLSVersion': 'TLS-Version zu alt',
  'chargerLogs.logTitle.InvalidTLSCipherSuite': 'TLS nicht erlaubt',
  'chargerLogs.logDescription.FirmwareUpdated': 'Die Firmware der Wallbox wurde aktualisiert.',
  'chargerLogs.logDescription.FailedToAuthenticateAtCentralSystem':
    'Das zentrale System hat die Anmeldung der Wallbox abgelehnt.',
  'chargerLogs.logDescription.CentralSystemFailedToAuthenticate':
    'Das zentrale System konnte sich bei der Wallbox nicht ausweisen.',
  'chargerLogs.logDescription.SettingSystemTime': 'Die Uhr der Wallbox wurde gestellt.',
  'chargerLogs.logDescription.StartupOfTheDevice': 'Die Wallbox wurde eingeschaltet.',
  'chargerLogs.logDescription.ResetOrReboot': 'Die Wallbox wurde zurückgesetzt oder neu gestartet.',
  'chargerLogs.logDescription.SecurityLogWasCleared':
    'Das Sicherheitsprotokoll der Wallbox wurde geleert.',
  'chargerLogs.logDescription.ReconfigurationOfSecurityParameters':
    'Sicherheitseinstellungen der Wallbox wurden geändert, etwa Schlüssel oder das Sicherheitsprofil.',
  'chargerLogs.logDescription.MemoryExhaustion': 'Der Speicher der Wallbox ist fast voll.',
  'chargerLogs.logDescription.InvalidMessages':
    'Die Wallbox hat Nachrichten bekommen, die sie nicht lesen kann.',
  'chargerLogs.logDescription.AttemptedReplayAttacks':
    'Die Wallbox hat eine Nachricht bekommen, die schon einmal gesendet wurde.',
  'chargerLogs.logDescription.TamperDetectionActivated':
    'Der Sensor des Manipulationsschutzes hat ausgelöst',
  'chargerLogs.logDescription.InvalidFirmwareSignature':
    'Die Signatur neuer Firmware ist ungültig.',
  'chargerLogs.logDescription.InvalidFirmwareSigningCertificate':
    'Das Zertifikat, mit dem neue Firmware signiert ist, ist ungültig.',
  'chargerLogs.logDescription.InvalidCentralSystemCertificate':
    'Das Zertifikat des zentralen Systems ist ungültig.',
  'chargerLogs.logDescription.InvalidChargePointCertificate':
    'Das Zertifikat der Wallbox ist ungültig.',
  'chargerLogs.logDescription.InvalidTLSVersion':
    'Die Verbindung nutzte eine TLS-Version, die nicht erlaubt ist.',
  'chargerLogs.logDescription.InvalidTLSCipherSuite':
    'Die Verbindung nutzte eine Verschlüsselung, die nicht erlaubt ist.',
  'chargerFirmware.firmwareListItem': 'Firmware',
  'chargerFirmware.firmwareUpdateAvailable': 'Update verfügbar',
  'chargerFirmware.firmwareUpdateFailed': 'Update fehlgeschlagen',
  'chargerFirmware.upToDate': 'Aktuell',
  'chargerFirmware.snackBars.updateStarted':
    'Das Update läuft! Du kannst die App verlassen, aber lass die Wallbox online und steck nichts an.',
  'chargerFirmware.snackBars.updateSuccessful': 'Deine Firmware ist aktuell!',
  'chargerFirmware.snackBars.updateFailed': 'Das Firmware-Update ließ sich nicht abschließen',
  'chargerFirmware.progress.IDLE': 'Vorbereitung …',
  'chargerFirmware.progress.SCHEDULED': 'Geplant …',
  'chargerFirmware.progress.IN_PROGRESS': 'Wird installiert …',
  'chargerFirmware.progress.RETRYING': 'Wird installiert …',
  'chargerFirmware.progress.SUCCESS': 'Installiert',
  'chargerFirmware.progress.FAILURE': 'Fehlgeschlagen',
  'chargerFirmware.firmwareUpdateModal.title': 'Firmware-Update verfügbar',
  'chargerFirmware.firmwareUpdateModal.version': 'Version %{version}',
  'chargerFirmware.firmwareUpdateModal.description': 'Dieses Update empfehlen wir allen',
  'chargerFirmware.firmwareUpdateModal.estimatedTime': 'Updates dauern 10–30 Minuten',
  'chargerFirmware.firmwareUpdateModal.cta': 'Aktualisieren',
  'chargerFirmware.blockedModal.alreadyUpdated.title': 'Schon aktuell',
  'chargerFirmware.blockedModal.alreadyUpdated.description':
    'Die Firmware deiner Wallbox ist schon auf dem neuesten Stand.',
  'chargerFirmware.blockedModal.notSupported.title': 'Hoppla! Da ist etwas schiefgelaufen',
  'chargerFirmware.blockedModal.notSupported.description':
    'Deine Wallbox lässt sich nicht mit dieser App aktualisieren. Frag den Hersteller.',
  'chargerFirmware.blockedModal.chargeInProgress.title': 'Hoppla! Dein Auto lädt gerade',
  'chargerFirmware.blockedModal.chargeInProgress.description':
    'Deine Wallbox lädt gerade dein Auto',
  'chargerFirmware.blockedModal.chargeInProgress.fix':
    'Versuch es noch einmal, wenn das Laden beendet ist.',
  'chargerFirmware.blockedModal.chargerOffline.title': 'Hoppla! Deine Wallbox ist offline',
  'chargerFirmware.blockedModal.chargerOffline.description':
    'Deine Wallbox ist gerade nicht erreichbar.',
  'chargerFirmware.blockedModal.chargerOffline.fix':
    'Prüfe, ob sie mit dem Internet verbunden ist, und versuch es noch einmal.',
  'chargerFirmware.blockedModal.unknown.title': 'Hoppla! Da ist etwas schiefgelaufen',
  'chargerFirmware.blockedModal.unknown.description':
    'Das Firmware-Update ließ sich nicht starten.',
  'chargerFirmware.blockedModal.unknown.fix':
    'Prüfe, ob deine Wallbox online ist und nicht lädt, oder versuch es später noch einmal.',
  'chargerFirmware.blockedModal.tryAgainCTA': 'Noch einmal versuchen',
  'chargerFirmware.failedModal.canRetry.title': 'Hoppla! Das Update ist fehlgeschlagen',
  'chargerFirmware.failedModal.canRetry.description':
    'Das Firmware-Update ließ sich nicht abschließen. Du kannst es noch einmal versuchen.',
  'chargerFirmware.failedModal.cannotRetry.title': 'Hoppla! Das Update ist fehlgeschlagen',
  'chargerFirmware.failedModal.cannotRetry.description':
    'Das Firmware-Update ließ sich nicht abschließen. Versuch es später noch einmal oder frag den Hersteller.',
  'chargerFirmware.firmwareUpdateSnackbars.newUpdate':
    '<p><span>Update für deine Wallbox</span><br/>Tipp hier, um die Firmware zu aktualisieren.</p>',
  'chargerFirmware.firmwareUpdateSnackbars.dismissed':
    '<p><span>Update verschoben!</span><br/>Du findest es unter „Einstellungen > Wallbox > Deine Wallbox“.</p>',
  'chargerFirmware.blockedModal.alreadyUpdated.fix': 'Du musst nichts tun.',
  'chargerFirmware.blockedModal.notSupported.fix': 'Aktualisiere sie in der App des Herstellers.',
  'chargerLockSettings.title': 'Sperr deine Wallbox',
  'chargerLockSettings.description': 'Gegen fremde Nutzung schaltet die Sperre deine Wallbox ab.',
  'chargerLockSettings.titleChargerLockSwitch': 'Wallbox-Sperre',
  'chargerLockSettings.titleSmartLock': 'Smarte Sperre',
  'chargerLockSettings.descriptionSmartLock': 'Öffnet sich für smartes Laden und Boost',
  'chargerLockSettings.titleHolidayLock': 'Urlaubssperre',
  'chargerLockSettings.descriptionHolidayLock': 'Schaltet das Laden ganz ab',
  'chargerLockSettings.info':
    'Ohne Internet kann sich deine Wallbox nicht sperren. Auf „Sperren“ und „Entsperren“ reagiert sie manchmal verzögert.',
};
