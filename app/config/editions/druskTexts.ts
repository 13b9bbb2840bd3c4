import type { TranslationKey } from '#/i18n/translationKeys';

type Texts = { readonly [Key in TranslationKey<string>]?: string };

const en = {
  'addressCapture.addressCaptureModal.description1':
    'With it we can tell charging at home from charging elsewhere.',
  'addressCapture.mapNote': 'Move the pin to the exact location of your home charger.',
  'addressCaptureSuccess.body': 'We can now tell charging at home from charging elsewhere.',
  'carApiInfoScreen.itemTitle1': 'Works with any home charger',
  'carApiInfoScreen.modalText':
    'Connect your %{carMake} account to track away-from-home charges as well.',
  'carApiInfoScreen.subtitle': 'Log in with your %{carMake} credentials to connect your vehicle',
  'chargingAddresses.chargerExplainer':
    'What your car charges here counts as charging at home. Anything else is charged elsewhere.',
  'chargingAddresses.chargerIsUnknown':
    'We don’t know yet where your charger is. We need its place to recognise charging at home.',
  'closeAccount.bodyInProgress':
    "<p>Your account and all associated data will be deleted within <span>7 days</span>.<br/><br/>Until then, you'll still be able to view your charging data.</p>",
  'energySetupScreen.description': 'We use this to work out what charging at home costs you.',
  'energySetupScreen.title': 'Tell us your electricity plan',
  'howYouChargeAtHomeScreen.descriptionOptional': 'Your car already tells us what it charges.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'It tells us what your car charges.',
  'landingScreen.subtitle1': 'Ready to keep track of your charging?',
  'locationSetup.subtitle': 'It lets us tell charging at home from charging elsewhere.',
  'onboardingWelcome.body': 'To get started, add details about your',
  'statsScreen.modalText': 'Track how much energy you use, and what it costs you. ',
  'suggestedAddress.helpModal.body':
    'It lets us tell charging at home from charging at public chargers.',
  'tariffDetails.caption':
    'We use this to work out what charging at home costs you. Costs are estimates.',
  'tariffNotSupported.note': 'The real cost depends on your supplier.',
  'tariffNotSupported.subtitle':
    'We will add your energy details within 2-3 business days. Until then, the app will:',
  'tariffNotSupported.subtitleEmailingBill':
    'Once we receive your bill, we will add your energy details within 2-3 business days. Until then, the app will:',
  'tariffSettings.setupSubtitle': 'We use this to work out what charging at home costs you.',
} satisfies Texts;

type Wording = Record<keyof typeof en, string>;

const nl: Wording = {
  'addressCapture.addressCaptureModal.description1':
    'Zo weten we of je thuis laadt of ergens anders.',
  'addressCapture.mapNote': 'Zet de speld precies op de plek van je laadpaal thuis.',
  'addressCaptureSuccess.body': 'We weten nu of je thuis laadt of ergens anders.',
  'carApiInfoScreen.itemTitle1': 'Werkt met elke laadpaal thuis',
  'carApiInfoScreen.modalText':
    'Koppel je %{carMake}-account om ook je laadbeurten onderweg te volgen.',
  'carApiInfoScreen.subtitle': 'Log in met je %{carMake}-account om je auto te koppelen',
  'chargingAddresses.chargerExplainer':
    'Wat je auto hier laadt, telt als thuis laden. Al het andere laad je ergens anders.',
  'chargingAddresses.chargerIsUnknown':
    'We weten nog niet waar je laadpaal staat. Die plek hebben we nodig om thuis laden te herkennen.',
  'closeAccount.bodyInProgress':
    '<p>We wissen je account en alle gegevens binnen <span>7 dagen</span>.<br/><br/>Tot die tijd kun je je laadgegevens nog bekijken.</p>',
  'energySetupScreen.description': 'Hiermee berekenen we wat thuis laden je kost.',
  'energySetupScreen.title': 'Vertel ons je stroomtarief',
  'howYouChargeAtHomeScreen.descriptionOptional': 'Je auto vertelt ons al wat hij laadt.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'Zo weten we wat je auto laadt.',
  'landingScreen.subtitle1': 'Klaar om je laadbeurten te volgen?',
  'locationSetup.subtitle': 'Zo weten we of je thuis laadt of ergens anders.',
  'onboardingWelcome.body': 'Om te beginnen hebben we dit van je nodig',
  'statsScreen.modalText': 'Zie hoeveel stroom je gebruikt en wat die je kost. ',
  'suggestedAddress.helpModal.body':
    'Met je thuisadres weten we of je thuis laadt of aan een openbare laadpaal.',
  'tariffDetails.caption':
    'Hiermee berekenen we wat thuis laden je kost. De kosten zijn een schatting.',
  'tariffNotSupported.note': 'De echte kosten hangen af van je leverancier.',
  'tariffNotSupported.subtitle':
    'Binnen 2 tot 3 werkdagen voegen we je energiegegevens toe. Tot die tijd zal de app:',
  'tariffNotSupported.subtitleEmailingBill':
    'Als we je rekening hebben, voegen we binnen 2 tot 3 werkdagen je energiegegevens toe. Tot die tijd zal de app:',
  'tariffSettings.setupSubtitle': 'Hiermee berekenen we wat thuis laden je kost.',
};

