import type { chargerCare as english } from '../en/chargerCare';

export const chargerCare: Record<keyof typeof english, string> = {
  'chargerLogs.navTitle': 'Registro del caricatore',
  'chargerLogs.screenTitle': 'Registro del caricatore',
  'chargerLogs.emptyTitle': 'Nessun evento',
  'chargerLogs.emptyDescription':
    'Il tuo caricatore potrebbe non supportare ancora il registro, oppure non abbiamo ancora ricevuto nulla.',
  'chargerLogs.error': 'Al momento non riusciamo a caricare il registro di sicurezza.',
  'chargerLogs.snackbars.tamperDetectionActivated': 'Il caricatore ha rilevato una manomissione',
  'chargerLogs.modals.tamper.title': 'Manomissione rilevata',
  'chargerLogs.modals.tamper.activatedWithTime':
    'Il caricatore ha rilevato una manomissione in data %{date} (ore %{time}).',
  'chargerLogs.modals.tamper.activated': 'Il caricatore ha rilevato una manomissione.',
  'chargerLogs.modals.tamper.explainer':
    'Succede quando qualcuno prova a togliere il coperchio del caricatore.',
  'chargerLogs.modals.tamper.action':
    'Se non hai toccato tu il caricatore, controlla che sia tutto a posto.',
  'chargerLogs.modals.tamper.cta': 'Apri il registro',
  'chargerLogs.logTitle.FirmwareUpdated': 'Firmware aggiornato',
  'chargerLogs.logTitle.FailedToAuthenticateAtCentralSystem': 'Autenticazione non riuscita',
  'chargerLogs.logTitle.CentralSystemFailedToAuthenticate': 'Autenticazione non riuscita',
  'chargerLogs.logTitle.SettingSystemTime': 'Ora di sistema modificata',
  'chargerLogs.logTitle.StartupOfTheDevice': 'Avviato',
  'chargerLogs.logTitle.ResetOrReboot': 'Riavviato',
  'chargerLogs.logTitle.SecurityLogWasCleared': 'Registro di sicurezza svuotato',
  'chargerLogs.logTitle.ReconfigurationOfSecurityParameters':
    'Configurazione di sicurezza modificata',
  'chargerLogs.logTitle.MemoryExhaustion': 'Memoria quasi piena',
  'chargerLogs.logTitle.InvalidMessages': 'Messaggio non valido',
  'chargerLogs.logTitle.AttemptedReplayAttacks': 'Tentativo di attacco',
  'chargerLogs.logTitle.TamperDetectionActivated': 'Manomissione rilevata',
  'chargerLogs.logTitle.InvalidFirmwareSignature': 'Firma del firmware non valida',
  'chargerLogs.logTitle.InvalidFirmwareSigningCertificate':
    'Certificazione del firmware non valida',
  'chargerLogs.logTitle.InvalidCentralSystemCertificate': 'Firmware non verificato',
  'chargerLogs.logTitle.InvalidChargePointCertificate': 'Certificato del firmware non valido',
  'chargerLogs.logTitle.InvalidTLSVersion': 'Versione TLS troppo vecchia',
  'chargerLogs.logTitle.InvalidTLSCipherSuite': 'TLS non consentito',
  'chargerLogs.logDescription.FirmwareUpdated':
    'Il firmware del punto di ricarica è stato aggiornato.',
  'chargerLogs.logDescription.FailedToAuthenticateAtCentralSystem':
    'Il sistema centrale ha rifiutato l’accesso del punto di ricarica.',
  'chargerLogs.logDescription.CentralSystemFailedToAuthenticate':
    'Il sistema centrale non ha potuto dimostrare la propria identità al punto di ricarica.',
  'chargerLogs.logDescription.SettingSystemTime':
    'L’orologio del punto di ricarica è stato regolato.',
  'chargerLogs.logDescription.StartupOfTheDevice': 'Il punto di ricarica è stato avviato.',
  'chargerLogs.logDescription.ResetOrReboot':
    'Il punto di ricarica è stato ripristinato o riavviato.',
  'chargerLogs.logDescription.SecurityLogWasCleared':
    'Il registro di sicurezza del punto di ricarica è stato svuotato.',
  'chargerLogs.logDescription.ReconfigurationOfSecurityParameters':
    'Sono cambiate delle impostazioni di sicurezza del punto di ricarica, come le chiavi o il profilo di sicurezza.',
  'chargerLogs.logDescription.MemoryExhaustion': 'La memoria del punto di ricarica è quasi piena.',
  'chargerLogs.logDescription.InvalidMessages':
    'Il punto di ricarica ha ricevuto messaggi che non riesce a leggere.',
  'chargerLogs.logDescription.AttemptedReplayAttacks':
    'Il punto di ricarica ha ricevuto un messaggio già inviato in precedenza.',
  'chargerLogs.logDescription.TamperDetectionActivated': 'È scattato il sensore antimanomissione',
  'chargerLogs.logDescription.InvalidFirmwareSignature':
    'La firma del nuovo firmware non è valida.',
  'chargerLogs.logDescription.InvalidFirmwareSigningCertificate':
    'Il certificato che firma il nuovo firmware non è valido.',
  'chargerLogs.logDescription.InvalidCentralSystemCertificate':
    'Il certificato del sistema centrale non è valido.',
  'chargerLogs.logDescription.InvalidChargePointCertificate':
    'Il certificato del punto di ricarica non è valido.',
  'chargerLogs.logDescription.InvalidTLSVersion':
    'La connessione usava una versione TLS non consentita.',
  'chargerLogs.logDescription.InvalidTLSCipherSuite':
    'La connessione usava una cifratura non consentita.',
  'chargerFirmware.firmwareListItem': 'Firmware',
  'chargerFirmware.firmwareUpdateAvailable': 'Aggiornamento disponibile',
  'chargerFirmware.firmwareUpdateFailed': 'Aggiornamento non riuscito',
  'chargerFirmware.upToDate': 'Aggiornato',
  'chargerFirmware.100': '100',
  'chargerFirmware.%': '%',
  'chargerFirmware.snackBars.updateStarted':
    'L’aggiornamento è iniziato! Puoi uscire dall’app, ma lascia il caricatore online e scollegato dall’auto.',
  'chargerFirmware.snackBars.updateSuccessful': 'Il firmware è aggiornato!',
  'chargerFirmware.snackBars.updateFailed':
    'Non siamo riusciti a completare l’aggiornamento del firmware',
  'chargerFirmware.progress.IDLE': 'Preparazione...',
  'chargerFirmware.progress.SCHEDULED': 'Programmato...',
  'chargerFirmware.progress.IN_PROGRESS': 'Installazione...',
  'chargerFirmware.progress.RETRYING': 'Installazione...',
  'chargerFirmware.progress.SUCCESS': 'Installato',
  'chargerFirmware.progress.FAILURE': 'Non riuscito',
  'chargerFirmware.firmwareUpdateModal.title': 'È disponibile un aggiornamento del firmware',
  'chargerFirmware.firmwareUpdateModal.version': 'Versione %{version}',
  'chargerFirmware.firmwareUpdateModal.description': 'Questo aggiornamento è consigliato a tutti',
  'chargerFirmware.firmwareUpdateModal.estimatedTime': 'L’aggiornamento richiede 10-30 minuti',
  'chargerFirmware.firmwareUpdateModal.cta': 'Aggiorna',
  'chargerFirmware.blockedModal.alreadyUpdated.title': 'È già tutto aggiornato',
  'chargerFirmware.blockedModal.alreadyUpdated.description':
    'Il firmware del tuo caricatore risulta già aggiornato.',
  'chargerFirmware.blockedModal.notSupported.title': 'Ops! Qualcosa è andato storto',
  'chargerFirmware.blockedModal.notSupported.description':
    'Il tuo caricatore non si può aggiornare da questa app. Chiedi al produttore.',
  'chargerFirmware.blockedModal.chargeInProgress.title': 'Ops! Ricarica in corso',
  'chargerFirmware.blockedModal.chargeInProgress.description':
    'A quanto pare il caricatore sta ricaricando la tua auto',
  'chargerFirmware.blockedModal.chargeInProgress.fix': 'Riprova quando la ricarica è terminata.',
  'chargerFirmware.blockedModal.chargerOffline.title': 'Ops! Il caricatore è offline',
  'chargerFirmware.blockedModal.chargerOffline.description':
    'A quanto pare il caricatore al momento è offline.',
  'chargerFirmware.blockedModal.chargerOffline.fix':
    'Controlla che il caricatore sia connesso a Internet e riprova.',
  'chargerFirmware.blockedModal.unknown.title': 'Ops! Qualcosa è andato storto',
  'chargerFirmware.blockedModal.unknown.description':
    'Non siamo riusciti ad avviare l’aggiornamento del firmware.',
  'chargerFirmware.blockedModal.unknown.fix':
    'Controlla che il caricatore sia online e non in uso, oppure riprova più tardi.',
  'chargerFirmware.blockedModal.tryAgainCTA': 'Riprova',
  'chargerFirmware.failedModal.canRetry.title': 'Ops! Aggiornamento non riuscito',
  'chargerFirmware.failedModal.canRetry.description':
    'Non siamo riusciti a completare l’aggiornamento del firmware. Puoi riprovare.',
  'chargerFirmware.failedModal.cannotRetry.title': 'Ops! Aggiornamento non riuscito',
  'chargerFirmware.failedModal.cannotRetry.description':
    'Non siamo riusciti a completare l’aggiornamento del firmware. Riprova più tardi o contatta il produttore.',
  'chargerFirmware.firmwareUpdateSnackbars.newUpdate':
    '<p><span>Aggiornamento disponibile per il caricatore</span><br/>Tocca per aggiornare il firmware.</p>',
  'chargerFirmware.firmwareUpdateSnackbars.dismissed':
    '<p><span>Aggiornamento del caricatore rimandato!</span><br/>Lo trovi in “Impostazioni -> Caricatore di casa > Il tuo caricatore”.</p>',
  'chargerFirmware.blockedModal.alreadyUpdated.fix': 'Non devi fare nulla.',
  'chargerFirmware.blockedModal.notSupported.fix':
    'Aggiornalo dall’app del produttore del caricatore.',
  'chargerLockSettings.title': 'Blocca il caricatore',
  'chargerLockSettings.description':
    'Il blocco disattiva il caricatore, così nessuno può usarlo senza permesso.',
  'chargerLockSettings.titleChargerLockSwitch': 'Blocco del caricatore',
  'chargerLockSettings.titleSmartLock': 'Blocco smart',
  'chargerLockSettings.descriptionSmartLock': 'Si sblocca per la ricarica smart e per il boost',
  'chargerLockSettings.titleHolidayLock': 'Blocco vacanze',
  'chargerLockSettings.descriptionHolidayLock': 'Disattiva ogni ricarica',
  'chargerLockSettings.info':
    'Senza connessione a Internet il caricatore non può bloccarsi. Può passare un po’ di tempo prima che risponda ai comandi di blocco e sblocco.',
};
