/*
 * Supplies the Dutch texts for the charger's security log, its firmware updates and its lock
 * settings, as one flat map from dotted key to text. The first part of a key names the feature,
 * and the last often names a log event, a progress state or a reason for blocking an update. The
 * English map is imported for its type alone: its keys decide which entries must exist here, and
 * nothing of it is loaded at run time through this import. Values such as %{date} stay in the
 * texts as placeholders, to be filled in when a text is shown.
 */
import type { chargerCare as english } from '../en/chargerCare';

/**
 * The type demands each English key and refuses extra ones, but any string will do as a text, so a
 * lost %{version} or </span> still compiles. Each logTitle event has a logDescription with the
 * same ending; keep the pairs together when renaming. Both failed sign-ins share the title
 * ‘Aanmelden mislukt’, and only their descriptions tell which side refused. Each blockedModal
 * reason has a title, description and fix, though two fixes stand further down. The bare > signs
 * in firmwareUpdateSnackbars.dismissed are menu arrows: getFixedParts skips them, and finds only
 * <p>, <span>, </span>, <br/> and </p>.
 */
export const chargerCare: Record<keyof typeof english, string> = {
  'chargerLogs.navTitle': 'Logboek laadpaal',
  'chargerLogs.screenTitle': 'Logboek laadpaal',
  'chargerLogs.emptyTitle': 'Nog niets in het logboek',
  'chargerLogs.emptyDescription':
    'Misschien houdt je laadpaal nog geen logboek bij, of hebben we nog niets ontvangen.',
  'chargerLogs.error': 'We konden het beveiligingslogboek nu niet ophalen.',
  'chargerLogs.snackbars.tamperDetectionActivated':
    'De sabotagebeveiliging van je laadpaal is afgegaan',
  'chargerLogs.modals.tamper.title': 'Sabotagebeveiliging afgegaan',
  'chargerLogs.modals.tamper.activatedWithTime':
    'De sabotagebeveiliging van je laadpaal is afgegaan op %{date} om %{time}.',
  'chargerLogs.modals.tamper.activated': 'De sabotagebeveiliging van je laadpaal is afgegaan.',
  'chargerLogs.modals.tamper.explainer':
    'Dat gebeurt als iemand de kap van je laadpaal probeert te halen.',
  'chargerLogs.modals.tamper.action':
    'Heb je zelf niet aan je laadpaal gezeten? Kijk dan of alles in orde is.',
  'chargerLogs.modals.tamper.cta': 'Bekijk het logboek',
  'chargerLogs.logTitle.FirmwareUpdated': 'Firmware bijgewerkt',
  'chargerLogs.logTitle.FailedToAuthenticateAtCentralSystem': 'Aanmelden mislukt',
  'chargerLogs.logTitle.CentralSystemFailedToAuthenticate': 'Aanmelden mislukt',
  'chargerLogs.logTitle.SettingSystemTime': 'Systeemtijd gewijzigd',
  'chargerLogs.logTitle.StartupOfTheDevice': 'Opgestart',
  'chargerLogs.logTitle.ResetOrReboot': 'Opnieuw opgestart',
  'chargerLogs.logTitle.SecurityLogWasCleared': 'Beveiligingslogboek gewist',
  'chargerLogs.logTitle.ReconfigurationOfSecurityParameters': 'Beveiliging gewijzigd',
  'chargerLogs.logTitle.MemoryExhaustion': 'Geheugen raakt vol',
  'chargerLogs.logTitle.InvalidMessages': 'Ongeldig bericht',
  'chargerLogs.logTitle.AttemptedReplayAttacks': 'Poging tot aanval',
  'chargerLogs.logTitle.TamperDetectionActivated': 'Sabotagebeveiliging',
  'chargerLogs.logTitle.InvalidFirmwareSignature': 'Handtekening firmware ongeldig',
  'chargerLogs.logTitle.InvalidFirmwareSigningCertificate': 'Firmwarecertificaat ongeldig',
  'chargerLogs.logTitle.InvalidCentralSystemCertificate': 'Certificaat systeem ongeldig',
  'chargerLogs.logTitle.InvalidChargePointCertificate': 'Certificaat laadpaal ongeldig',
  'chargerLogs.logTitle.InvalidTLSVersion': 'TLS-versie te laag',
  'chargerLogs.logTitle.InvalidTLSCipherSuite': 'TLS niet toegestaan',
  'chargerLogs.logDescription.FirmwareUpdated': 'De firmware van de laadpaal is bijgewerkt.',
  'chargerLogs.logDescription.FailedToAuthenticateAtCentralSystem':
    'Het centrale systeem heeft de aanmelding van de laadpaal geweigerd.',
  'chargerLogs.logDescription.CentralSystemFailedToAuthenticate':
    'De laadpaal kon de identiteit van het centrale systeem niet vaststellen.',
  'chargerLogs.logDescription.SettingSystemTime': 'De klok van de laadpaal is ingesteld.',
  'chargerLogs.logDescription.StartupOfTheDevice': 'De laadpaal is opgestart.',
  'chargerLogs.logDescription.ResetOrReboot': 'De laadpaal is gereset of opnieuw opgestart.',
  'chargerLogs.logDescription.SecurityLogWasCleared':
    'Het beveiligingslogboek van de laadpaal is gewist.',
  'chargerLogs.logDescription.ReconfigurationOfSecurityParameters':
    'De beveiliging van de laadpaal is gewijzigd, zoals sleutels of het beveiligingsprofiel.',
  'chargerLogs.logDescription.MemoryExhaustion': 'Het geheugen van de laadpaal raakt vol.',
  'chargerLogs.logDescription.InvalidMessages':
    'De laadpaal heeft berichten ontvangen die hij niet kan lezen.',
  'chargerLogs.logDescription.AttemptedReplayAttacks':
    'De laadpaal heeft een bericht ontvangen dat al eerder was verstuurd.',
  'chargerLogs.logDescription.TamperDetectionActivated':
    'De sensor van de sabotagebeveiliging is afgegaan',
  'chargerLogs.logDescription.InvalidFirmwareSignature':
    'De handtekening van nieuwe firmware is niet geldig.',
  'chargerLogs.logDescription.InvalidFirmwareSigningCertificate':
    'Het certificaat waarmee nieuwe firmware is ondertekend, is niet geldig.',
  'chargerLogs.logDescription.InvalidCentralSystemCertificate':
    'Het certificaat van het centrale systeem is niet geldig.',
  'chargerLogs.logDescription.InvalidChargePointCertificate':
    'Het certificaat van de laadpaal is niet geldig.',
  'chargerLogs.logDescription.InvalidTLSVersion':
    'De verbinding gebruikte een TLS-versie die niet is toegestaan.',
  'chargerLogs.logDescription.InvalidTLSCipherSuite':
    'De verbinding gebruikte een versleuteling die niet is toegestaan.',
  'chargerFirmware.firmwareListItem': 'Firmware',
  'chargerFirmware.firmwareUpdateAvailable': 'Update beschikbaar',
  'chargerFirmware.firmwareUpdateFailed': 'Update mislukt',
  'chargerFirmware.upToDate': 'Bijgewerkt',
  'chargerFirmware.snackBars.updateStarted':
    'De update is begonnen! Je kunt de app sluiten, maar houd je laadpaal online en sluit geen auto aan.',
  'chargerFirmware.snackBars.updateSuccessful': 'Je firmware is bijgewerkt!',
  'chargerFirmware.snackBars.updateFailed': 'We konden je firmware niet bijwerken',
  'chargerFirmware.progress.IDLE': 'Voorbereiden…',
  'chargerFirmware.progress.SCHEDULED': 'Gepland…',
  'chargerFirmware.progress.IN_PROGRESS': 'Installeren…',
  'chargerFirmware.progress.RETRYING': 'Installeren…',
  'chargerFirmware.progress.SUCCESS': 'Geïnstalleerd',
  'chargerFirmware.progress.FAILURE': 'Mislukt',
  'chargerFirmware.firmwareUpdateModal.title': 'Er is een firmware-update',
  'chargerFirmware.firmwareUpdateModal.version': 'Versie %{version}',
  'chargerFirmware.firmwareUpdateModal.description': 'We raden iedereen deze update aan',
  'chargerFirmware.firmwareUpdateModal.estimatedTime': 'Updaten duurt 10 tot 30 minuten',
  'chargerFirmware.firmwareUpdateModal.cta': 'Bijwerken',
  'chargerFirmware.blockedModal.alreadyUpdated.title': 'Je firmware is al bijgewerkt',
  'chargerFirmware.blockedModal.alreadyUpdated.description':
    'Je laadpaal heeft al de nieuwste firmware.',
  'chargerFirmware.blockedModal.notSupported.title': 'Oeps! Er ging iets mis',
  'chargerFirmware.blockedModal.notSupported.description':
    'Je kunt de firmware van deze laadpaal niet met deze app bijwerken. Vraag het na bij de fabrikant.',
  'chargerFirmware.blockedModal.chargeInProgress.title': 'Oeps! Je auto laadt nog',
  'chargerFirmware.blockedModal.chargeInProgress.description':
    'Zo te zien laadt er nu een auto aan je laadpaal',
  'chargerFirmware.blockedModal.chargeInProgress.fix':
    'Probeer het opnieuw als het laden klaar is.',
  'chargerFirmware.blockedModal.chargerOffline.title': 'Oeps! Je laadpaal is offline',
  'chargerFirmware.blockedModal.chargerOffline.description':
    'Zo te zien is je laadpaal nu offline.',
  'chargerFirmware.blockedModal.chargerOffline.fix':
    'Controleer of je laadpaal internet heeft en probeer het opnieuw.',
  'chargerFirmware.blockedModal.unknown.title': 'Oeps! Er ging iets mis',
  'chargerFirmware.blockedModal.unknown.description': 'We konden de firmware-update niet starten.',
  'chargerFirmware.blockedModal.unknown.fix':
    'Controleer of je laadpaal online is en niet laadt, of probeer het later opnieuw.',
  'chargerFirmware.blockedModal.tryAgainCTA': 'Opnieuw proberen',
  'chargerFirmware.failedModal.canRetry.title': 'Oeps! De update is mislukt',
  'chargerFirmware.failedModal.canRetry.description':
    'We konden je firmware niet bijwerken. Je kunt het opnieuw proberen.',
  'chargerFirmware.failedModal.cannotRetry.title': 'Oeps! De update is mislukt',
  'chargerFirmware.failedModal.cannotRetry.description':
    'We konden je firmware niet bijwerken. Probeer het later opnieuw of neem contact op met de fabrikant.',
  'chargerFirmware.firmwareUpdateSnackbars.newUpdate':
    '<p><span>Update voor je laadpaal</span><br/>Tik om je firmware bij te werken.</p>',
  'chargerFirmware.firmwareUpdateSnackbars.dismissed':
    '<p><span>Update uitgesteld!</span><br/>Je vindt de update bij ‘Instellingen > Laadpaal thuis > Je laadpaal’.</p>',
  'chargerFirmware.blockedModal.alreadyUpdated.fix': 'Je hoeft niets te doen.',
  'chargerFirmware.blockedModal.notSupported.fix':
    'Werk de firmware bij in de app van je laadpaalmerk.',
  'chargerLockSettings.title': 'Zet je laadpaal op slot',
  'chargerLockSettings.description':
    'Met het laadpaalslot voorkom je dat anderen je laadpaal gebruiken.',
  'chargerLockSettings.titleChargerLockSwitch': 'Laadpaalslot',
  'chargerLockSettings.titleSmartLock': 'Slim slot',
  'chargerLockSettings.descriptionSmartLock': 'Gaat open voor slim laden en Boost',
  'chargerLockSettings.titleHolidayLock': 'Vakantieslot',
  'chargerLockSettings.descriptionHolidayLock': 'Blokkeert al het laden',
  'chargerLockSettings.info':
    'Zonder internetverbinding kan je laadpaal niet op slot. Het kan even duren voordat je laadpaal op slot gaat of opengaat.',
};