const de: Wording = {
  'addressCapture.addressCaptureModal.description1':
    'So wissen wir, ob du zu Hause oder anderswo lädst.',
  'addressCapture.mapNote': 'Setz die Nadel genau auf deine Wallbox.',
  'addressCaptureSuccess.body': 'Jetzt wissen wir, ob du zu Hause oder anderswo lädst.',
  'carApiInfoScreen.itemTitle1': 'Geht mit jeder Wallbox',
  'carApiInfoScreen.modalText':
    'Verbinde dein %{carMake}-Konto, um auch das Laden unterwegs zu sehen.',
  'carApiInfoScreen.subtitle':
    'Melde dich mit deinem %{carMake}-Konto an, um dein Auto zu verbinden',
  'chargingAddresses.chargerExplainer':
    'Was dein Auto hier lädt, zählt als Laden zu Hause. Alles andere lädst du anderswo.',
  'chargingAddresses.chargerIsUnknown':
    'Wir wissen noch nicht, wo deine Wallbox ist. Nur so erkennen wir, wann du zu Hause lädst.',
  'closeAccount.bodyInProgress':
    '<p>Dein Konto und alle Daten dazu werden innerhalb von <span>7 Tagen</span> gelöscht.<br/><br/>Bis dahin kannst du deine Ladedaten weiter ansehen.</p>',
  'energySetupScreen.description': 'Damit berechnen wir, was dich das Laden zu Hause kostet.',
  'energySetupScreen.title': 'Nenn uns deinen Stromtarif',
  'howYouChargeAtHomeScreen.descriptionOptional': 'Dein Auto sagt uns schon, was es lädt.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'So wissen wir, was dein Auto lädt.',
  'landingScreen.subtitle1': 'Behalte dein Laden im Blick',
  'locationSetup.subtitle': 'So wissen wir, ob du zu Hause oder anderswo lädst.',
  'onboardingWelcome.body': 'Zum Start brauchen wir ein paar Angaben:',
  'statsScreen.modalText': 'Sieh, wie viel Strom du brauchst und was er dich kostet. ',
  'suggestedAddress.helpModal.body':
    'Mit deiner Adresse wissen wir, ob du zu Hause oder an einer öffentlichen Ladesäule lädst.',
  'tariffDetails.caption':
    'Damit berechnen wir, was dich das Laden zu Hause kostet. Die Kosten sind geschätzt.',
  'tariffNotSupported.note': 'Was du wirklich zahlst, hängt von deinem Anbieter ab.',
  'tariffNotSupported.subtitle':
    'In 2–3 Werktagen tragen wir deine Energiedaten ein. Bis dahin wird die App:',
  'tariffNotSupported.subtitleEmailingBill':
    'Sobald deine Rechnung da ist, tragen wir deine Energiedaten in 2–3 Werktagen ein. Bis dahin wird die App:',
  'tariffSettings.setupSubtitle': 'Damit berechnen wir, was dich das Laden zu Hause kostet.',
};

