/*
 * Provides the Spanish text of the dashboard and what surrounds it: charging states, tab labels,
 * short snackbar notices, and the rating, summary, feature and notification dialogs. The keys come
 * from the English table through a type-only import, so a key is added there first and then here.
 * Values are fixed strings, and live data such as times, prices or a car's make enters only by
 * replacing %{...} markers after lookup. Many notices wrap their lead phrase in a span inside a
 * paragraph, so they need a display that understands that markup, while others are plain text.
 */
import type { dashboard as english } from '../en/dashboard';

/**
 * Keys ending in HideGreen repeat a neighbouring text without its environmental claim, so an edit
 * to one usually belongs in both. Marker names must stay as the caller supplies them, since the
 * string type does not check them. In '%{maxChargePct} %' the last sign is literal text: 80 gives
 * '80 %', so the caller passes the bare number. Likewise %{hours} and %{minutes} of 1 and 5 give
 * '1 h 5 min'. Avoid marker names that are WORDS entries: translateText would turn %{coche} into
 * %{carro}, and the value would no longer match. It also turns 'horas valle' into 'horas no pico'.
 */
export const dashboard: Record<keyof typeof english, string> = {
  'dashboardScreen.welcomeTitle': 'Te damos la bienvenida a tu panel',
  'dashboardScreen.welcomeText':
    'Aquí controlas la carga de tu coche y ves cómo va.\n\nTe hemos preparado un coche de demo para que lo pruebes.',
  'dashboardScreen.smartChargingTitle': 'La carga inteligente ahorra dinero y cuida el planeta',
  'dashboardScreen.smartChargingTitleHideGreen': 'La carga inteligente ahorra dinero',
  'dashboardScreen.smartChargingText':
    'Si tu coche está enchufado en casa, lo cargaremos de forma inteligente y estará listo cuando lo necesites.',
  'dashboardScreen.boostInfoTitle': 'Boost para cargar ya',
  'dashboardScreen.boostInfoText':
    'El botón Boost se salta el horario inteligente y empieza a cargar enseguida. Puede que la energía no sea la más barata ni la más verde.',
  'dashboardScreen.boostInfoTextHideGreen':
    'El botón Boost se salta el horario inteligente y empieza a cargar enseguida. Puede que la energía no sea la más barata.',
  'dashboardScreen.historyInfoTitle': 'Sigue tu historial de cargas',
  'dashboardScreen.historyInfoText':
    'Hemos rellenado el historial de tu coche de demo.\n\nÉchale un vistazo y sal de la demo para crear una cuenta.',
  'dashboardScreen.historyInfoButtonTitle': 'Terminar la visita',
  'dashboardScreen.enableSmartCharging':
    '<p>Para cargar más barato y más verde, <span>activa la carga inteligente</span></p>',
  'dashboardScreen.enableSmartChargingHideGreen':
    '<p>Para cargar más barato, <span>activa la carga inteligente</span></p>',
  'dashboardScreen.carPluggedIn': 'Enchufado en casa',
  'dashboardScreen.carPluggedInAway': 'Enchufado fuera de casa',
  'dashboardScreen.carUnplugged': 'Sin enchufar',
  'dashboardScreen.enableSmartChargeModal.prompt.title': 'Activa la carga inteligente',
  'dashboardScreen.enableSmartChargeModal.prompt.text':
    'Todo está listo. Para cargar cuando la energía es más barata y más verde, activa la carga inteligente.',
  'dashboardScreen.enableSmartChargeModal.prompt.textHideGreen':
    'Todo está listo. Para cargar cuando la energía es más barata, activa la carga inteligente.',
  'dashboardScreen.enableSmartChargeModal.prompt.button': 'Activar',
  'dashboardScreen.enableSmartChargeModal.prompt.buttonSkip': 'Lo haré más tarde',
  'dashboardScreen.enableSmartChargeModal.success.title': 'Primera carga inteligente programada 🎉',
  'dashboardScreen.enableSmartChargeModal.success.text':
    'En la pestaña Carga puedes poner límites de precio, preacondicionar la batería y mucho más. Esto acaba de empezar.',
  'dashboardScreen.enableSmartChargeModal.success.button': 'Entendido',
  'dashboardScreen.enableSmartChargeModal.skipped.title':
    'Activa la carga inteligente cuando quieras',
  'dashboardScreen.enableSmartChargeModal.skipped.text':
    'Para programar una carga y ver tu suministro, ve a la pestaña Carga.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleInfo':
    'La carga inteligente está activada',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfo':
    'Ahora la carga inteligente se ocupa de todo. Tu coche carga cuando la energía es más barata y más verde, normalmente por la noche.\n\nYa no empieza a cargar en cuanto lo enchufas.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfoHideGreen':
    'Ahora la carga inteligente se ocupa de todo. Tu coche carga cuando la energía es más barata, normalmente por la noche.\n\nYa no empieza a cargar en cuanto lo enchufas.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonGotIt': 'Entendido',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonTurnOff':
    'Desactivar la carga inteligente',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleTurnOffGuide':
    'Controla la carga inteligente en la pestaña Carga',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textTurnOffGuide':
    'En la pestaña Carga tienes las horas valle, la tarifa y el horario semanal.',
  'dashboardScreen.partnersTitle': 'Tus socios',
  'dashboardScreen.carSelectorModal.title': 'Cambiar de coche',
  'dashboardScreen.carSelectorModal.addCarModalContent.title': '¿Tienes otro coche eléctrico?',
  'dashboardScreen.carSelectorModal.addCarModalContent.subtitle':
    'Ahora puedes cargar varios coches de forma inteligente y gestionarlo todo en un sitio.',
  'dashboardScreen.carSelectorModal.addCarModalContent.button': 'Añadir coche',
  'dashboardScreen.maxChargeLimitCardTitle': 'Límite de carga',
  'dashboardScreen.chargingStatusCard.header.unknownStatus': 'Desconocido',
  'dashboardScreen.chargingStatusCard.header.unknownStatusDetail': 'Mira abajo cómo arreglarlo',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmart': 'No está cargando',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmartDetail':
    'Enchufa el coche para la carga inteligente',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanaged': 'No está cargando',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanagedDetail':
    'Enchufa el coche para cargar',
  'dashboardScreen.chargingStatusCard.header.notChargingSmart': 'No está cargando',
  'dashboardScreen.chargingStatusCard.header.notChargingSmartDetail':
    'No hay ninguna carga inteligente programada ni en curso',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanaged': 'No está cargando',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanagedDetail':
    'No hay ninguna carga en curso',
  'dashboardScreen.chargingStatusCard.header.solarSmart': 'Carga solar inteligente en curso',
  'dashboardScreen.chargingStatusCard.header.solarSmartDetail':
    'Listo a las %{readyByTime}, quedan %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostNow': 'Boost en curso',
  'dashboardScreen.chargingStatusCard.header.boostNowDetail': 'Quedan %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostPreparing': 'Preparando Boost',
  'dashboardScreen.chargingStatusCard.header.boostPreparingDetail':
    'Empieza enseguida... Boost no arranca con la batería llena ni con un temporizador activo en el coche',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparing': 'Preparando la carga solar',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparingDetail': 'Empieza enseguida...',
  'dashboardScreen.chargingStatusCard.header.chargingComplete': 'Carga completa',
  'dashboardScreen.chargingStatusCard.header.chargingCompleteDetail': 'Tu coche está cargado',
  'dashboardScreen.chargingStatusCard.header.solarSchedule': 'Carga solar programada',
  'dashboardScreen.chargingStatusCard.header.smartPrepare': 'Preparando la carga inteligente',
  'dashboardScreen.chargingStatusCard.header.smartPrepareDetail': 'Empieza enseguida...',
  'dashboardScreen.chargingStatusCard.header.chargingOther': 'Cargando',
  'dashboardScreen.chargingStatusCard.header.smartNow': 'Carga inteligente en curso',
  'dashboardScreen.chargingStatusCard.header.smartNowDetail':
    'Listo a las %{readyByTime}, quedan %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.smartSchedule': 'Carga inteligente programada',
  'dashboardScreen.chargingStatusCard.header.solarOnlyNow': 'Cargando solo con sol',
  'dashboardScreen.chargingStatusCard.header.solarOnlySchedule': 'Carga solo solar programada',
  'dashboardScreen.chargingStatusCard.header.solarOnlyPrepare': 'Preparando la carga solo solar',
  'dashboardScreen.chargingStatusCard.header.solarGridNow': 'Cargando con sol y red',
  'dashboardScreen.chargingStatusCard.header.solarGridNowDetail':
    'Listo a las %{readyByTime}, quedan %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.solarGridSchedule': 'Carga con sol y red programada',
  'dashboardScreen.chargingStatusCard.header.solarGridPrepare': 'Preparando la carga con sol y red',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.title': 'Coche',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_UNPLUGGED':
    'En línea',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_PLUGGED_IN':
    'En línea, enchufado',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.WAITING': 'Esperando',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.OFFLINE': 'Sin conexión',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.title': 'Cargador',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE': 'En línea',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE_CHARGING':
    'En línea, cargando',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.WAITING': 'Esperando',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.OFFLINE': 'Sin conexión',
  'dashboardScreen.solar.title': 'Solar',
  'dashboardScreen.solar.settings': 'Ajustes',
  'chargingStates.chargingComplete': 'Carga completa. ¡Buen viaje!',
  'chargingStates.disconnected': 'Desconectado',
  'chargingStates.carIsCharging': 'Tu coche está cargando',
  'chargingStates.carIsChargingBoost': 'Horario inteligente omitido: cargando ahora',
  'chargingStates.disconnectedNotSmart': 'Enchufa el coche para cargar',
  'chargingStates.connectedNotCharging': 'Tu coche está conectado',
  'chargingStates.preparingBoost': 'Intentando empezar la carga',
  'chargingStates.preparingBoostTip':
    'Boost no arranca con la batería llena\no con un temporizador en el coche',
  'chargingStates.readyBy': 'Coche listo:',
  'chargingStates.nextScheduledCharging': 'Próxima carga desde las %{time}',
  'chargingStates.nextScheduledChargingSolar': 'Próxima carga desde las %{time} ☀️',
  'chargingStates.otherCharging': 'Cargando',
  'chargingStates.solarCharging': 'Con la energía solar de tu casa ☀️🌱',
  'chargingStates.readyIn': 'Tu coche estará listo en %{hours} h %{minutes} min',
  'chargingStates.chargingSwitchedOff': 'La carga está desactivada',
  'tabBarLabels.dashboard': 'Panel',
  'tabBarLabels.smart': 'Carga',
  'tabBarLabels.stats': 'Datos',
  'tabBarLabels.rewards': 'Recompensas',
  'tabBarLabels.billCredits': 'Abonos',
  'tabBarLabels.account': 'Cuenta',
  'tabBarLabels.subscriptionPlan': 'Plan',
  'tabBarLabels.incentives': 'Incentivos',
  'snackbarMessages.errorHolidayLock':
    '<p><span>El bloqueo de vacaciones está activado.</span> Para cargar, desbloquea el cargador.</p>',
  'snackbarMessages.errorSolarGrid':
    '<p><span>Modo solo solar omitido.</span> También carga de la red.</p>',
  'snackbarMessages.errorGeneric': '<p><span>Algo ha ido mal.</span> Inténtalo más tarde.</p>',
  'snackbarMessages.errorSolarOffPeakConflict':
    '<p><span>Solo solar activado.</span> Para cargar en horas valle, cambia al modo solar inteligente.</p>',
  'snackbarMessages.successChargeScheduled':
    '<p><span>¡Listo!</span> Carga inteligente programada.</p>',
  'snackbarMessages.successGeneric': 'Ajustes guardados.',
  'snackbarMessages.errorChargerLockOffline':
    '<p><span>Tu cargador ha perdido la conexión.</span> Mientras tanto, puede desbloquearse.</p>',
  'snackbarMessages.successSolarOnlyGridDisabled':
    '<p><span>Solo solar activado.</span> Sin energía solar, tu coche no cargará a menos que uses Boost. Este ajuste no tiene en cuenta tu hora de salida.</p>',
  'snackbarMessages.errorRewardsDataSharing':
    'Acepta compartir tus datos antes de canjear recompensas.',
  'snackbarMessages.successPasswordReset':
    '<p>Hemos enviado un enlace a <span>%{email}</span>. Sigue los pasos del correo para cambiar tu contraseña.</p>',
  'snackbarMessages.errorOffline':
    '<p><span>Sin conexión a internet.</span> Revísala e inténtalo de nuevo.</p>',
  'snackbarMessages.successCarLinked': '<p><span>¡Listo!</span> Coche conectado.</p>',
  'snackbarMessages.errorNotEnoughSolar':
    '<p><span>No hay energía solar.</span> Para cargar, activa la carga solar inteligente.</p>',
  'snackbarMessages.infoPriceLimit':
    '<p><span>Tu límite de precio es bajo.</span> Puede que tu coche no esté lleno a las %{readyByTime}. Tu límite es %{priceLimit}.</p>',
  'snackbarMessages.infoPriceLimitMaxChargePct':
    '<p><span>Tu límite de precio es bajo.</span> Puede que tu coche no llegue al %{maxChargePct} % a las %{readyByTime}. Tu límite es %{priceLimit}.</p>',
  'snackbarMessages.infoNotEnoughTime':
    '<p><span>No hay tiempo suficiente.</span> Tu coche no estará lleno a las %{readyByTime}.</p>',
  'snackbarMessages.infoNotEnoughTimeMaxChargePct':
    '<p><span>No hay tiempo suficiente.</span> Tu coche no llegará al %{maxChargePct} % a las %{readyByTime}.</p>',
  'snackbarMessages.errorChargerOffline':
    '<p><span>Cargador sin conexión.</span> Toca para saber más.</p>',
  'snackbarMessages.errorVehicleOffline': '<p><span>%{carMakeName} sin conexión.</span></p>',
  'snackbarMessages.errorVehicleOfflineGeneric':
    '<p><span>Coche sin conexión.</span> Toca para saber más.</p>',
  'snackbarMessages.errorVehicleAccountDisconnected':
    '<p><span>Cuenta de %{carMakeName} desconectada.</span> Toca para reconectarla.</p>',
  'snackbarMessages.errorVehicleAccountDisconnectedGeneric':
    '<p><span>Cuenta del coche desconectada.</span> Toca para reconectarla.</p>',
  'snackbarMessages.successAccountClosureCancelled': 'Cierre de la cuenta cancelado.',
  'snackbarMessages.successRbtOverrideSaved':
    '<p><span>¡Listo!</span> Cambio para una vez guardado.</p>',
  'snackbarMessages.successScheduleSaved': '<p><span>¡Listo!</span> Horario guardado.</p>',
  'snackbarMessages.infoScheduleNoChanges':
    '<p><span>Sin cambios.</span> Si quitas un día de la selección, vuelve a las %{defaultRbt}.</p>',
  'snackbarMessages.infoCarRemoved': '<p>Este coche se ha eliminado desde otro dispositivo.</p>',
  'snackbarMessages.infoScheduleChanged':
    '<p>El horario se ha cambiado desde otro dispositivo. Así está ahora.</p>',
  'snackbarMessages.infoScheduleSelectDay':
    '<p>Elige un día y una nueva hora de salida para añadirlos a tu horario.</p>',
  'snackbarMessages.successPasswordUpdated': '<p><span>¡Listo!</span> Contraseña actualizada.</p>',
  'snackbarMessages.successVehicleAdded': '<p><span>¡Listo!</span> Coche añadido.</p>',
  'snackbarMessages.successAddressUpdated': 'Hemos actualizado tu domicilio.',
  'snackbarMessages.successLocationUpdated':
    'Hemos actualizado tu domicilio y la ubicación exacta del cargador.',
  'snackbarMessages.successChargerHomeAdded': '<p><span>¡Listo!</span> Cargador añadido.</p>',
  'snackbarMessages.successPaymentMethodAdded':
    '<p><span>¡Listo!</span> Forma de pago añadida.</p>',
  'snackbarMessages.successMaxChargeLimit':
    '<p><span>¡Listo!</span> Hemos guardado tus ajustes. Tu coche puede tardar un poco en actualizarse.</p>',
  'snackbarMessages.errorMaxChargeLimit':
    '<p><span>¡Vaya!</span> No se ha podido guardar el límite de carga. Toca para intentarlo de nuevo.</p>',
  'snackbarMessages.successInputCopied':
    '<p><span>URL copiada.</span><br />Ya puedes pegarla en la app de tu cargador.</p>',
  'snackbarMessages.successTariffUpdated':
    '<p><span>¡Listo!</span> Tu tarifa se ha actualizado.</p>',
  'snackbarMessages.inviteFriendCodeCopied':
    '<p><span>Código de invitación copiado.</span><br/>Ya puedes compartirlo con tus amigos</p>',
  'snackbarMessages.unableToChangeRate':
    '<p>Tu tarifa depende de tu participación en el programa Kestrova Rewards. Mientras participes, no puedes cambiarla. Si quieres salir del programa, contacta con <u>Soporte</u>.</p>',
  'appRatingFlow.enjoyTitle': '¿Te gusta %{appName}?',
  'appRatingFlow.enjoyButtonYes': '¡Sí!',
  'appRatingFlow.enjoyButtonNo': 'No mucho',
  'appRatingFlow.enjoyButtonSkip': 'Pregúntame luego',
  'appRatingFlow.feedbackTitle': 'Sentimos que %{appName} no te guste',
  'appRatingFlow.feedbackDescription': '¿Nos cuentas cómo podemos mejorar?',
  'appRatingFlow.feedbackButtonSend': 'Enviar comentarios',
  'appRatingFlow.feedbackButtonSkip': 'Quizá más tarde',
  'smartChargeSummaryModal.headline':
    'Has usado la carga inteligente %{sessionCount} veces en el último mes',
  'smartChargeSummaryModal.title': 'Gracias por poner de tu parte',
  'smartChargeSummaryModal.body':
    'Con la carga inteligente tienes la electricidad más barata y limpia de tu zona.\n\nAhorras dinero y ayudas al clima.',
  'smartChargeSummaryModal.bodyHideGreen':
    'Con la carga inteligente tienes la electricidad más barata de tu zona.\n\nAhorras dinero y alivias la red.',
  'smartChargeSummaryModal.buttonTitle': 'Continuar',
  'newFeatureModal.heading': 'Novedad: carga de mantenimiento',
  'newFeatureModal.title': 'Evita que tu coche se duerma',
  'newFeatureModal.body':
    'Para que tu coche siga despierto y listo para la carga inteligente, prueba la carga de mantenimiento.',
  'newFeatureModal.titleButton': 'Probarla',
  'pushNotificationRequestModal.title': 'No te pierdas nada importante',
  'pushNotificationRequestModal.body':
    'Con las notificaciones sabrás siempre qué hace tu coche.\n\nTe avisaremos si tu coche se desconecta, si tu cargador pierde la conexión y de cómo van tus cargas.',
  'pushNotificationRequestModal.button1Title': 'Sí, por favor',
  'pushNotificationRequestModal.button2Title': 'Quizá más tarde',
  'partnershipInfo.FindOutMore': 'Saber más',
};
