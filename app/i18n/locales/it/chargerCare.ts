/*
 * Holds the Italian text for looking after a charger: its security log, firmware updates and lock
 * settings. It is a flat map of constant strings without logic, and its key set comes from the
 * English map through a type-only import that leaves nothing at run time. Many keys end in an
 * event or state name, such as TamperDetectionActivated or IN_PROGRESS, so one name selects
 * matching texts across groups. Those endings are case-sensitive identifiers and stay
 * untranslated; only the values are Italian. An event in the log has both a logTitle and a
 * logDescription entry under the same ending, so the two change together.
 */
import type { chargerCare as english } from '../en/chargerCare';

/**
 * A key added to or removed from the English map stops this one compiling until it matches, though
 * the markers inside values are not checked. The tamper text has two forms: activatedWithTime
 * needs both date and time, so "3 maggio" and "14:20" give "in data 3 maggio (ore 14:20)", while
 * activated needs neither. Both authentication failures share one title, so only their
 * descriptions tell which side was refused. IN_PROGRESS and RETRYING show the same text, which
 * hides a retry from the user. Each blockedModal reason has a title, description and fix, but the
 * fixes for alreadyUpdated and notSupported sit further down, after the snackbars.
 */
export const chargerCare: Record<keyof typeof english, string> = {
  'chargerLogs.navTitle': 'Registro della wallbox',
  'chargerLogs.screenTitle': 'Registro della wallbox',
  'chargerLogs.emptyTitle': 'Nessun evento',
  'chargerLogs.emptyDescription':
    'La tua wallbox potrebbe non supportare ancora il registro, oppure non abbiamo ancora ricevuto nulla.',
  'chargerLogs.error': 'Al momento non riusciamo a caricare il registro di sicurezza.',
  'chargerLogs.snackbars.tamperDetectionActivated': 'La wallbox ha rilevato una manomissione',
  'chargerLogs.modals.tamper.title': 'Manomissione rilevata',
  'chargerLogs.modals.tamper.activatedWithTime':
    'La wallbox ha rilevato una manomissione in data %{date} (ore %{time}).',
  'chargerLogs.modals.tamper.activated': 'La wallbox ha rilevato una manomissione.',
  'chargerLogs.modals.tamper.explainer':
    'Succede quando qualcuno prova a togliere il coperchio della wallbox.',
  'chargerLogs.modals.tamper.action':
    'Se non hai toccato tu la wallbox, controlla che sia tutto a posto.',
  'chargerLogs.modals.tamper.cta': 'Apri il registro',
  'chargerLogs.logTitle.FirmwareUpdated': 'Firmware aggiornato',
  'chargerLogs.logTitle.FailedToAuthenticateAtCentralSystem': 'Autenticazione non riuscita',
  'chargerLogs.logTitle.CentralSystemFailedToAuthenticate': 'Autenticazione non riuscita',
  'chargerLogs.logTitle.SettingSystemTime': 'Ora di sistema modificata',
  'chargerLogs.logTitle.StartupOfTheDevice': 'Avviata',
  'chargerLogs.logTitle.ResetOrReboot': 'Riavviata',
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
  'chargerLogs.logDescription.FirmwareUpdated': 'Il firmware della wallbox è stato aggiornato.',
  'chargerLogs.logDescription.FailedToAuthenticateAtCentralSystem':
    'Il sistema centrale ha rifiutato l’accesso della wallbox.',
  'chargerLogs.logDescription.CentralSystemFailedToAuthenticate':
    'Il sistema centrale non ha potuto dimostrare la propria identità alla wallbox.',
  'chargerLogs.logDescription.SettingSystemTime': 'L’orologio della wallbox è stato regolato.',
  'chargerLogs.logDescription.StartupOfTheDevice': 'La wallbox è stata avviata.',
  'chargerLogs.logDescription.ResetOrReboot': 'La wallbox è stata ripristinata o riavviata.',
  'chargerLogs.logDescription.SecurityLogWasCleared':
    'Il registro di sicurezza della wallbox è stato svuotato.',
  'chargerLogs.logDescription.ReconfigurationOfSecurityParameters':
    'Sono cambiate delle impostazioni di sicurezza della wallbox, come le chiavi o il profilo di sicurezza.',
  'chargerLogs.logDescription.MemoryExhaustion': 'La memoria della wallbox è quasi piena.',
  'chargerLogs.logDescription.InvalidMessages':
    'La wallbox ha ricevuto messaggi che non riesce a leggere.',
  'chargerLogs.logDescription.AttemptedReplayAttacks':
    'La wallbox ha ricevuto un messaggio già inviato in precedenza.',
  'chargerLogs.logDescription.TamperDetectionActivated': 'È scattato il sensore antimanomissione',
  'chargerLogs.logDescription.InvalidFirmwareSignature':
    'La firma del nuovo firmware non è valida.',
  'chargerLogs.logDescription.InvalidFirmwareSigningCertificate':
    'Il certificato che firma il nuovo firmware non è valido.',
  'chargerLogs.logDescription.InvalidCentralSystemCertificate':
    'Il certificato del sistema centrale non è valido.',
  'chargerLogs.logDescription.InvalidChargePointCertificate':
    'Il certificato della wallbox non è valido.',
  'chargerLogs.logDescription.InvalidTLSVersion':
    'La connessione usava una versione TLS non consentita.',
  'chargerLogs.logDescription.InvalidTLSCipherSuite':
    'La connessione usava una cifratura non consentita.',
  'chargerFirmware.firmwareListItem': 'Firmware',
  'chargerFirmware.firmwareUpdateAvailable': 'Aggiornamento disponibile',
  'chargerFirmware.firmwareUpdateFailed': 'Aggiornamento non riuscito',
  'chargerFirmware.upToDate': 'Aggiornato',
  'chargerFirmware.snackBars.updateStarted':
    'L’aggiornamento è iniziato! Puoi uscire dall’app, ma lascia la wallbox online e scollegata dall’auto.',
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
    'Il firmware della tua wallbox risulta già aggiornato.',
  'chargerFirmware.blockedModal.notSupported.title': 'Ops! Qualcosa è andato storto',
  'chargerFirmware.blockedModal.notSupported.description':
    'La tua wallbox non si può aggiornare da questa app. Chiedi al produttore.',
  'chargerFirmware.blockedModal.chargeInProgress.title': 'Ops! Ricarica in corso',
  'chargerFirmware.blockedModal.chargeInProgress.description':
    'A quanto pare la wallbox sta ricaricando la tua auto',
  'chargerFirmware.blockedModal.chargeInProgress.fix': 'Riprova quando la ricarica è terminata.',
  'chargerFirmware.blockedModal.chargerOffline.title': 'Ops! La wallbox è offline',
  'chargerFirmware.blockedModal.chargerOffline.description':
    'A quanto pare la wallbox al momento è offline.',
  'chargerFirmware.blockedModal.chargerOffline.fix':
    'Controlla che la wallbox sia connessa a Internet e riprova.',
  'chargerFirmware.blockedModal.unknown.title': 'Ops! Qualcosa è andato storto',
  'chargerFirmware.blockedModal.unknown.description':
    'Non siamo riusciti ad avviare l’aggiornamento del firmware.',
  'chargerFirmware.blockedModal.unknown.fix':
    'Controlla che la wallbox sia online e non in uso, oppure riprova più tardi.',
  'chargerFirmware.blockedModal.tryAgainCTA': 'Riprova',
  'chargerFirmware.failedModal.canRetry.title': 'Ops! Aggiornamento non riuscito',
  'chargerFirmware.failedModal.canRetry.description':
    'Non siamo riusciti a completare l’aggiornamento del firmware. Puoi riprovare.',
  'chargerFirmware.failedModal.cannotRetry.title': 'Ops! Aggiornamento non riuscito',
  'chargerFirmware.failedModal.cannotRetry.description':
    'Non siamo riusciti a completare l’aggiornamento del firmware. Riprova più tardi o contatta il produttore.',
  'chargerFirmware.firmwareUpdateSnackbars.newUpdate':
    '<p><span>Aggiornamento disponibile per la wallbox</span><br/>Tocca per aggiornare il firmware.</p>',
  'chargerFirmware.firmwareUpdateSnackbars.dismissed':
    '<p><span>Aggiornamento della wallbox rimandato!</span><br/>Lo trovi in “Impostazioni > Wallbox > La tua wallbox”.</p>',
  'chargerFirmware.blockedModal.alreadyUpdated.fix': 'Non devi fare nulla.',
  'chargerFirmware.blockedModal.notSupported.fix':
    'Aggiornalo dall’app del produttore della wallbox.',
  'chargerLockSettings.title': 'Blocca la wallbox',
  'chargerLockSettings.description':
    'Il blocco disattiva la wallbox, così nessuno può usarla senza permesso.',
  'chargerLockSettings.titleChargerLockSwitch': 'Blocco della wallbox',
  'chargerLockSettings.titleSmartLock': 'Blocco smart',
  'chargerLockSettings.descriptionSmartLock': 'Si sblocca per la ricarica smart e per il boost',
  'chargerLockSettings.titleHolidayLock': 'Blocco vacanze',
  'chargerLockSettings.descriptionHolidayLock': 'Disattiva ogni ricarica',
  'chargerLockSettings.info':
    'Senza connessione a Internet la wallbox non può bloccarsi. Può passare un po’ di tempo prima che risponda ai comandi di blocco e sblocco.',
};