const es: Wording = {
  'addressCapture.addressCaptureModal.description1':
    'Así sabemos si cargas en casa o en otro lugar.',
  'addressCapture.mapNote': 'Mueve el marcador al punto exacto de tu cargador.',
  'addressCaptureSuccess.body': 'Ahora sabemos si cargas en casa o en otro lugar.',
  'carApiInfoScreen.itemTitle1': 'Funciona con cualquier cargador',
  'carApiInfoScreen.modalText':
    'Conecta tu cuenta de %{carMake} para seguir también las cargas fuera de casa.',
  'carApiInfoScreen.subtitle': 'Inicia sesión con tu cuenta de %{carMake} para conectar tu coche',
  'chargingAddresses.chargerExplainer':
    'Lo que tu coche carga aquí cuenta como carga en casa. Lo demás, como carga fuera.',
  'chargingAddresses.chargerIsUnknown':
    'Aún no sabemos dónde está tu cargador. Lo necesitamos para reconocer las cargas en casa.',
  'closeAccount.bodyInProgress':
    '<p>Tu cuenta y todos sus datos se borrarán en un plazo de <span>7 días</span>.<br/><br/>Hasta entonces puedes seguir viendo tus datos.</p>',
  'energySetupScreen.description': 'Con tu tarifa calculamos lo que te cuesta cargar en casa.',
  'energySetupScreen.title': 'Cuéntanos tu tarifa eléctrica',
  'howYouChargeAtHomeScreen.descriptionOptional': 'Tu coche ya nos dice cuánto carga.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'Así sabemos cuánto carga tu coche.',
  'landingScreen.subtitle1': '¿Quieres seguir tus cargas?',
  'locationSetup.subtitle': 'Así sabemos si cargas en casa o en otro lugar.',
  'onboardingWelcome.body': 'Para empezar, necesitamos saber',
  'statsScreen.modalText': 'Consulta cuánta energía usas y lo que te cuesta. ',
  'suggestedAddress.helpModal.body':
    'Con tu domicilio sabemos si cargas en casa o en un cargador público.',
  'tariffDetails.caption':
    'Con tu tarifa calculamos lo que te cuesta cargar en casa. Los costes son estimados.',
  'tariffNotSupported.note': 'El coste real depende de tu compañía.',
  'tariffNotSupported.subtitle':
    'Añadiremos los datos de tu energía en 2-3 días laborables. Hasta entonces, la app:',
  'tariffNotSupported.subtitleEmailingBill':
    'Cuando recibamos tu factura, añadiremos los datos en 2-3 días laborables. Hasta entonces, la app:',
  'tariffSettings.setupSubtitle': 'Con estos datos calculamos lo que te cuesta cargar en casa.',
};

const it: Wording = {
  'addressCapture.addressCaptureModal.description1': 'Così sappiamo se ricarichi a casa o altrove.',
  'addressCapture.mapNote': 'Sposta il segnaposto sulla posizione esatta della wallbox.',
  'addressCaptureSuccess.body': 'Ora sappiamo se ricarichi a casa o altrove.',
  'carApiInfoScreen.itemTitle1': 'Funziona con qualsiasi wallbox',
  'carApiInfoScreen.modalText':
    'Collega il tuo account %{carMake} per seguire anche le ricariche fuori casa.',
  'carApiInfoScreen.subtitle': 'Accedi con le tue credenziali %{carMake} per collegare l’auto',
  'chargingAddresses.chargerExplainer':
    'Quello che l’auto carica qui vale come ricarica a casa. Il resto vale come ricarica fuori casa.',
  'chargingAddresses.chargerIsUnknown':
    'Non sappiamo ancora dove si trova la wallbox. Ci serve per riconoscere le ricariche a casa.',
  'closeAccount.bodyInProgress':
    '<p>Il tuo account e tutti i dati associati saranno eliminati entro <span>7 giorni</span>.<br/><br/>Fino ad allora potrai ancora vedere i dati delle tue ricariche.</p>',
  'energySetupScreen.description':
    'In base alla tua tariffa calcoliamo quanto ti costa ricaricare a casa.',
  'energySetupScreen.title': 'Indicaci la tua offerta luce',
  'howYouChargeAtHomeScreen.descriptionOptional': 'La tua auto ci dice già quanto carica.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'Così sappiamo quanto carica la tua auto.',
  'landingScreen.subtitle1': 'Vuoi tenere d’occhio le tue ricariche?',
  'locationSetup.subtitle': 'Così sappiamo se ricarichi a casa o altrove.',
  'onboardingWelcome.body': 'Per iniziare ci servono questi dati',
  'statsScreen.modalText': 'Guarda quanta energia usi e quanto ti costa. ',
  'suggestedAddress.helpModal.body':
    'Con il tuo indirizzo sappiamo se ricarichi a casa o a una colonnina pubblica.',
  'tariffDetails.caption':
    'In base alla tua tariffa calcoliamo quanto ti costa ricaricare a casa. I costi sono stime.',
  'tariffNotSupported.note': 'Il costo reale dipende dal fornitore.',
  'tariffNotSupported.subtitle':
    'Aggiungeremo i dati della tua fornitura entro 2-3 giorni lavorativi. Fino ad allora l’app:',
  'tariffNotSupported.subtitleEmailingBill':
    'Quando riceveremo la tua bolletta, aggiungeremo i dati della fornitura entro 2-3 giorni lavorativi. Fino ad allora l’app:',
  'tariffSettings.setupSubtitle': 'Con questi dati calcoliamo quanto ti costa ricaricare a casa.',
};

