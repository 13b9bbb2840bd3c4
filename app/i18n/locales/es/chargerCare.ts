/*
 * Supplies the Spanish wording for a charger's security log, its firmware updates and its lock
 * settings, as one flat object from dotted key to text. The English table is imported as a type
 * only, so it sets which keys must exist here but brings no English text along at run time.
 * Nothing is computed: a caller picks a key and gets the string, with markers such as %{date}
 * still in it to be filled in later. Strings that reach the table read by es-US.ts are reworded
 * there word by word, so a change here can change the American Spanish text too.
 */
import type { chargerCare as english } from '../en/chargerCare';

/**
 * The Record type makes a missing key or one unknown to English a type error, but it checks no
 * text, so a lost %{version} or an unclosed span goes unnoticed. Log events come in pairs: each
 * suffix under logTitle also stands under logDescription, and both need the same spelling. The two
 * authentication events share the title 'Autenticación fallida', so only the description tells
 * which side was refused. The tamper text has one form with %{date} and %{time} and one with
 * neither. Progress words such as 'Programada' and 'Instalada' are feminine to agree with
 * 'actualización'. Entry order has no effect on lookup by key.
 */
export const chargerCare: Record<keyof typeof english, string> = {
  'chargerLogs.navTitle': 'Registro del cargador',
  'chargerLogs.screenTitle': 'Registro del cargador',
  'chargerLogs.emptyTitle': 'No hay registros',
  'chargerLogs.emptyDescription':
    'Puede que tu cargador aún no envíe registros, o que no hayamos recibido ninguno.',
  'chargerLogs.error': 'Ahora mismo no podemos obtener el registro de seguridad.',
  'chargerLogs.snackbars.tamperDetectionActivated':
    'Se ha activado la detección de manipulación de tu cargador',
  'chargerLogs.modals.tamper.title': 'Detección de manipulación activada',
  'chargerLogs.modals.tamper.activatedWithTime':
    'La detección de manipulación de tu cargador se activó el %{date} a las %{time}.',
  'chargerLogs.modals.tamper.activated':
    'Se ha activado la detección de manipulación de tu cargador.',
  'chargerLogs.modals.tamper.explainer':
    'Ocurre cuando alguien intenta quitar la tapa del cargador.',
  'chargerLogs.modals.tamper.action': 'Si no has sido tú, comprueba que todo está bien.',
  'chargerLogs.modals.tamper.cta': 'Ver el registro',
  'chargerLogs.logTitle.FirmwareUpdated': 'Firmware actualizado',
  'chargerLogs.logTitle.FailedToAuthenticateAtCentralSystem': 'Autenticación fallida',
  'chargerLogs.logTitle.CentralSystemFailedToAuthenticate': 'Autenticación fallida',
  'chargerLogs.logTitle.SettingSystemTime': 'Hora del sistema cambiada',
  'chargerLogs.logTitle.StartupOfTheDevice': 'Encendido',
  'chargerLogs.logTitle.ResetOrReboot': 'Reiniciado',
  'chargerLogs.logTitle.SecurityLogWasCleared': 'Registro de seguridad borrado',
  'chargerLogs.logTitle.ReconfigurationOfSecurityParameters': 'Cambio en la seguridad',
  'chargerLogs.logTitle.MemoryExhaustion': 'Memoria casi llena',
  'chargerLogs.logTitle.InvalidMessages': 'Mensaje no válido',
  'chargerLogs.logTitle.AttemptedReplayAttacks': 'Intento de ataque',
  'chargerLogs.logTitle.TamperDetectionActivated': 'Detección de manipulación',
  'chargerLogs.logTitle.InvalidFirmwareSignature': 'Firma del firmware no válida',
  'chargerLogs.logTitle.InvalidFirmwareSigningCertificate': 'Certificación del firmware no válida',
  'chargerLogs.logTitle.InvalidCentralSystemCertificate': 'Firmware sin verificar',
  'chargerLogs.logTitle.InvalidChargePointCertificate': 'Certificado del firmware no válido',
  'chargerLogs.logTitle.InvalidTLSVersion': 'Versión de TLS demasiado antigua',
  'chargerLogs.logTitle.InvalidTLSCipherSuite': 'TLS no permitido',
  'chargerLogs.logDescription.FirmwareUpdated': 'Se ha actualizado el firmware del cargador.',
  'chargerLogs.logDescription.FailedToAuthenticateAtCentralSystem':
    'El sistema central ha rechazado el acceso del cargador.',
  'chargerLogs.logDescription.CentralSystemFailedToAuthenticate':
    'El sistema central no ha podido identificarse ante el cargador.',
  'chargerLogs.logDescription.SettingSystemTime': 'Se ha ajustado el reloj del cargador.',
  'chargerLogs.logDescription.StartupOfTheDevice': 'El cargador se ha encendido.',
  'chargerLogs.logDescription.ResetOrReboot': 'El cargador se ha restablecido o reiniciado.',
  'chargerLogs.logDescription.SecurityLogWasCleared':
    'Se ha borrado el registro de seguridad del cargador.',
  'chargerLogs.logDescription.ReconfigurationOfSecurityParameters':
    'Se han cambiado ajustes de seguridad del cargador, como las claves o el perfil de seguridad.',
  'chargerLogs.logDescription.MemoryExhaustion': 'La memoria del cargador está casi llena.',
  'chargerLogs.logDescription.InvalidMessages':
    'El cargador ha recibido mensajes que no puede leer.',
  'chargerLogs.logDescription.AttemptedReplayAttacks':
    'El cargador ha recibido un mensaje que ya se había enviado.',
  'chargerLogs.logDescription.TamperDetectionActivated': 'Se ha activado el sensor de manipulación',
  'chargerLogs.logDescription.InvalidFirmwareSignature':
    'La firma del firmware nuevo no es válida.',
  'chargerLogs.logDescription.InvalidFirmwareSigningCertificate':
    'El certificado con el que se firma el firmware nuevo no es válido.',
  'chargerLogs.logDescription.InvalidCentralSystemCertificate':
    'El certificado del sistema central no es válido.',
  'chargerLogs.logDescription.InvalidChargePointCertificate':
    'El certificado del cargador no es válido.',
  'chargerLogs.logDescription.InvalidTLSVersion':
    'La conexión ha usado una versión de TLS no permitida.',
  'chargerLogs.logDescription.InvalidTLSCipherSuite':
    'La conexión ha usado un cifrado no permitido.',
  'chargerFirmware.firmwareListItem': 'Firmware',
  'chargerFirmware.firmwareUpdateAvailable': 'Actualización disponible',
  'chargerFirmware.firmwareUpdateFailed': 'La actualización ha fallado',
  'chargerFirmware.upToDate': 'Al día',
  'chargerFirmware.snackBars.updateStarted':
    '¡Ha empezado la actualización! Puedes salir de la app, pero mantén el cargador conectado a internet y sin enchufar.',
  'chargerFirmware.snackBars.updateSuccessful': '¡Tu firmware está al día!',
  'chargerFirmware.snackBars.updateFailed':
    'No hemos podido terminar la actualización del firmware',
  'chargerFirmware.progress.IDLE': 'Preparando...',
  'chargerFirmware.progress.SCHEDULED': 'Programada...',
  'chargerFirmware.progress.IN_PROGRESS': 'Instalando...',
  'chargerFirmware.progress.RETRYING': 'Instalando...',
  'chargerFirmware.progress.SUCCESS': 'Instalada',
  'chargerFirmware.progress.FAILURE': 'Ha fallado',
  'chargerFirmware.firmwareUpdateModal.title': 'Hay una actualización del firmware',
  'chargerFirmware.firmwareUpdateModal.version': 'Versión %{version}',
  'chargerFirmware.firmwareUpdateModal.description': 'Recomendamos esta actualización a todos',
  'chargerFirmware.firmwareUpdateModal.estimatedTime': 'Tarda entre 10 y 30 minutos',
  'chargerFirmware.firmwareUpdateModal.cta': 'Actualizar',
  'chargerFirmware.blockedModal.alreadyUpdated.title': 'Ya está al día',
  'chargerFirmware.blockedModal.alreadyUpdated.description':
    'El firmware de tu cargador ya está actualizado.',
  'chargerFirmware.blockedModal.notSupported.title': '¡Vaya! Algo ha ido mal',
  'chargerFirmware.blockedModal.notSupported.description':
    'Tu cargador no se puede actualizar desde esta app. Consulta con el fabricante.',
  'chargerFirmware.blockedModal.chargeInProgress.title': '¡Vaya! Hay una carga en curso',
  'chargerFirmware.blockedModal.chargeInProgress.description':
    'Tu cargador está cargando el coche ahora mismo',
  'chargerFirmware.blockedModal.chargeInProgress.fix':
    'Inténtalo de nuevo cuando termine la carga.',
  'chargerFirmware.blockedModal.chargerOffline.title': '¡Vaya! Tu cargador está sin conexión',
  'chargerFirmware.blockedModal.chargerOffline.description':
    'Parece que tu cargador no está conectado.',
  'chargerFirmware.blockedModal.chargerOffline.fix':
    'Comprueba que está conectado a internet e inténtalo de nuevo.',
  'chargerFirmware.blockedModal.unknown.title': '¡Vaya! Algo ha ido mal',
  'chargerFirmware.blockedModal.unknown.description': 'No hemos podido empezar la actualización.',
  'chargerFirmware.blockedModal.unknown.fix':
    'Comprueba que tu cargador está en línea y no está cargando, o inténtalo más tarde.',
  'chargerFirmware.blockedModal.tryAgainCTA': 'Intentar de nuevo',
  'chargerFirmware.failedModal.canRetry.title': '¡Vaya! La actualización ha fallado',
  'chargerFirmware.failedModal.canRetry.description':
    'No hemos podido terminar la actualización del firmware. Puedes intentarlo de nuevo.',
  'chargerFirmware.failedModal.cannotRetry.title': '¡Vaya! La actualización ha fallado',
  'chargerFirmware.failedModal.cannotRetry.description':
    'No hemos podido terminar la actualización del firmware. Inténtalo más tarde o consulta con el fabricante.',
  'chargerFirmware.firmwareUpdateSnackbars.newUpdate':
    '<p><span>Actualización del cargador disponible</span><br/>Toca para actualizar el firmware.</p>',
  'chargerFirmware.firmwareUpdateSnackbars.dismissed':
    '<p><span>¡Actualización aplazada!</span><br/>La encontrarás en «Ajustes > Cargador > Tu cargador».</p>',
  'chargerFirmware.blockedModal.alreadyUpdated.fix': 'No tienes que hacer nada.',
  'chargerFirmware.blockedModal.notSupported.fix': 'Actualízalo en la app del fabricante.',
  'chargerLockSettings.title': 'Bloquea tu cargador',
  'chargerLockSettings.description':
    'Para evitar usos no autorizados, el bloqueo desactiva tu cargador.',
  'chargerLockSettings.titleChargerLockSwitch': 'Bloqueo del cargador',
  'chargerLockSettings.titleSmartLock': 'Bloqueo inteligente',
  'chargerLockSettings.descriptionSmartLock': 'Se desbloquea para la carga inteligente y Boost',
  'chargerLockSettings.titleHolidayLock': 'Bloqueo de vacaciones',
  'chargerLockSettings.descriptionHolidayLock': 'Desactiva todas las cargas',
  'chargerLockSettings.info':
    'Sin internet, tu cargador no se puede bloquear. Puede tardar un poco en responder al bloquearlo o desbloquearlo.',
};
