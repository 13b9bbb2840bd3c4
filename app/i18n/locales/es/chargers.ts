/*
 * Holds the Spanish text for finding, connecting and inspecting a home charger, from general
 * prompts and wifi errors to the steps for single brands. Control never passes through it: screens
 * look strings up by key, and the English table serves only as the type that fixes the set of
 * keys. Several strings carry HTML tags, links or \n breaks, which whatever displays them has to
 * handle. When a string passes through translateText in es-US.ts, its tags and markers are scanned
 * as words too, and they stay intact because none of their letter runs is an entry in WORDS.
 */
import type { chargers as english } from '../en/chargers';

/**
 * Formats are repeated across strings and no type ties them together. EO shows XX-12345, which is
 * 2 letters, a hyphen and 5 digits, hence the 8 characters its error asks for; the general
 * placeholder 012345678901 matches '12 dígitos', and the JuiceBox length of 28 stands in both
 * description and error. Change such copies together. The closing space in manual1 matters, since
 * 'con este ' reads on into 'enlace' from manual2; the Wallbox intro does the same before its link
 * text. For American Spanish, 'Introduce' is looked up as 'introduce', found as 'ingresa' and
 * capitalized to 'Ingresa'.
 */
export const chargers: Record<keyof typeof english, string> = {
  'chargerConfirmScreen.headline': 'Hemos configurado tu',
  'chargerConfirmScreen.headlinePending': 'Estamos configurando tu',
  'chargerConfirmScreen.serialNumber': 'Número de serie',
  'chargerConfirmScreen.manufacturer': 'Fabricante',
  'chargerConfirmScreen.model': 'Modelo',
  'confirmChargerEmail.title': 'Buscando tu cargador…',
  'confirmChargerEmail.description':
    'Tu instalador registró el cargador con un correo electrónico.\n\nNo encontramos ningún cargador asociado a',
  'confirmChargerEmail.differentEmailButton': 'Usé otro correo',
  'confirmChargerEmail.correctEmailButton': 'Este correo es correcto',
  'howYouChargeScreen.titleOptional': '¿Cómo cargas en casa? (opcional)',
  'howYouChargeScreen.titleRequired': '¿Cómo cargas en casa?',
  'howYouChargeScreen.description': '',
  'howYouChargeScreen.placeholder': 'p. ej., marca y modelo del cargador',
  'howYouChargeScreen.inputNotProvided': 'Dinos cómo cargas en casa',
  'chargeNotSupportedScreen.title': 'Lo sentimos, aún no admitimos ese cargador',
  'chargeNotSupportedScreen.description':
    'Trabajamos para admitir más cargadores y más coches.\n\n ¿Crees que es un error? Nuestro equipo de soporte puede ayudarte.',
  'chargeNotSupportedScreen.buttonSupport': 'Contactar con soporte',
  'chargeNotSupportedScreen.buttonMoreInfo': 'Saber más',
  'chargeNotSupportedScreen.emailSubject': 'Configuración: cargador no admitido',
  'chargeNotSupportedScreen.emailBody':
    '\n\n-------\nIndícanos:\n• La marca y el modelo de tu cargador\n• El nombre de tu instalador\n• Tu domicilio y código postal\n\nSi hay una avería, contacta con tu instalador o con el fabricante.',
  'chargeNotFoundScreen.title': 'No encontramos tu cargador',
  'chargeNotFoundScreen.description':
    'La carga inteligente solo funciona con el cargador conectado. Revisa su señal o su conexión a internet, o contacta con nuestro equipo de soporte.',
  'chargeNotFoundScreen.descriptionEO':
    'Revisa el correo y el número de serie. Con la flecha de arriba a la izquierda vuelves a las pantallas anteriores. También puedes contactar con nuestro equipo de soporte.',
  'chargeNotFoundScreen.descriptionWiFi':
    'Tu cargador no se ha conectado a tu wifi. Revisa la contraseña y que tu red use 2,4 GHz.',
  'chargeNotFoundScreen.descriptionWallbox':
    'La carga inteligente solo funciona con el cargador conectado. Revisa el número de serie y la señal o la conexión a internet.',
  'chargeNotFoundScreen.descriptionConnectedCar':
    'No te preocupes: como has conectado la cuenta de tu coche, podemos cargarlo de forma inteligente. Nuestro equipo de soporte puede ayudarte a conectar el cargador.',
  'chargeNotFoundScreen.buttonSupport': 'Contactar con soporte',
  'chargeNotFoundScreen.buttonSetupGuide': 'Guía de configuración',
  'chargeNotFoundScreen.buttonTryAgain': 'Intentar de nuevo',
  'chargeNotFoundScreen.emailSubject': 'Configuración: cargador no encontrado',
  'chargeNotFoundScreen.emailBody':
    '\n\n-------\nIndícanos:\n• El número de serie de tu cargador\n• El nombre de tu instalador\n• Tu domicilio y código postal\n\nSi hay una avería, contacta con tu instalador o con el fabricante.',
  'chargeNotFoundScreen.tryAgain': 'Intentar de nuevo',
  'howYouChargeAtHomeScreen.titleOptional': 'Conecta tu cargador (opcional)',
  'howYouChargeAtHomeScreen.titleRequired': 'Conecta tu cargador',
  'howYouChargeAtHomeScreen.descriptionOptional':
    'La carga inteligente también funciona sin este paso.',
  'howYouChargeAtHomeScreen.descriptionRequired':
    'Así tu coche carga cuando la energía es más barata.',
  'howYouChargeAtHomeScreen.homeChargerButton': 'Conectar un cargador',
  'chargerEmailScreen.title': 'Introduce el correo que diste a tu instalador',
  'chargerEmailScreen.titleEO': 'Introduce el correo que usas en la app de EO',
  'chargerEmailScreen.description': 'Lo usaremos para buscar tu cargador en nuestro sistema. ',
  'chargerEmailScreen.note':
    'Si lo encontramos, tu cuenta seguirá con el correo con el que has iniciado sesión en esta app.',
  'chargerEmailScreen.placeholder': 'Correo electrónico',
  'chargerEmailScreen.invalidEmail': 'El correo «%{input}» no es válido',
  'chargerListScreen.navTitle': 'Elige la marca',
  'chargerListScreen.footerTitle': 'Tengo otro',
  'chargerListScreen.beta': 'BETA',
  'evseModelListScreen.navTitle': 'Elige el modelo',
  'chargerDetails.title': 'Cargador',
  'chargerDetails.status': 'Estado',
  'chargerDetails.lastContacted': 'Último contacto',
  'chargerDetails.idNumber': 'ID',
  'chargerDetails.serialNumber': 'Número de serie',
  'chargerDetails.manufacturer': 'Fabricante',
  'chargerDetails.model': 'Modelo',
  'chargerDetails.online': 'En línea',
  'chargerDetails.offline': 'Sin conexión',
  'chargerDetails.enrolled': 'Registrado',
  'chargerDetails.partnerText': 'El socio de tu cargador',
  'chargerDetails.pending': 'Pendiente',
  'chargerDetails.pendingExplanation': '¿Por qué está pendiente?',
  'chargerDetails.pendingExplanationBody':
    'El cargador puede tardar hasta 72 horas en aparecer «en línea» y en mostrar datos en la app. Te avisaremos cuando esté conectado.',
  'findChargePoint.title': 'Busca tu cargador ChargePoint',
  'findChargePoint.description':
    'Gracias por autorizar a %{appName} a conectarse a tu cuenta de ChargePoint. Ahora busca y conecta tu cargador para empezar.',
  'findChargePoint.button': 'Buscar cargador',
  'confirmChargerSerialNumber.title': 'Introduce el número de serie de tu cargador',
  'confirmChargerSerialNumber.titleEO': 'Introduce el número de serie de tu cargador EO',
  'confirmChargerSerialNumber.titleSyncEV': 'Introduce el ID de tu cargador BG SyncEV',
  'confirmChargerSerialNumber.description':
    'Para conectarlo, introduce el número de serie del cargador.',
  'confirmChargerSerialNumber.descriptionEO':
    'Lo usaremos para buscar tu cargador en nuestro sistema. El formato es XX-12345',
  'confirmChargerSerialNumber.descriptionSyncEV':
    'Lo usaremos para buscar tu cargador en nuestro sistema.',
  'confirmChargerSerialNumber.placeholder': '012345678901',
  'confirmChargerSerialNumber.placeholderEO': 'XX-12345',
  'confirmChargerSerialNumber.placeholderSyncEV': 'ABCD1234',
  'confirmChargerSerialNumber.invalidSerial': 'Introduce 12 dígitos',
  'confirmChargerSerialNumber.invalidSerialEO': 'Introduce 8 caracteres',
  'confirmChargerSerialNumber.invalidSerialSyncEV': 'Introduce el número de serie completo',
  'confirmChargerSerialNumber.note':
    'El número de serie está abajo a la derecha del cargador o en la app de ChargePoint, en «Settings > About your Charger»',
  'confirmChargerSerialNumber.noteEO': 'El número de serie de EO está en la tapa del cargador.',
  'confirmChargerSerialNumber.noteSyncEV':
    'El ID de tu cargador BG SyncEV está en el manual o en la caja.',
  'confirmChargerSerialNumber.button': 'Buscar cargador',
  'chargePointPermissions.title': 'Conecta tu ChargePoint',
  'chargePointPermissions.description': 'Para la carga inteligente, tienes que',
  'chargePointPermissions.itemLoginTitle': 'Iniciar sesión en ChargePoint',
  'chargePointPermissions.itemLoginInfo': 'Irás a la app o la web de ChargePoint',
  'chargePointPermissions.itemAuthoriseTitle': 'Autorizar a %{appName}',
  'chargePointPermissions.itemAuthoriseInfo': 'Danos acceso a tu cargador ChargePoint',
  'chargePointPermissions.itemReturnTitle': 'Volver a %{appName}',
  'chargePointPermissions.itemReturnInfo': 'Después, busca tu cargador y empieza a cargar',
  'chargePointPermissions.supportNote':
    '<p>Por ahora solo admitimos cargadores de ChargePoint, Inc en EE. UU.</p><p><u>¿No estás en EE. UU.?</u></p>',
  'chargePointPermissions.button': 'Entrar en ChargePoint',
  'chargerOfflineModal.lastContacted': 'Último contacto: %{time}',
  'chargerOfflineModal.title': 'Tu cargador ha perdido la conexión',
  'chargerOfflineModal.text':
    'Apaga el cargador, espera 30 segundos y enciéndelo de nuevo.\n\nSi no se arregla, contacta con tu instalador o con el fabricante.',
  'chargerOfflineModal.buttonTitle': 'Solucionar el problema',
  'wifiPermissions.permissionsText':
    'Necesitamos tu ubicación exacta para conectar y configurar el cargador. Actívala en los ajustes de tu dispositivo.',
  'wifiErrors.locationServicesOff':
    'Necesitamos tu ubicación para buscar redes. Actívala en los ajustes.',
  'wifiErrors.couldNotConnect': 'No se ha encontrado la red. Puede que el nombre no sea correcto',
  'wifiErrors.passphraseIncorrect':
    'La contraseña no es correcta, o tu dispositivo tiene esta red guardada con otra contraseña',
  'wifiErrors.userDenied': 'Tenemos que conectarnos a tu wifi para configurar el cargador',
  'wifiErrors.wifiOff': 'El wifi de tu móvil está apagado. Enciéndelo e inténtalo de nuevo.',
  'wifiErrors.timedOut':
    'Tu móvil no se ha conectado a tiempo. Revisa la contraseña, inténtalo de nuevo y acepta cuando el móvil te pregunte.',
  'wifiErrors.waitBeforeRefreshingTitle': 'Espera un momento',
  'wifiErrors.waitBeforeRefreshing':
    'Has llegado al límite de búsquedas. Espera unos 2 minutos e inténtalo de nuevo',
  'wifiErrors.unexpectedError': 'Ha ocurrido un error inesperado',
  'wifiErrors.ok': 'OK',
  'smartenIt.pairing.title': 'Pon SmartenIt en modo de emparejamiento',
  'smartenIt.pairing.description1': 'Enciende tu VedidOrur y pulsa el botón SET 9 veces seguidas.',
  'smartenIt.pairing.description2': 'Después, toca «Continuar»',
  'smartenIt.pairing.info':
    'No pulses el botón SET más de 9 veces seguidas. Espera 3 segundos antes de volver a intentarlo.',
  'smartenIt.pairing.cta': 'Continuar',
  'smartenIt.pairing.connecting.title': '¡Ya casi está!',
  'smartenIt.pairing.connecting.subtitle':
    'Estamos conectando con tu cargador VedidOrur. Tardará 1 minuto, más o menos.',
  'smartenIt.pairing.configuring.title': '¡Ya casi está!',
  'smartenIt.pairing.configuring.subtitle':
    'Estamos configurando tu cargador VedidOrur. Tardará 1 minuto, más o menos.',
  'smartenIt.pairing.finding.title': 'Buscando el cargador en el sistema...',
  'smartenIt.pairing.finding.subtitle':
    'Estamos buscando tu cargador. Tardará 1 minuto, más o menos.',
  'smartenIt.chargerNetworkingFailure.title': 'Intentando conectar tu cargador...',
  'smartenIt.chargerNetworkingFailure.description':
    'Ha habido un problema técnico al conectar VedidOrur al wifi.\nInténtalo de nuevo.',
  'smartenIt.chargerNetworkingFailure.cta': 'Intentar de nuevo',
  'smartenIt.chargerNetworkingFailure.or': 'o',
  'smartenIt.chargerNetworkingFailure.manual1': 'Configura el wifi a mano con este ',
  'smartenIt.chargerNetworkingFailure.manual2': 'enlace',
  'smartenIt.selectWiFi.title': 'Elige tu red wifi',
  'smartenIt.selectWiFi.description':
    'Usaremos tu red wifi segura para conectar más adelante el cargador VedidOrur.',
  'smartenIt.selectWiFi.info':
    'Tu cargador solo se conecta a redes de 2,4 GHz con contraseña. No puede usar redes de 5 GHz.',
  'smartenIt.selectWiFi.cta': 'Actualizar',
  'smartenIt.selectWiFi.networkNotFound': '¿No encuentras tu red?',
  'smartenIt.selectWiFi.empty': 'No hay redes seguras',
  'smartenIt.selectWiFi.errorTitle': 'La búsqueda de redes ha fallado',
  'smartenIt.selectWiFi.errorSubtitle': 'Introduce los datos del wifi a mano',
  'smartenIt.helpCard.gotIt': 'Entendido',
  'smartenIt.helpCard.contactSupport': 'Contactar con soporte',
  'smartenIt.helpCard.email.subject': 'Red del cargador VedidOrur no encontrada',
  'smartenIt.helpCard.email.body': 'No encuentro mi red wifi en la app',
  'smartenIt.cannotFindNetworkCard.title': '¿No encuentras tu red?',
  'smartenIt.cannotFindNetworkCard.body':
    '<p>Tu cargador solo se conecta a redes de 2,4 GHz con contraseña.</p><ul><li>En Android, permite el acceso a la ubicación</li><li>Comprueba la cobertura wifi junto al cargador</li><li>Si hace falta, instala un repetidor de 2,4 GHz</li><li>Apaga y enciende el router</li></ul>',
  'smartenIt.wifiDetailsErrorCard.title': '¿Problemas con la contraseña?',
  'smartenIt.wifiDetailsErrorCard.body':
    '<p>Comprueba que has elegido la red correcta y que la contraseña no tiene errores. Distingue mayúsculas y minúsculas.</p>',
  'smartenIt.passwordEntry.title': 'Introduce los datos de tu wifi',
  'smartenIt.passwordEntry.networkName': 'Nombre de la red',
  'smartenIt.passwordEntry.networkNameInvalid': 'Introduce el nombre de la red',
  'smartenIt.passwordEntry.password': 'Contraseña',
  'smartenIt.passwordEntry.passwordInvalid':
    'Contraseña incorrecta. Distingue mayúsculas y minúsculas',
  'smartenIt.passwordEntry.info':
    'Tu cargador solo se conecta a redes de 2,4 GHz con contraseña. No puede usar redes de 5 GHz.',
  'smartenIt.passwordEntry.next': 'Siguiente',
  'smartenIt.passwordEntry.processing.title': '¡Ya casi está!',
  'smartenIt.passwordEntry.processing.subtitle':
    'Estamos comprobando tu red wifi. Tardará unos segundos.',
  'smartenIt.passwordEntry.validated.title': '¡Wifi comprobado!',
  'smartenIt.passwordEntry.validated.subtitle':
    'Toca «Continuar» para emparejar el cargador VedidOrur con tu wifi.',
  'smartenIt.passwordEntry.validated.cta': 'Continuar',
  'smartenIt.passwordEntry.tryAgain': 'Intentar de nuevo',
  'smartenIt.passwordEntry.help': 'Ayuda',
  'smartenIt.passwordEntry.error':
    'Revisa cómo está escrito y que la red sea de 2,4 GHz y con contraseña.',
  'easee.pairing.title': 'Inicia sesión en tu cuenta de Easee',
  'easee.pairing.username': 'Usuario o correo de Easee',
  'easee.pairing.password': 'Contraseña de Easee',
  'easee.pairing.usernameInvalid': 'Revisa tu usuario',
  'easee.pairing.passwordInvalid': 'Revisa tu contraseña',
  'easee.pairing.disclaimer':
    'No guardamos tus datos de acceso a Easee. Solo se usan esta vez para vincular tu cargador con %{appName}.',
  'easee.pairing.next': 'Siguiente',
  'easee.pairing.tryAgain': 'Intentar de nuevo',
  'easee.pairing.apiError': 'Ha habido un problema al conectar con Easee. Inténtalo de nuevo',
  'easee.selectCharger.multipleChargers.title': 'Hemos encontrado varios cargadores Easee',
  'easee.selectCharger.multipleChargers.explained':
    'Elige el cargador que quieres conectar a %{appName}. Puedes buscar el ID de abajo en tu app de Easee.',
  'easee.selectCharger.notFound.title': 'No hemos encontrado tu cargador Easee',
  'easee.selectCharger.notFound.explained':
    'Comprueba que has entrado en la cuenta de Easee correcta y que tu cargador está asociado a ella.',
  'easee.selectCharger.apiError.title': 'No hemos podido conectar con Easee',
  'easee.selectCharger.apiError.explained':
    'Ha habido un problema con tu cuenta de Easee. Comprueba que el cargador está configurado en Easee y que los datos son correctos.',
  'easee.selectCharger.next': 'Siguiente',
  'easee.selectCharger.back': 'Atrás',
  'enelX.continueButtonText': 'Continuar',
  'enelX.intro.boldText': 'Para conectarlo, necesitamos tu ID de JuiceBox.',
  'enelX.intro.description':
    'Con el ID conectamos tu cargador, seguimos los datos de carga y empezamos y paramos las cargas.',
  'enelX.intro.title': 'Conecta tu cargador Enel X',
  'enelX.idForm.description':
    'El ID de JuiceBox tiene 28 dígitos y está en un lateral del cargador.',
  'enelX.idForm.inputHelp': 'También está en la app Enel X JuiceNet, en «Device Settings».',
  'enelX.idForm.invalidInput': 'Introduce 28 dígitos',
  'enelX.idForm.idPlaceholder': 'ID de JuiceBox',
  'enelX.idForm.title': 'Introduce el ID de JuiceBox de tu cargador',
  'wallbox.intro.title': 'Conecta tu cargador Wallbox',
  'wallbox.intro.description':
    'Para conectar el cargador, primero introduce nuestra URL de OCPP en los ajustes de la app de Wallbox. ',
  'wallbox.intro.descriptionLink': 'Consulta la guía aquí',
  'wallbox.intro.ocppInfo': 'Copia nuestra URL de OCPP',
  'wallbox.introConfirmation.title': 'Antes de continuar, comprueba que en la app de Wallbox has:',
  'wallbox.introConfirmation.check1': 'Configurado el cargador',
  'wallbox.introConfirmation.check2': 'Introducido nuestra URL en el campo OCPP',
  'wallbox.introConfirmation.button': 'Hecho',
  'wallbox.serialEntryPage.title': 'Introduce el número de serie de tu cargador Wallbox',
  'wallbox.serialEntryPage.description': 'Lo usaremos para buscar tu cargador.',
  'wallbox.serialEntryPage.inputPlaceholder': 'Introduce el número de serie',
  'wallbox.serialEntryPage.invalidTextInput': 'Introduce un número de serie válido.',
  'wallbox.serialEntryPage.note':
    'El número de serie (SN) tiene al menos seis dígitos y está en el lado izquierdo del cargador.',
  'wallbox.serialEntryPage.buttonText': 'Comprobar número de serie',
  'zaptec.setup.title': 'Configura tu cargador Zaptec',
  'zaptec.setup.description':
    '<p>Tu cargador debe estar instalado y en línea. ¿Necesitas ayuda? Consulta <a href="%{zaptecSupportURL}">la guía de configuración</a>.</p>',
  'zaptec.grant.title': 'Da acceso',
  'zaptec.grant.description':
    '<p>Danos acceso a tu cargador en <a href="https://portal.zaptec.example/access?partner=orvane">el portal de Zaptec</a>.</p>',
  'zaptec.connect.title': 'Conecta tu cargador',
  'zaptec.connect.step1': 'Paso 1',
  'zaptec.connect.step1Instructions': 'Abre la app de Zaptec y elige tu cargador.',
  'zaptec.connect.step2': 'Paso 2',
  'zaptec.connect.step2Instructions':
    '<p>Entra en <a href="https://portal.zaptec.example">el portal de Zaptec</a> y sigue <a href="%{zaptecConnectionGuide}">la guía de conexión</a>.</p>',
  'zaptec.modal.title': 'Antes de empezar',
  'zaptec.modal.check1': 'Tu cargador está instalado',
  'zaptec.modal.check2': 'Tu cargador está en línea',
  'zaptec.modal.check3': 'Tienes una cuenta de Zaptec',
  'zaptec.serialNumber.title': 'Introduce el número de serie de tu cargador Zaptec',
  'zaptec.serialNumber.description': 'Lo usaremos para buscar tu cargador.',
  'zaptec.serialNumber.inputPlaceholder': 'Introduce el número de serie',
  'zaptec.serialNumber.invalidTextInput': 'Introduce un número de serie válido.',
  'zaptec.serialNumber.note':
    'El número de serie está en la parte de abajo del cargador. Tiene 9 caracteres y empieza por Z.',
  'zaptec.serialNumber.button': 'Comprobar número de serie',
  'zaptec.buttonTitle': 'Continuar',
};