const pt: Wording = {
  'addressCapture.addressCaptureModal.description1':
    'Assim sabemos se carregas em casa ou noutro sítio.',
  'addressCapture.mapNote': 'Move o marcador até à localização exata do teu carregador.',
  'addressCaptureSuccess.body': 'Agora sabemos se carregas em casa ou noutro sítio.',
  'carApiInfoScreen.itemTitle1': 'Funciona com qualquer carregador',
  'carApiInfoScreen.modalText':
    'Liga a tua conta %{carMake} para acompanhares também as cargas fora de casa.',
  'carApiInfoScreen.subtitle': 'Inicia sessão com os teus dados %{carMake} para ligares o carro',
  'chargingAddresses.chargerExplainer':
    'O que o teu carro carrega aqui conta como carga em casa. O resto conta como carga fora de casa.',
  'chargingAddresses.chargerIsUnknown':
    'Ainda não sabemos onde está o teu carregador. Precisamos disso para reconhecer as cargas em casa.',
  'closeAccount.bodyInProgress':
    '<p>A tua conta e todos os dados associados serão apagados no prazo de <span>7 dias</span>.<br/><br/>Até lá, podes continuar a ver os teus dados de carregamento.</p>',
  'energySetupScreen.description': 'Usamo-lo para calcular quanto te custa carregar em casa.',
  'energySetupScreen.title': 'Diz-nos qual é o teu tarifário de eletricidade',
  'howYouChargeAtHomeScreen.descriptionOptional': 'O teu carro já nos diz quanto carrega.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'Assim sabemos quanto o teu carro carrega.',
  'landingScreen.subtitle1': 'Queres acompanhar os teus carregamentos?',
  'locationSetup.subtitle': 'Assim sabemos se carregas em casa ou noutro sítio.',
  'onboardingWelcome.body': 'Para começares, adiciona os dados seguintes',
  'statsScreen.modalText': 'Acompanha a energia que usas e quanto te custa. ',
  'suggestedAddress.helpModal.body':
    'Com a tua morada sabemos se carregas em casa ou num carregador público.',
  'tariffDetails.caption':
    'Usamos o teu tarifário para calcular quanto te custa carregar em casa. Os custos são estimativas.',
  'tariffNotSupported.note': 'O custo real depende do teu fornecedor.',
  'tariffNotSupported.subtitle':
    'Vamos adicionar os teus dados de energia dentro de 2 a 3 dias úteis. Até lá, a app vai:',
  'tariffNotSupported.subtitleEmailingBill':
    'Quando recebermos a tua fatura, adicionamos os teus dados de energia dentro de 2 a 3 dias úteis. Até lá, a app vai:',
  'tariffSettings.setupSubtitle':
    'Usamos estes dados para calcular quanto te custa carregar em casa.',
};

/** What would otherwise promise charging at the best times: here nothing steers it. */
export const druskTexts: Record<string, Texts> = { de, en, es, it, nl, pt };
