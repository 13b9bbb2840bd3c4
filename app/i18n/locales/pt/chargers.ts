/*
 * Provides the European Portuguese texts for finding, connecting and troubleshooting a home
 * charger, keyed by screen and step. General screens come first, followed by groups for particular
 * charger brands, whose steps cover sign-in, Wi-Fi details, identifiers or access grants. Variants
 * of one message are separate keys with a suffix, so the choice between, say, an optional and a
 * required title is made by the code that reads this table. The module has no logic of its own,
 * and its type-only English import serves just to hold both languages to the same keys.
 */
import type { chargers as english } from '../en/chargers';

/**
 * The compiler checks that the keys equal the English ones, not what the strings contain. Several
 * texts are fragments joined on screen: 'chargePointPermissions.description' ends in "tens de" and
 * needs infinitives after it, and manual1 keeps a trailing space so that "ligação" does not stick
 * to it. Slots inside href attributes must stay within their quotes or the link breaks. Wording
 * such as "à %{appName}" assumes a feminine app name. Format hints must agree with their examples:
 * XX-12345 is 2 + 1 + 5 = 8 characters, as invalidSerialEO says, and 012345678901 has the 12
 * digits invalidSerial asks for.
 */
export const chargers: Record<keyof typeof english, string> = {
  'chargerConfirmScreen.headline': 'Configurámos o teu',
  'chargerConfirmScreen.headlinePending': 'Estamos a configurar o teu',
  'chargerConfirmScreen.serialNumber': 'Número de série',
  'chargerConfirmScreen.manufacturer': 'Fabricante',
  'chargerConfirmScreen.model': 'Modelo',
  'confirmChargerEmail.title': 'À procura do teu carregador…',
  'confirmChargerEmail.description':
    'Quando o teu carregador foi instalado, o instalador registou-o com um endereço de e-mail. \n\nNão encontramos nenhum carregador associado a',
  'confirmChargerEmail.differentEmailButton': 'Usei outro e-mail',
  'confirmChargerEmail.correctEmailButton': 'Este e-mail está certo',
  'howYouChargeScreen.titleOptional': 'Como carregas em casa? (opcional)',
  'howYouChargeScreen.titleRequired': 'Como carregas em casa?',
  'howYouChargeScreen.description': '',
  'howYouChargeScreen.placeholder': 'p. ex., marca e modelo do carregador',
  'howYouChargeScreen.inputNotProvided': 'Diz-nos como carregas em casa',
  'chargeNotSupportedScreen.title': 'Lamentamos, ainda não suportamos esse carregador',
  'chargeNotSupportedScreen.description':
    'Estamos a trabalhar para suportar mais carregadores e integrar mais carros.\n\n Achas que isto é um engano? A nossa equipa de apoio pode ajudar.',
  'chargeNotSupportedScreen.buttonSupport': 'Contactar o apoio',
  'chargeNotSupportedScreen.buttonMoreInfo': 'Saber mais',
  'chargeNotSupportedScreen.emailSubject': 'Configuração inicial – carregador não suportado',
  'chargeNotSupportedScreen.emailBody':
    '\n\n-------\nIndica-nos:\n• A marca e o modelo do teu carregador\n• O nome do instalador\n• A tua morada e o código postal\n\nPara avarias de hardware, contacta o instalador ou o fabricante.',
  'chargeNotFoundScreen.title': 'Não encontrámos o teu carregador',
  'chargeNotFoundScreen.description':
    'O carregamento inteligente só funciona com o carregador ligado. Verifica o sinal ou a ligação à internet do carregador, ou contacta a nossa equipa de apoio.',
  'chargeNotFoundScreen.descriptionEO':
    'Verifica o endereço de e-mail e o número de série que introduziste. Podes usar a seta no canto superior esquerdo para voltares aos ecrãs anteriores. Também podes contactar a nossa equipa de apoio.',
  'chargeNotFoundScreen.descriptionWiFi':
    'O teu carregador não se ligou ao teu Wi-Fi. Verifica a palavra-passe e se a rede usa 2,4 GHz.',
  'chargeNotFoundScreen.descriptionWallbox':
    'O carregamento inteligente só funciona com o carregador ligado. Verifica o número de série que introduziste e o sinal ou a ligação à internet do carregador.',
  'chargeNotFoundScreen.descriptionConnectedCar':
    'Não te preocupes: como ligaste a conta do teu carro, o carregamento inteligente funciona na mesma. A nossa equipa de apoio pode ajudar-te a ligar o carregador.',
  'chargeNotFoundScreen.buttonSupport': 'Contactar o apoio',
  'chargeNotFoundScreen.buttonSetupGuide': 'Guia de configuração',
  'chargeNotFoundScreen.buttonTryAgain': 'Tentar de novo',
  'chargeNotFoundScreen.emailSubject': 'Configuração inicial – Carregador não encontrado',
  'chargeNotFoundScreen.emailBody':
    '\n\n-------\nIndica-nos:\n• O número de série do teu carregador\n• O nome do instalador\n• A tua morada e o código postal\n\nPara avarias de hardware, contacta o instalador ou o fabricante.',
  'chargeNotFoundScreen.tryAgain': 'Tentar de novo',
  'howYouChargeAtHomeScreen.titleOptional': 'Liga o teu carregador (opcional)',
  'howYouChargeAtHomeScreen.titleRequired': 'Liga o teu carregador',
  'howYouChargeAtHomeScreen.descriptionOptional':
    'O carregamento inteligente também funciona sem este passo.',
  'howYouChargeAtHomeScreen.descriptionRequired':
    'Assim, o teu carro carrega quando a energia é mais barata.',
  'howYouChargeAtHomeScreen.homeChargerButton': 'Ligar um carregador',
  'chargerEmailScreen.title': 'Introduz o e-mail que deste ao instalador',
  'chargerEmailScreen.titleEO': 'Introduz o e-mail que usas na app da EO',
  'chargerEmailScreen.description':
    'Vamos usá-lo para procurar o teu carregador no nosso sistema. ',
  'chargerEmailScreen.note':
    'Se encontrarmos o carregador, a tua conta continua registada com o e-mail que usaste para iniciar sessão nesta app.',
  'chargerEmailScreen.placeholder': 'Endereço de e-mail',
  'chargerEmailScreen.invalidEmail': 'O e-mail «%{input}» não é válido',
  'chargerListScreen.navTitle': 'Selecionar marca',
  'chargerListScreen.footerTitle': 'Tenho outro',
  'chargerListScreen.beta': 'BETA',
  'evseModelListScreen.navTitle': 'Selecionar modelo',
  'chargerDetails.title': 'Carregador doméstico',
  'chargerDetails.status': 'Estado',
  'chargerDetails.lastContacted': 'Último contacto',
  'chargerDetails.idNumber': 'ID',
  'chargerDetails.serialNumber': 'Número de série',
  'chargerDetails.manufacturer': 'Fabricante',
  'chargerDetails.model': 'Modelo',
  'chargerDetails.online': 'Online',
  'chargerDetails.offline': 'Offline',
  'chargerDetails.enrolled': 'Inscrito',
  'chargerDetails.partnerText': 'O parceiro do teu carregador',
  'chargerDetails.pending': 'Pendente',
  'chargerDetails.pendingExplanation': 'Porque é que o estado está pendente?',
  'chargerDetails.pendingExplanationBody':
    'O estado da ligação pode demorar até 72 horas a passar a «online» e os dados a aparecer na app. Avisamos-te quando a ligação estiver concluída.',
  'findChargePoint.title': 'Encontra o teu carregador ChargePoint',
  'findChargePoint.description':
    'Obrigado por autorizares a %{appName} a ligar-se à tua conta ChargePoint. Agora, encontra e liga o teu carregador para começares a carregar de forma inteligente.',
  'findChargePoint.button': 'Procurar carregador',
  'confirmChargerSerialNumber.title': 'Introduz o número de série do teu carregador',
  'confirmChargerSerialNumber.titleEO': 'Introduz o número de série do teu carregador EO',
  'confirmChargerSerialNumber.titleSyncEV': 'Introduz o ID do teu carregador BG SyncEV',
  'confirmChargerSerialNumber.description':
    'Para ligares o carregador, introduz o número de série.',
  'confirmChargerSerialNumber.descriptionEO':
    'Vamos usá-lo para procurar o teu carregador no nosso sistema. Usa o seguinte formato: XX-12345',
  'confirmChargerSerialNumber.descriptionSyncEV':
    'Vamos usá-lo para procurar o teu carregador no nosso sistema.',
  'confirmChargerSerialNumber.placeholder': '012345678901',
  'confirmChargerSerialNumber.placeholderEO': 'XX-12345',
  'confirmChargerSerialNumber.placeholderSyncEV': 'ABCD1234',
  'confirmChargerSerialNumber.invalidSerial': 'Introduz 12 dígitos',
  'confirmChargerSerialNumber.invalidSerialEO': 'Introduz 8 caracteres',
  'confirmChargerSerialNumber.invalidSerialSyncEV': 'Introduz o número de série completo',
  'confirmChargerSerialNumber.note':
    'O número de série está no canto inferior direito do carregador ou na app ChargePoint, em Settings > About your Charger',
  'confirmChargerSerialNumber.noteEO': 'O número de série da EO está na tampa do carregador.',
  'confirmChargerSerialNumber.noteSyncEV':
    'O ID do carregador BG SyncEV está no manual do carregador ou impresso na caixa de transporte.',
  'confirmChargerSerialNumber.button': 'Procurar carregador',
  'chargePointPermissions.title': 'Liga o teu ChargePoint',
  'chargePointPermissions.description': 'Para usares o carregamento inteligente, tens de',
  'chargePointPermissions.itemLoginTitle': 'Iniciar sessão na ChargePoint',
  'chargePointPermissions.itemLoginInfo':
    'Vais ser encaminhado para a app ou o site da ChargePoint',
  'chargePointPermissions.itemAuthoriseTitle': 'Autorizar a %{appName}',
  'chargePointPermissions.itemAuthoriseInfo': 'Dá acesso ao teu carregador ChargePoint',
  'chargePointPermissions.itemReturnTitle': 'Voltar à %{appName}',
  'chargePointPermissions.itemReturnInfo':
    'Depois, encontra o teu carregador e começa a carregar de forma inteligente',
  'chargePointPermissions.supportNote':
    '<p>De momento, só suportamos carregadores da ChargePoint, Inc. nos EUA.</p><p><u>Não estás nos EUA?</u></p>',
  'chargePointPermissions.button': 'Entrar na ChargePoint',
  'chargerOfflineModal.lastContacted': 'Último contacto: %{time}',
  'chargerOfflineModal.title': 'O teu carregador perdeu a ligação',
  'chargerOfflineModal.text':
    'Desliga o carregador, espera 30 segundos e volta a ligá-lo.\n\nSe não resultar, contacta o instalador ou o fabricante.',
  'chargerOfflineModal.buttonTitle': 'Resolver problemas',
  'wifiPermissions.permissionsText':
    'Precisamos de acesso à localização exata para ligarmos e configurarmos o teu carregador. Ativa-o nas definições do teu dispositivo.',
  'wifiErrors.locationServicesOff':
    'Precisamos de acesso à tua localização para procurar redes. Ativa-o nas definições.',
  'wifiErrors.couldNotConnect': 'Não encontrámos a rede. O nome introduzido pode estar errado',
  'wifiErrors.passphraseIncorrect':
    'A palavra-passe está errada ou esta rede está guardada no teu dispositivo com outra palavra-passe',
  'wifiErrors.userDenied': 'Precisamos de ligar à tua rede Wi-Fi para configurar o teu carregador',
  'wifiErrors.wifiOff': 'O Wi-Fi do teu telemóvel está desligado. Liga-o e tenta de novo.',
  'wifiErrors.timedOut':
    'O teu telemóvel não se ligou a tempo. Verifica a palavra-passe, tenta de novo e aceita quando o telemóvel perguntar.',
  'wifiErrors.waitBeforeRefreshingTitle': 'Espera antes de atualizar',
  'wifiErrors.waitBeforeRefreshing':
    'Atingiste o limite de atualizações. Espera cerca de 2 minutos antes de tentares de novo',
  'wifiErrors.unexpectedError': 'Ocorreu um erro inesperado',
  'wifiErrors.ok': 'OK',
  'smartenIt.pairing.title': 'Põe o SmartenIt em modo de emparelhamento',
  'smartenIt.pairing.description1': 'Liga o teu VedidOrur e prime o botão SET 9 vezes seguidas.',
  'smartenIt.pairing.description2': 'Depois, toca em «Continuar»',
  'smartenIt.pairing.info':
    'Não primas o botão SET mais de 9 vezes seguidas. Se precisares de tentar de novo, faz uma pausa de 3 segundos.',
  'smartenIt.pairing.cta': 'Continuar',
  'smartenIt.pairing.connecting.title': 'Está quase!',
  'smartenIt.pairing.connecting.subtitle':
    'Estamos a ligar ao teu carregador VedidOrur. Demora cerca de 1 minuto.',
  'smartenIt.pairing.configuring.title': 'Está quase!',
  'smartenIt.pairing.configuring.subtitle':
    'Estamos a configurar o teu carregador VedidOrur. Demora cerca de 1 minuto.',
  'smartenIt.pairing.finding.title': 'À procura do carregador no sistema…',
  'smartenIt.pairing.finding.subtitle':
    'Estamos a procurar o teu carregador. Demora cerca de 1 minuto.',
  'smartenIt.chargerNetworkingFailure.title': 'A tentar ligar o teu carregador…',
  'smartenIt.chargerNetworkingFailure.description':
    'Ocorreu um problema técnico ao ligar o VedidOrur ao Wi-Fi.\nTenta de novo.',
  'smartenIt.chargerNetworkingFailure.cta': 'Tentar de novo',
  'smartenIt.chargerNetworkingFailure.or': 'ou',
  'smartenIt.chargerNetworkingFailure.manual1': 'Configura o Wi-Fi manualmente através desta ',
  'smartenIt.chargerNetworkingFailure.manual2': 'ligação',
  'smartenIt.selectWiFi.title': 'Seleciona a tua rede Wi-Fi',
  'smartenIt.selectWiFi.description':
    'Mais tarde, vamos usar a tua rede Wi-Fi segura para ligar o carregador VedidOrur.',
  'smartenIt.selectWiFi.info':
    'O teu carregador só se liga a redes seguras de 2,4 GHz, protegidas por palavra-passe. Não se liga a redes de 5 GHz.',
  'smartenIt.selectWiFi.cta': 'Atualizar',
  'smartenIt.selectWiFi.networkNotFound': 'Não encontras a tua rede?',
  'smartenIt.selectWiFi.empty': 'Não encontrámos redes seguras',
  'smartenIt.selectWiFi.errorTitle': 'A procura de redes falhou',
  'smartenIt.selectWiFi.errorSubtitle': 'Introduz os dados do Wi-Fi manualmente',
  'smartenIt.helpCard.gotIt': 'Percebi',
  'smartenIt.helpCard.contactSupport': 'Contactar o apoio',
  'smartenIt.helpCard.email.subject': 'Rede do carregador VedidOrur não encontrada',
  'smartenIt.helpCard.email.body': 'Não encontro a minha rede Wi-Fi na app',
  'smartenIt.cannotFindNetworkCard.title': 'Não encontras a tua rede?',
  'smartenIt.cannotFindNetworkCard.body':
    '<p>O teu carregador só se liga a redes seguras de 2,4 GHz, protegidas por palavra-passe.</p><ul><li>No Android, permite o acesso à localização</li><li>Verifica se há sinal de Wi-Fi junto ao carregador</li><li>Se for preciso, instala um repetidor de 2,4 GHz</li><li>Desliga o router e volta a ligá-lo</li></ul>',
  'smartenIt.wifiDetailsErrorCard.title': 'Problemas com a palavra-passe?',
  'smartenIt.wifiDetailsErrorCard.body':
    '<p>Verifica se escolheste a rede certa e se a palavra-passe não tem erros. As palavras-passe distinguem maiúsculas de minúsculas.</p>',
  'smartenIt.passwordEntry.title': 'Introduz os dados do teu Wi-Fi',
  'smartenIt.passwordEntry.networkName': 'Nome da rede',
  'smartenIt.passwordEntry.networkNameInvalid': 'Tens de indicar o nome da rede',
  'smartenIt.passwordEntry.password': 'Palavra-passe',
  'smartenIt.passwordEntry.passwordInvalid':
    'Palavra-passe errada. As palavras-passe distinguem maiúsculas de minúsculas',
  'smartenIt.passwordEntry.info':
    'O teu carregador só se liga a redes seguras de 2,4 GHz, protegidas por palavra-passe. Não se liga a redes de 5 GHz.',
  'smartenIt.passwordEntry.next': 'Seguinte',
  'smartenIt.passwordEntry.processing.title': 'Está quase!',
  'smartenIt.passwordEntry.processing.subtitle':
    'Espera enquanto validamos a tua rede Wi-Fi. Pode demorar alguns segundos.',
  'smartenIt.passwordEntry.validated.title': 'Wi-Fi validado!',
  'smartenIt.passwordEntry.validated.subtitle':
    'Toca em «Continuar» para começares a emparelhar o carregador VedidOrur com a tua rede Wi-Fi.',
  'smartenIt.passwordEntry.validated.cta': 'Continuar',
  'smartenIt.passwordEntry.tryAgain': 'Tentar de novo',
  'smartenIt.passwordEntry.help': 'Ajuda',
  'smartenIt.passwordEntry.error':
    'Verifica se o nome está bem escrito e se usas uma rede de 2,4 GHz protegida por palavra-passe.',
  'easee.pairing.title': 'Inicia sessão na tua conta Easee',
  'easee.pairing.username': 'Nome de utilizador ou e-mail da Easee',
  'easee.pairing.password': 'Palavra-passe da Easee',
  'easee.pairing.usernameInvalid': 'Verifica o teu nome de utilizador',
  'easee.pairing.passwordInvalid': 'Verifica a tua palavra-passe',
  'easee.pairing.disclaimer':
    'Não guardamos os teus dados de acesso à Easee. Só os usamos desta vez, para associar o teu carregador Easee à %{appName}.',
  'easee.pairing.next': 'Seguinte',
  'easee.pairing.tryAgain': 'Tentar de novo',
  'easee.pairing.apiError': 'Houve um problema na ligação à Easee. Tenta de novo',
  'easee.selectCharger.multipleChargers.title': 'Encontrámos vários carregadores Easee',
  'easee.selectCharger.multipleChargers.explained':
    'Seleciona o carregador que queres ligar à %{appName}. Para saberes qual é, procura o ID abaixo na tua app da Easee.',
  'easee.selectCharger.notFound.title': 'Não encontrámos o teu carregador Easee',
  'easee.selectCharger.notFound.explained':
    'Verifica se iniciaste sessão na conta Easee certa e se o carregador está associado à Easee.',
  'easee.selectCharger.apiError.title': 'Não conseguimos ligar à Easee',
  'easee.selectCharger.apiError.explained':
    'Houve um problema na ligação à tua conta Easee. Verifica se o carregador está configurado na Easee e se os dados da conta estão certos.',
  'easee.selectCharger.next': 'Seguinte',
  'easee.selectCharger.back': 'Voltar',
  'enelX.continueButtonText': 'Continuar',
  'enelX.intro.boldText': 'Para ligares o carregador, tens de partilhar o ID da tua JuiceBox.',
  'enelX.intro.description':
    'Usamos o ID para ligar ao teu carregador, acompanhar os dados de carregamento e iniciar e parar as cargas.',
  'enelX.intro.title': 'Liga o teu carregador Enel X',
  'enelX.idForm.description':
    'O ID da JuiceBox tem 28 dígitos e está na parte lateral do carregador.',
  'enelX.idForm.inputHelp': 'Também o encontras na app Enel X JuiceNet, em Device Settings.',
  'enelX.idForm.invalidInput': 'Introduz 28 dígitos',
  'enelX.idForm.idPlaceholder': 'ID da JuiceBox',
  'enelX.idForm.title': 'Introduz o ID da JuiceBox do teu carregador',
  'wallbox.intro.title': 'Liga o teu carregador Wallbox',
  'wallbox.intro.description':
    'Para ligares o carregador, primeiro tens de introduzir o nosso URL OCPP nas definições da app Wallbox. ',
  'wallbox.intro.descriptionLink': 'Vê aqui o guia de configuração',
  'wallbox.intro.ocppInfo': 'Copia o nosso URL OCPP',
  'wallbox.introConfirmation.title': 'Antes de continuares, confirma que, na app Wallbox:',
  'wallbox.introConfirmation.check1': 'Configuraste o carregador',
  'wallbox.introConfirmation.check2': 'Introduziste o nosso URL no campo OCPP',
  'wallbox.introConfirmation.button': 'Concluir',
  'wallbox.serialEntryPage.title': 'Introduz o número de série do teu carregador Wallbox',
  'wallbox.serialEntryPage.description': 'Vamos usá-lo para procurar o teu carregador.',
  'wallbox.serialEntryPage.inputPlaceholder': 'Introduz o número de série',
  'wallbox.serialEntryPage.invalidTextInput': 'Introduz um número de série válido.',
  'wallbox.serialEntryPage.note':
    'O número de série (SN) tem, pelo menos, seis dígitos e está no lado esquerdo do carregador.',
  'wallbox.serialEntryPage.buttonText': 'Verificar número de série',
  'zaptec.setup.title': 'Configura o teu carregador Zaptec',
  'zaptec.setup.description':
    '<p>O teu carregador tem de estar instalado e online. Precisas de ajuda? Vê <a href="%{zaptecSupportURL}">o guia de configuração</a>.</p>',
  'zaptec.grant.title': 'Dá acesso',
  'zaptec.grant.description':
    '<p>Dá-nos acesso ao teu carregador no <a href="https://portal.zaptec.example/access?partner=orvane">portal da Zaptec</a>.</p>',
  'zaptec.connect.title': 'Liga o teu carregador',
  'zaptec.connect.step1': 'Passo 1',
  'zaptec.connect.step1Instructions': 'Abre a app da Zaptec e escolhe o teu carregador.',
  'zaptec.connect.step2': 'Passo 2',
  'zaptec.connect.step2Instructions':
    '<p>Inicia sessão no <a href="https://portal.zaptec.example">portal da Zaptec</a> e segue <a href="%{zaptecConnectionGuide}">o guia de ligação</a>.</p>',
  'zaptec.modal.title': 'Antes de começares',
  'zaptec.modal.check1': 'O teu carregador está instalado',
  'zaptec.modal.check2': 'O teu carregador está online',
  'zaptec.modal.check3': 'Tens uma conta Zaptec',
  'zaptec.serialNumber.title': 'Introduz o número de série do teu carregador Zaptec',
  'zaptec.serialNumber.description': 'Vamos usá-lo para procurar o teu carregador.',
  'zaptec.serialNumber.inputPlaceholder': 'Introduz o número de série',
  'zaptec.serialNumber.invalidTextInput': 'Introduz um número de série válido.',
  'zaptec.serialNumber.note':
    'Procura o número de série na parte de baixo do carregador. Tem 9 caracteres e começa por Z.',
  'zaptec.serialNumber.button': 'Verificar número de série',
  'zaptec.buttonTitle': 'Continuar',
};
