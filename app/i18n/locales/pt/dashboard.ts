/*
 * Supplies the European Portuguese wording for the dashboard and for nearby interface text such as
 * charging states, tab labels, snackbar messages and several modals. It is a flat lookup table:
 * dotted strings are single literal keys, not nested objects, so a lookup needs the whole string.
 * The English table is imported only as a type, so it sets which keys must exist here, while the
 * import itself is erased on compilation and loads no English text at run time. Values mix plain
 * sentences, sentences with %{name} slots to be filled in, and strings carrying small pieces of
 * markup.
 */
import type { dashboard as english } from '../en/dashboard';

/**
 * The Record type makes a key missing from this literal, or one English lacks, a compile error, so
 * keys change in both tables together. Values are checked only as string: a misspelt
 * %{readyByTime} or an unclosed span still compiles. Keep slot names untranslated; only the words
 * around them may move. In '%{maxChargePct}%' the last percent sign is literal text, so 80
 * substituted for the slot reads '80%'. HideGreen entries repeat their base message without the
 * environmental claim, so edit each pair together. Tagged strings break lines with br, untagged
 * ones with \n; keep each entry's form.
 */
export const dashboard: Record<keyof typeof english, string> = {
  'dashboardScreen.welcomeTitle': 'Este é o teu painel',
  'dashboardScreen.welcomeText':
    'É aqui que controlas o carregamento do teu carro e vês o seu estado. \n\nPreparámos um carro de demonstração para experimentares.',
  'dashboardScreen.smartChargingTitle': 'O carregamento inteligente poupa dinheiro e o ambiente',
  'dashboardScreen.smartChargingTitleHideGreen': 'O carregamento inteligente poupa dinheiro',
  'dashboardScreen.smartChargingText':
    'Se o carro estiver ligado em casa, carregamo-lo de forma inteligente para estar pronto quando precisares.',
  'dashboardScreen.boostInfoTitle': 'Boost para carregar já',
  'dashboardScreen.boostInfoText':
    'O botão Boost põe temporariamente em pausa o carregamento inteligente e começa logo a carregar. Pode não usar a energia mais barata nem a mais verde.',
  'dashboardScreen.boostInfoTextHideGreen':
    'O botão Boost põe temporariamente em pausa o carregamento inteligente e começa logo a carregar. Pode não usar a energia mais barata.',
  'dashboardScreen.historyInfoTitle': 'Acompanha o teu histórico',
  'dashboardScreen.historyInfoText':
    'Já preenchemos o histórico de carregamentos do teu carro de demonstração.\n\nDá uma vista de olhos e sai da demo para criares uma conta.',
  'dashboardScreen.historyInfoButtonTitle': 'Terminar visita',
  'dashboardScreen.enableSmartCharging':
    '<p>Para uma carga mais barata e verde, <span>liga o carregamento inteligente</span></p>',
  'dashboardScreen.enableSmartChargingHideGreen':
    '<p>Para uma carga mais barata, <span>liga o carregamento inteligente</span></p>',
  'dashboardScreen.carPluggedIn': 'Ligado ao carregador',
  'dashboardScreen.carPluggedInAway': 'Ligado fora de casa',
  'dashboardScreen.carUnplugged': 'Não ligado',
  'dashboardScreen.enableSmartChargeModal.prompt.title': 'Liga o carregamento inteligente',
  'dashboardScreen.enableSmartChargeModal.prompt.text':
    'Está tudo pronto. Para carregares quando a energia está mais barata e mais verde, liga o carregamento inteligente.',
  'dashboardScreen.enableSmartChargeModal.prompt.textHideGreen':
    'Está tudo pronto. Para carregares quando a energia está mais barata, liga o carregamento inteligente.',
  'dashboardScreen.enableSmartChargeModal.prompt.button': 'Ligar',
  'dashboardScreen.enableSmartChargeModal.prompt.buttonSkip': 'Faço isto mais tarde',
  'dashboardScreen.enableSmartChargeModal.success.title': 'Primeira carga inteligente agendada 🎉',
  'dashboardScreen.enableSmartChargeModal.success.text':
    'Toca no separador Smart para definires limites de preço, pré-condicionares a bateria e muito mais. O teu carregamento inteligente está só a começar.',
  'dashboardScreen.enableSmartChargeModal.success.button': 'Percebi',
  'dashboardScreen.enableSmartChargeModal.skipped.title':
    'Liga o carregamento inteligente quando quiseres',
  'dashboardScreen.enableSmartChargeModal.skipped.text':
    'Para planeares uma carga inteligente e veres o teu tarifário, vai ao separador Smart.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleInfo':
    'O carregamento inteligente está ligado',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfo':
    'O carregamento inteligente controla agora as tuas cargas. O carro carrega quando a energia está mais barata e mais verde, normalmente durante a noite.\n\nJá não começa a carregar assim que o ligas.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfoHideGreen':
    'O carregamento inteligente controla agora as tuas cargas. O carro carrega quando a energia está mais barata, normalmente durante a noite.\n\nJá não começa a carregar assim que o ligas.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonGotIt': 'Percebi',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonTurnOff':
    'Desligar carregamento inteligente',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleTurnOffGuide':
    'Controla o carregamento inteligente no separador Smart',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textTurnOffGuide':
    'Para controlares o carregamento inteligente, incluindo as horas de vazio, o tarifário e o horário semanal, vai ao separador Smart.',
  'dashboardScreen.partnersTitle': 'Os teus parceiros',
  'dashboardScreen.carSelectorModal.title': 'Mudar de carro',
  'dashboardScreen.carSelectorModal.addCarModalContent.title': 'Tens um segundo carro elétrico?',
  'dashboardScreen.carSelectorModal.addCarModalContent.subtitle':
    'Agora podes usar o carregamento inteligente com vários carros e gerir as cargas como um profissional.',
  'dashboardScreen.carSelectorModal.addCarModalContent.button': 'Adicionar carro',
  'dashboardScreen.maxChargeLimitCardTitle': 'Limite de carga',
  'dashboardScreen.chargingStatusCard.header.unknownStatus': 'Desconhecido',
  'dashboardScreen.chargingStatusCard.header.unknownStatusDetail': 'Vê abaixo como resolver',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmart': 'Não está a carregar',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmartDetail':
    'Liga o carro para usares o carregamento inteligente',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanaged': 'Não está a carregar',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanagedDetail':
    'Liga o carro para carregar',
  'dashboardScreen.chargingStatusCard.header.notChargingSmart': 'Não está a carregar',
  'dashboardScreen.chargingStatusCard.header.notChargingSmartDetail':
    'Sem carga inteligente agendada nem em curso',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanaged': 'Não está a carregar',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanagedDetail': 'Sem carga em curso',
  'dashboardScreen.chargingStatusCard.header.solarSmart': 'Carga solar inteligente em curso',
  'dashboardScreen.chargingStatusCard.header.solarSmartDetail':
    'Pronto até às %{readyByTime}, faltam %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostNow': 'Boost em curso',
  'dashboardScreen.chargingStatusCard.header.boostNowDetail': 'Faltam %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostPreparing': 'A preparar o Boost',
  'dashboardScreen.chargingStatusCard.header.boostPreparingDetail':
    'Começa em breve… O Boost não arranca com a bateria cheia ou com um temporizador ativo no carro',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparing':
    'A preparar a carga solar inteligente',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparingDetail': 'Começa em breve…',
  'dashboardScreen.chargingStatusCard.header.chargingComplete': 'Carregamento concluído',
  'dashboardScreen.chargingStatusCard.header.chargingCompleteDetail': 'O teu carro está carregado',
  'dashboardScreen.chargingStatusCard.header.solarSchedule': 'Carga solar agendada',
  'dashboardScreen.chargingStatusCard.header.smartPrepare': 'A preparar a carga inteligente',
  'dashboardScreen.chargingStatusCard.header.smartPrepareDetail': 'Começa em breve…',
  'dashboardScreen.chargingStatusCard.header.chargingOther': 'A carregar',
  'dashboardScreen.chargingStatusCard.header.smartNow': 'Carga inteligente em curso',
  'dashboardScreen.chargingStatusCard.header.smartNowDetail':
    'Pronto até às %{readyByTime}, faltam %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.smartSchedule': 'Carga inteligente agendada',
  'dashboardScreen.chargingStatusCard.header.solarOnlyNow': 'A carregar só com energia solar',
  'dashboardScreen.chargingStatusCard.header.solarOnlySchedule': 'Carga só solar agendada',
  'dashboardScreen.chargingStatusCard.header.solarOnlyPrepare': 'A preparar a carga só solar',
  'dashboardScreen.chargingStatusCard.header.solarGridNow':
    'A carregar com energia solar e da rede',
  'dashboardScreen.chargingStatusCard.header.solarGridNowDetail':
    'Pronto até às %{readyByTime}, faltam %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.solarGridSchedule': 'Carga solar e da rede agendada',
  'dashboardScreen.chargingStatusCard.header.solarGridPrepare':
    'A preparar a carga solar e da rede',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.title': 'Carro',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_UNPLUGGED': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_PLUGGED_IN':
    'Online, ligado',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.WAITING': 'Em espera',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.OFFLINE': 'Offline',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.title': 'Carregador',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE_CHARGING':
    'Online, a carregar',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.WAITING': 'Em espera',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.OFFLINE': 'Offline',
  'dashboardScreen.solar.title': 'Solar',
  'dashboardScreen.solar.settings': 'Definições',
  'chargingStates.chargingComplete': 'Carregamento concluído. Boa viagem',
  'chargingStates.disconnected': 'Desligado',
  'chargingStates.carIsCharging': 'O teu carro está a carregar',
  'chargingStates.carIsChargingBoost': 'Plano inteligente em pausa – a carregar já',
  'chargingStates.disconnectedNotSmart': 'Liga o teu carro para carregar',
  'chargingStates.connectedNotCharging': 'O teu carro está ligado',
  'chargingStates.preparingBoost': 'A tentar iniciar o carregamento',
  'chargingStates.preparingBoostTip':
    'O Boost não arranca com a bateria cheia\nou com o temporizador do carro ativo',
  'chargingStates.readyBy': 'Carro pronto:',
  'chargingStates.nextScheduledCharging': 'Próxima carga a partir das %{time}',
  'chargingStates.nextScheduledChargingSolar': 'Próxima carga a partir das %{time} ☀️',
  'chargingStates.otherCharging': 'A carregar',
  'chargingStates.solarCharging': 'A usar a energia solar de tua casa ☀️🌱',
  'chargingStates.readyIn': 'Carro pronto dentro de %{hours}h %{minutes}min',
  'chargingStates.chargingSwitchedOff': 'O carregamento está desligado',
  'tabBarLabels.dashboard': 'Painel',
  'tabBarLabels.smart': 'Smart',
  'tabBarLabels.stats': 'Consumos',
  'tabBarLabels.rewards': 'Prémios',
  'tabBarLabels.billCredits': 'Créditos',
  'tabBarLabels.account': 'Conta',
  'tabBarLabels.subscriptionPlan': 'Plano',
  'tabBarLabels.incentives': 'Incentivos',
  'snackbarMessages.errorHolidayLock':
    '<p><span>O bloqueio de férias está ligado.</span> Para carregares, desbloqueia o carregador.</p>',
  'snackbarMessages.errorSolarGrid':
    '<p><span>Modo só solar em pausa.</span> A completar a carga com energia da rede.</p>',
  'snackbarMessages.errorGeneric': '<p><span>Algo correu mal.</span> Tenta de novo mais tarde.</p>',
  'snackbarMessages.errorSolarOffPeakConflict':
    '<p><span>Modo só solar ativado.</span> Para carregares em horas de vazio, muda do modo só solar para o modo solar inteligente.</p>',
  'snackbarMessages.successChargeScheduled':
    '<p><span>Sucesso!</span> Carga inteligente agendada.</p>',
  'snackbarMessages.successGeneric': 'Definições guardadas.',
  'snackbarMessages.errorChargerLockOffline':
    '<p><span>O teu carregador perdeu a ligação.</span> Pode desbloquear-se durante este período.</p>',
  'snackbarMessages.successSolarOnlyGridDisabled':
    '<p><span>Modo só solar ativado.</span> Se não houver energia solar, o carro só carrega se usares o Boost. Esta definição ignora a tua hora de partida.</p>',
  'snackbarMessages.errorRewardsDataSharing':
    'Tens de aceitar a partilha de dados antes de resgatares prémios.',
  'snackbarMessages.successPasswordReset':
    '<p>Enviámos um pedido de nova palavra-passe para <span>%{email}</span>. Segue as instruções do e-mail para a alterares.</p>',
  'snackbarMessages.errorOffline':
    '<p><span>Sem ligação à internet.</span> Verifica a tua ligação e tenta de novo.</p>',
  'snackbarMessages.successCarLinked': '<p><span>Sucesso!</span> Carro ligado.</p>',
  'snackbarMessages.errorNotEnoughSolar':
    '<p><span>Não há energia solar disponível.</span> Para carregares, ativa a carga solar inteligente.</p>',
  'snackbarMessages.infoPriceLimit':
    '<p><span>O teu limite de preço é baixo.</span> O carro pode não estar totalmente carregado até às %{readyByTime}. O teu limite é %{priceLimit}.</p>',
  'snackbarMessages.infoPriceLimitMaxChargePct':
    '<p><span>O teu limite de preço é baixo.</span> O carro pode não chegar a %{maxChargePct}% até às %{readyByTime}. O teu limite é %{priceLimit}.</p>',
  'snackbarMessages.infoNotEnoughTime':
    '<p><span>Não há tempo suficiente.</span> O carro não vai estar totalmente carregado até às %{readyByTime}.</p>',
  'snackbarMessages.infoNotEnoughTimeMaxChargePct':
    '<p><span>Não há tempo suficiente.</span> O carro não vai chegar a %{maxChargePct}% até às %{readyByTime}.</p>',
  'snackbarMessages.errorChargerOffline':
    '<p><span>Carregador offline.</span> Toca para saberes mais.</p>',
  'snackbarMessages.errorVehicleOffline': '<p><span>%{carMakeName} offline.</span></p>',
  'snackbarMessages.errorVehicleOfflineGeneric':
    '<p><span>Carro offline.</span> Toca para saberes mais.</p>',
  'snackbarMessages.errorVehicleAccountDisconnected':
    '<p><span>Conta %{carMakeName} desligada.</span> Toca para a ligares de novo.</p>',
  'snackbarMessages.errorVehicleAccountDisconnectedGeneric':
    '<p><span>Conta do carro desligada.</span> Toca para a ligares de novo.</p>',
  'snackbarMessages.successAccountClosureCancelled': 'Encerramento da conta cancelado.',
  'snackbarMessages.successRbtOverrideSaved':
    '<p><span>Sucesso!</span> Exceção única guardada.</p>',
  'snackbarMessages.successScheduleSaved': '<p><span>Sucesso!</span> Horário guardado.</p>',
  'snackbarMessages.infoScheduleNoChanges':
    '<p><span>Nada foi alterado.</span> Se removeres um dia de uma seleção, volta às %{defaultRbt}.</p>',
  'snackbarMessages.infoCarRemoved': '<p>Este carro foi removido noutro dispositivo.</p>',
  'snackbarMessages.infoScheduleChanged':
    '<p>O horário foi alterado noutro dispositivo. É assim que está agora.</p>',
  'snackbarMessages.infoScheduleSelectDay':
    '<p>Seleciona um dia e uma nova hora de partida para adicionares ao teu horário.</p>',
  'snackbarMessages.successPasswordUpdated':
    '<p><span>Sucesso!</span> Palavra-passe atualizada.</p>',
  'snackbarMessages.successVehicleAdded': '<p><span>Sucesso!</span> Carro adicionado.</p>',
  'snackbarMessages.successAddressUpdated': 'A tua morada foi atualizada.',
  'snackbarMessages.successLocationUpdated':
    'A tua morada e a localização exata do carregador foram atualizadas.',
  'snackbarMessages.successChargerHomeAdded':
    '<p><span>Sucesso!</span> Carregador doméstico adicionado.</p>',
  'snackbarMessages.successPaymentMethodAdded':
    '<p><span>Sucesso!</span> Método de pagamento adicionado.</p>',
  'snackbarMessages.successMaxChargeLimit':
    '<p><span>Sucesso!</span> Guardámos as tuas definições. O carro pode demorar um pouco a atualizar.</p>',
  'snackbarMessages.errorMaxChargeLimit':
    '<p><span>Ups!</span> Não foi possível guardar o limite de carga. Toca para tentares de novo.</p>',
  'snackbarMessages.successInputCopied':
    '<p><span>URL copiado.</span><br />Agora podes colá-lo na app do teu carregador.</p>',
  'snackbarMessages.successTariffUpdated':
    '<p><span>Sucesso!</span> O teu tarifário foi atualizado.</p>',
  'snackbarMessages.inviteFriendCodeCopied':
    '<p><span>Código de convite copiado.</span><br/>Agora podes partilhá-lo com os teus amigos</p>',
  'snackbarMessages.unableToChangeRate':
    '<p>O teu tarifário atual resulta da tua participação no programa Kestrova Rewards. Enquanto participares, não o podes alterar. Se quiseres sair do programa, contacta o <u>Apoio</u>.</p>',
  'appRatingFlow.enjoyTitle': 'Estás a gostar da %{appName}?',
  'appRatingFlow.enjoyButtonYes': 'Sim!',
  'appRatingFlow.enjoyButtonNo': 'Nem por isso',
  'appRatingFlow.enjoyButtonSkip': 'Perguntar mais tarde',
  'appRatingFlow.feedbackTitle': 'Lamentamos que não estejas a gostar da %{appName}',
  'appRatingFlow.feedbackDescription': 'Podes dizer-nos como melhorar a tua experiência?',
  'appRatingFlow.feedbackButtonSend': 'Enviar comentários',
  'appRatingFlow.feedbackButtonSkip': 'Talvez mais tarde',
  'smartChargeSummaryModal.headline':
    'Carregaste de forma inteligente %{sessionCount} vezes no último mês',
  'smartChargeSummaryModal.title': 'Obrigado por fazeres a tua parte',
  'smartChargeSummaryModal.body':
    'O carregamento inteligente dá-te a eletricidade mais barata e mais limpa da tua zona.\n\nPoupas dinheiro e fazes parte da solução climática.',
  'smartChargeSummaryModal.bodyHideGreen':
    'O carregamento inteligente dá-te a eletricidade mais barata da tua zona.\n\nPoupas dinheiro e alivias a rede.',
  'smartChargeSummaryModal.buttonTitle': 'Continuar',
  'newFeatureModal.heading': 'Apresentamos a carga de manutenção',
  'newFeatureModal.title': 'Não deixes o teu carro adormecer',
  'newFeatureModal.body':
    'Para que o teu carro fique acordado e pronto a carregar de forma inteligente, experimenta a carga de manutenção.',
  'newFeatureModal.titleButton': 'Experimentar',
  'pushNotificationRequestModal.title': 'Não percas avisos importantes',
  'pushNotificationRequestModal.body':
    'Enviamos notificações push para saberes sempre o que se passa com o teu carro.\n\nAvisamos-te quando o carro se desliga, quando o carregador fica offline e como correm as tuas sessões de carregamento.',
  'pushNotificationRequestModal.button1Title': 'Sim, quero',
  'pushNotificationRequestModal.button2Title': 'Talvez mais tarde',
  'partnershipInfo.FindOutMore': 'Saber mais',
};
