/*
 * Holds the Italian wording for the home screen and what surrounds it: charging status, tab
 * labels, short result and error messages, rating and notification prompts. As a flat
 * key-to-string object it makes no decisions; the consumer picks a key for the current state and
 * fills the %{...} markers. Several texts come in pairs, where the HideGreen key repeats the
 * message without its environmental claim, so a change to one usually belongs in the other too.
 * The English table serves purely as a type that fixes the set of keys, and the import disappears
 * at compile time.
 */
import type { dashboard as english } from '../en/dashboard';

/**
 * The compiler checks that the keys match the English ones, not that markers or tags survive an
 * edit. In (%{maxChargePct}%) the last % is literal, so a value of 80 reads (80%) and must be
 * passed without its own sign; readyIn with hours 2 and minutes 5 gives "tra 2h 5min". Many
 * snackbar texts wrap their lead phrase in a span inside a p, and these tags need to stay balanced
 * because they are part of the string. Apostrophes are the curly ’ throughout, since a straight
 * one would end the single-quoted literal unless escaped.
 */
export const dashboard: Record<keyof typeof english, string> = {
  'dashboardScreen.welcomeTitle': 'Ecco la tua home',
  'dashboardScreen.welcomeText':
    'Da qui controlli la ricarica della tua auto e ne vedi lo stato. \n\nAbbiamo preparato un’auto demo, così puoi fare una prova.',
  'dashboardScreen.smartChargingTitle': 'La ricarica smart fa bene al portafoglio e all’ambiente',
  'dashboardScreen.smartChargingTitleHideGreen': 'La ricarica smart fa risparmiare',
  'dashboardScreen.smartChargingText':
    'Se l’auto è collegata a casa, pensiamo noi alla ricarica smart: la trovi pronta quando ti serve.',
  'dashboardScreen.boostInfoTitle': 'Boost per caricare subito',
  'dashboardScreen.boostInfoText':
    'Il pulsante Boost sospende la ricarica smart e avvia subito la ricarica. L’energia potrebbe non essere la più economica o la più verde.',
  'dashboardScreen.boostInfoTextHideGreen':
    'Il pulsante Boost sospende la ricarica smart e avvia subito la ricarica. L’energia potrebbe non essere la più economica.',
  'dashboardScreen.historyInfoTitle': 'Segui la cronologia delle ricariche',
  'dashboardScreen.historyInfoText':
    'Abbiamo compilato per te la cronologia delle ricariche dell’auto demo.\n\nDai un’occhiata, poi esci dalla demo e crea un account.',
  'dashboardScreen.historyInfoButtonTitle': 'Fine del tour',
  'dashboardScreen.enableSmartCharging':
    '<p>Per una ricarica più economica e più verde <span>attiva la ricarica smart</span></p>',
  'dashboardScreen.enableSmartChargingHideGreen':
    '<p>Per una ricarica più economica <span>attiva la ricarica smart</span></p>',
  'dashboardScreen.carPluggedIn': 'Collegata alla wallbox',
  'dashboardScreen.carPluggedInAway': 'Collegata fuori casa',
  'dashboardScreen.carUnplugged': 'Scollegata',
  'dashboardScreen.enableSmartChargeModal.prompt.title': 'Attiva la ricarica smart',
  'dashboardScreen.enableSmartChargeModal.prompt.text':
    'È tutto pronto. Per ricaricare quando l’energia è più economica e più verde, attiva la ricarica smart.',
  'dashboardScreen.enableSmartChargeModal.prompt.textHideGreen':
    'È tutto pronto. Per ricaricare quando l’energia costa meno, attiva la ricarica smart.',
  'dashboardScreen.enableSmartChargeModal.prompt.button': 'Attiva',
  'dashboardScreen.enableSmartChargeModal.prompt.buttonSkip': 'Lo faccio più tardi',
  'dashboardScreen.enableSmartChargeModal.success.title': 'Prima ricarica smart programmata 🎉',
  'dashboardScreen.enableSmartChargeModal.success.text':
    'Nella scheda Smart puoi fissare limiti di prezzo, precondizionare la batteria e altro ancora. Il tuo viaggio con la ricarica smart è appena iniziato.',
  'dashboardScreen.enableSmartChargeModal.success.button': 'Ho capito',
  'dashboardScreen.enableSmartChargeModal.skipped.title': 'Attiva la ricarica smart quando vuoi',
  'dashboardScreen.enableSmartChargeModal.skipped.text':
    'Per programmare una ricarica smart e vedere i dati della tua fornitura, vai alla scheda Smart.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleInfo': 'La ricarica smart è attiva',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfo':
    'Ora è la ricarica smart a gestire le tue ricariche. L’auto si ricarica quando l’energia è più economica e più verde, di solito di notte.\n\nNon inizia più a caricarsi appena la colleghi.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfoHideGreen':
    'Ora è la ricarica smart a gestire le tue ricariche. L’auto si ricarica quando l’energia costa meno, di solito di notte.\n\nNon inizia più a caricarsi appena la colleghi.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonGotIt': 'Ho capito',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonTurnOff': 'Disattiva la ricarica smart',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleTurnOffGuide':
    'Gestisci la ricarica smart dalla scheda Smart',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textTurnOffGuide':
    'Nella scheda Smart trovi tutto per gestire la ricarica smart: ricarica fuori punta, tariffa e programma settimanale.',
  'dashboardScreen.partnersTitle': 'I tuoi partner',
  'dashboardScreen.carSelectorModal.title': 'Cambia auto',
  'dashboardScreen.carSelectorModal.addCarModalContent.title': 'Hai una seconda auto elettrica?',
  'dashboardScreen.carSelectorModal.addCarModalContent.subtitle':
    'Ora puoi usare la ricarica smart con più auto e gestire tutto come un vero esperto.',
  'dashboardScreen.carSelectorModal.addCarModalContent.button': 'Aggiungi un’auto',
  'dashboardScreen.maxChargeLimitCardTitle': 'Limite di ricarica',
  'dashboardScreen.chargingStatusCard.header.unknownStatus': 'Sconosciuto',
  'dashboardScreen.chargingStatusCard.header.unknownStatusDetail': 'Vedi sotto come risolvere',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmart': 'Non in carica',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmartDetail':
    'Collega l’auto per la ricarica smart',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanaged': 'Non in carica',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanagedDetail':
    'Collega l’auto per ricaricarla',
  'dashboardScreen.chargingStatusCard.header.notChargingSmart': 'Non in carica',
  'dashboardScreen.chargingStatusCard.header.notChargingSmartDetail':
    'Nessuna ricarica smart programmata o in corso',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanaged': 'Non in carica',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanagedDetail':
    'Nessuna ricarica in corso',
  'dashboardScreen.chargingStatusCard.header.solarSmart': 'Ricarica smart solare in corso',
  'dashboardScreen.chargingStatusCard.header.solarSmartDetail':
    'Pronta entro le %{readyByTime}, ancora %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostNow': 'Ricarica boost in corso',
  'dashboardScreen.chargingStatusCard.header.boostNowDetail': 'Ancora %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostPreparing': 'Preparazione del boost',
  'dashboardScreen.chargingStatusCard.header.boostPreparingDetail':
    'Tra poco si parte... Il boost non si avvia se la batteria è carica o se è attivo un timer nell’auto',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparing':
    'Preparazione della ricarica smart solare',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparingDetail': 'Tra poco si parte...',
  'dashboardScreen.chargingStatusCard.header.chargingComplete': 'Ricarica completata',
  'dashboardScreen.chargingStatusCard.header.chargingCompleteDetail': 'La tua auto è carica',
  'dashboardScreen.chargingStatusCard.header.solarSchedule': 'Ricarica solare programmata',
  'dashboardScreen.chargingStatusCard.header.smartPrepare': 'Preparazione della ricarica smart',
  'dashboardScreen.chargingStatusCard.header.smartPrepareDetail': 'Tra poco si parte...',
  'dashboardScreen.chargingStatusCard.header.chargingOther': 'In carica',
  'dashboardScreen.chargingStatusCard.header.smartNow': 'Ricarica smart in corso',
  'dashboardScreen.chargingStatusCard.header.smartNowDetail':
    'Pronta entro le %{readyByTime}, ancora %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.smartSchedule': 'Ricarica smart programmata',
  'dashboardScreen.chargingStatusCard.header.solarOnlyNow': 'Ricarica solo solare in corso',
  'dashboardScreen.chargingStatusCard.header.solarOnlySchedule': 'Ricarica solo solare programmata',
  'dashboardScreen.chargingStatusCard.header.solarOnlyPrepare':
    'Preparazione della ricarica solo solare',
  'dashboardScreen.chargingStatusCard.header.solarGridNow': 'Ricarica solare e rete in corso',
  'dashboardScreen.chargingStatusCard.header.solarGridNowDetail':
    'Pronta entro le %{readyByTime}, ancora %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.solarGridSchedule':
    'Ricarica solare e rete programmata',
  'dashboardScreen.chargingStatusCard.header.solarGridPrepare':
    'Preparazione della ricarica solare e rete',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.title': 'Auto',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_UNPLUGGED': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_PLUGGED_IN':
    'Online, collegata',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.WAITING': 'In attesa',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.OFFLINE': 'Offline',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.title': 'Wallbox',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE_CHARGING':
    'Online, in carica',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.WAITING': 'In attesa',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.OFFLINE': 'Offline',
  'dashboardScreen.solar.title': 'Solare',
  'dashboardScreen.solar.settings': 'Impostazioni',
  'chargingStates.chargingComplete': 'Ricarica completata. Buon viaggio',
  'chargingStates.disconnected': 'Scollegata',
  'chargingStates.carIsCharging': 'La tua auto è in carica',
  'chargingStates.carIsChargingBoost': 'Programma smart sospeso: ricarica in corso',
  'chargingStates.disconnectedNotSmart': 'Collega l’auto per ricaricarla',
  'chargingStates.connectedNotCharging': 'La tua auto è collegata',
  'chargingStates.preparingBoost': 'Avvio della ricarica in corso',
  'chargingStates.preparingBoostTip':
    'Il boost non parte se la batteria è carica\no se è attivo un timer nell’auto',
  'chargingStates.readyBy': 'Auto pronta:',
  'chargingStates.nextScheduledCharging': 'Prossima ricarica dalle %{time}',
  'chargingStates.nextScheduledChargingSolar': 'Prossima ricarica dalle %{time} ☀️',
  'chargingStates.otherCharging': 'In carica',
  'chargingStates.solarCharging': 'Con l’energia solare di casa tua ☀️🌱',
  'chargingStates.readyIn': 'La tua auto sarà pronta tra %{hours}h %{minutes}min',
  'chargingStates.chargingSwitchedOff': 'La ricarica è disattivata',
  'tabBarLabels.dashboard': 'Home',
  'tabBarLabels.smart': 'Smart',
  'tabBarLabels.stats': 'Dati',
  'tabBarLabels.rewards': 'Premi',
  'tabBarLabels.billCredits': 'Crediti',
  'tabBarLabels.account': 'Account',
  'tabBarLabels.subscriptionPlan': 'Piano',
  'tabBarLabels.incentives': 'Incentivi',
  'snackbarMessages.errorHolidayLock':
    '<p><span>Il blocco vacanze è attivo.</span> Per ricaricare, sblocca la wallbox.</p>',
  'snackbarMessages.errorSolarGrid':
    '<p><span>Modalità solo solare sospesa.</span> Completiamo la ricarica dalla rete.</p>',
  'snackbarMessages.errorGeneric':
    '<p><span>Qualcosa è andato storto.</span> Riprova più tardi.</p>',
  'snackbarMessages.errorSolarOffPeakConflict':
    '<p><span>Solo solare è attivo.</span> Per ricaricare fuori punta, passa dalla modalità solo solare a smart solare.</p>',
  'snackbarMessages.successChargeScheduled':
    '<p><span>Fatto!</span> Ricarica smart programmata.</p>',
  'snackbarMessages.successGeneric': 'Impostazioni salvate.',
  'snackbarMessages.errorChargerLockOffline':
    '<p><span>La wallbox ha perso la connessione.</span> Nel frattempo potrebbe sbloccarsi.</p>',
  'snackbarMessages.successSolarOnlyGridDisabled':
    '<p><span>Solo solare è attivo.</span> Se manca energia solare, l’auto si ricarica solo con il boost. Questa impostazione non tiene conto dell’orario di partenza.</p>',
  'snackbarMessages.errorRewardsDataSharing':
    'Per riscattare i premi devi accettare la condivisione dei dati.',
  'snackbarMessages.successPasswordReset':
    '<p>Abbiamo inviato a <span>%{email}</span> la richiesta per reimpostare la password. Segui le istruzioni nell’e-mail.</p>',
  'snackbarMessages.errorOffline':
    '<p><span>Nessuna connessione a Internet.</span> Controlla la connessione e riprova.</p>',
  'snackbarMessages.successCarLinked': '<p><span>Fatto!</span> Auto collegata.</p>',
  'snackbarMessages.errorNotEnoughSolar':
    '<p><span>Energia solare non disponibile.</span> Per ricaricare, attiva la ricarica smart solare.</p>',
  'snackbarMessages.infoPriceLimit':
    '<p><span>Il tuo limite di prezzo è basso.</span> L’auto potrebbe non essere carica del tutto all’orario di partenza (%{readyByTime}). Il tuo limite è %{priceLimit}.</p>',
  'snackbarMessages.infoPriceLimitMaxChargePct':
    '<p><span>Il tuo limite di prezzo è basso.</span> L’auto potrebbe non raggiungere il limite di ricarica (%{maxChargePct}%) entro l’orario di partenza (%{readyByTime}). Il tuo limite di prezzo è %{priceLimit}.</p>',
  'snackbarMessages.infoNotEnoughTime':
    '<p><span>Non c’è abbastanza tempo.</span> L’auto non sarà carica del tutto all’orario di partenza (%{readyByTime}).</p>',
  'snackbarMessages.infoNotEnoughTimeMaxChargePct':
    '<p><span>Non c’è abbastanza tempo.</span> L’auto non raggiungerà il limite di ricarica (%{maxChargePct}%) entro l’orario di partenza (%{readyByTime}).</p>',
  'snackbarMessages.errorChargerOffline':
    '<p><span>Wallbox offline.</span> Tocca per saperne di più.</p>',
  'snackbarMessages.errorVehicleOffline': '<p><span>%{carMakeName} offline.</span></p>',
  'snackbarMessages.errorVehicleOfflineGeneric':
    '<p><span>Auto offline.</span> Tocca per saperne di più.</p>',
  'snackbarMessages.errorVehicleAccountDisconnected':
    '<p><span>Account %{carMakeName} scollegato.</span> Tocca per ricollegarlo.</p>',
  'snackbarMessages.errorVehicleAccountDisconnectedGeneric':
    '<p><span>Account dell’auto scollegato.</span> Tocca per ricollegarlo.</p>',
  'snackbarMessages.successAccountClosureCancelled': 'Chiusura dell’account annullata.',
  'snackbarMessages.successRbtOverrideSaved':
    '<p><span>Fatto!</span> Eccezione per una volta salvata.</p>',
  'snackbarMessages.successScheduleSaved': '<p><span>Fatto!</span> Programma salvato.</p>',
  'snackbarMessages.infoScheduleNoChanges':
    '<p><span>Nessuna modifica.</span> Un giorno tolto da una selezione torna all’orario predefinito: %{defaultRbt}.</p>',
  'snackbarMessages.infoCarRemoved': '<p>Quest’auto è stata rimossa da un altro dispositivo.</p>',
  'snackbarMessages.infoScheduleChanged':
    '<p>Il programma è stato modificato da un altro dispositivo. Ora è così.</p>',
  'snackbarMessages.infoScheduleSelectDay':
    '<p>Scegli un giorno e un nuovo orario di partenza da aggiungere al programma.</p>',
  'snackbarMessages.successPasswordUpdated': '<p><span>Fatto!</span> Password aggiornata.</p>',
  'snackbarMessages.successVehicleAdded': '<p><span>Fatto!</span> Auto aggiunta.</p>',
  'snackbarMessages.successAddressUpdated': 'L’indirizzo di casa è stato aggiornato.',
  'snackbarMessages.successLocationUpdated':
    'L’indirizzo di casa e la posizione esatta della wallbox sono stati aggiornati.',
  'snackbarMessages.successChargerHomeAdded': '<p><span>Fatto!</span> Wallbox aggiunta.</p>',
  'snackbarMessages.successPaymentMethodAdded':
    '<p><span>Fatto!</span> Metodo di pagamento aggiunto.</p>',
  'snackbarMessages.successMaxChargeLimit':
    '<p><span>Fatto!</span> Abbiamo salvato le impostazioni. L’auto potrebbe metterci un po’ ad aggiornarsi.</p>',
  'snackbarMessages.errorMaxChargeLimit':
    '<p><span>Ops!</span> Non siamo riusciti a salvare il limite di ricarica. Tocca per riprovare.</p>',
  'snackbarMessages.successInputCopied':
    '<p><span>URL copiato negli appunti.</span><br />Ora puoi incollarlo nell’app della tua wallbox.</p>',
  'snackbarMessages.successTariffUpdated':
    '<p><span>Fatto!</span> La tua tariffa è stata aggiornata.</p>',
  'snackbarMessages.inviteFriendCodeCopied':
    '<p><span>Codice d’invito copiato negli appunti.</span><br/>Ora puoi condividerlo con i tuoi amici</p>',
  'snackbarMessages.unableToChangeRate':
    '<p>La tua tariffa attuale è quella assegnata dal programma Kestrova Rewards. Finché partecipi, non puoi cambiarla. Se vuoi uscire dal programma, contatta l’<u>assistenza</u>.</p>',
  'appRatingFlow.enjoyTitle': 'Ti piace %{appName}?',
  'appRatingFlow.enjoyButtonYes': 'Sì!',
  'appRatingFlow.enjoyButtonNo': 'Non molto',
  'appRatingFlow.enjoyButtonSkip': 'Chiedimelo dopo',
  'appRatingFlow.feedbackTitle': 'Ci dispiace che %{appName} non ti piaccia',
  'appRatingFlow.feedbackDescription': 'Ci dici che cosa possiamo migliorare?',
  'appRatingFlow.feedbackButtonSend': 'Invia un feedback',
  'appRatingFlow.feedbackButtonSkip': 'Magari più tardi',
  'smartChargeSummaryModal.headline': 'Nell’ultimo mese hai fatto %{sessionCount} ricariche smart',
  'smartChargeSummaryModal.title': 'Grazie per il tuo contributo',
  'smartChargeSummaryModal.body':
    'Con la ricarica smart hai l’elettricità più economica e più pulita della tua zona.\n\nRisparmi e fai la tua parte per il clima.',
  'smartChargeSummaryModal.bodyHideGreen':
    'Con la ricarica smart hai l’elettricità più economica della tua zona.\n\nRisparmi e alleggerisci la rete.',
  'smartChargeSummaryModal.buttonTitle': 'Continua',
  'newFeatureModal.heading': 'Arriva la ricarica di mantenimento',
  'newFeatureModal.title': 'Non far andare l’auto in standby',
  'newFeatureModal.body':
    'Per avere l’auto sempre sveglia e pronta per la ricarica smart, scopri la ricarica di mantenimento.',
  'newFeatureModal.titleButton': 'Scoprila',
  'pushNotificationRequestModal.title': 'Non perderti gli avvisi importanti',
  'pushNotificationRequestModal.body':
    'Con le notifiche push sai sempre che cosa fa la tua auto.\n\nTi avvisiamo quando l’auto si scollega, quando la wallbox va offline e come vanno le ricariche.',
  'pushNotificationRequestModal.button1Title': 'Sì, grazie',
  'pushNotificationRequestModal.button2Title': 'Magari più tardi',
  'partnershipInfo.FindOutMore': 'Scopri di più',
};
