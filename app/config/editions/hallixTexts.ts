import type { TranslationKey } from '#/i18n/translationKeys';

type Texts = { readonly [Key in TranslationKey<string>]?: string };

const en = {
  'carApiInfoScreen.modalText':
    'Connect your %{carMake} account to track away-from-home charges and charge at low cost.',
  'landingScreen.subtitle1': 'Ready to save money?',
  'landingScreen.subtitle3':
    "Saving is easy - we'll smart charge your vehicle at the times best for your energy bill and the grid.",
  'landingScreen.subtitle4':
    'Use the app to see the cost and energy consumption of your EV charging, at home and on the go.',
  'landingScreen.title3': 'Save money',
  'statsScreen.modalText':
    'Track how much energy you use. View how much money you’ve saved by smart charging. ',
  'tariffNotSupported.carbonInfoTitle': 'Take load off the grid',
} satisfies Texts;

type Wording = Record<keyof typeof en, string>;

const nl: Wording = {
  'carApiInfoScreen.modalText':
    'Koppel je %{carMake}-account om ook laadbeurten onderweg te volgen en zo goedkoop mogelijk te laden.',
  'landingScreen.subtitle1': 'Klaar om geld te besparen?',
  'landingScreen.subtitle3':
    'Besparen gaat vanzelf: we laden je auto op de beste momenten voor je energierekening en het stroomnet.',
  'landingScreen.subtitle4':
    'In de app zie je wat laden kost en hoeveel stroom je gebruikt, thuis en onderweg.',
  'landingScreen.title3': 'Bespaar geld',
  'statsScreen.modalText':
    'Zie hoeveel stroom je gebruikt en hoeveel geld je met slim laden hebt bespaard. ',
  'tariffNotSupported.carbonInfoTitle': 'Het stroomnet ontlasten',
};

const de: Wording = {
  'carApiInfoScreen.modalText':
    'Verbinde dein %{carMake}-Konto, um auch das Laden unterwegs zu sehen und günstig zu laden.',
  'landingScreen.subtitle1': 'Bereit, Geld zu sparen?',
  'landingScreen.subtitle3':
    'Sparen ist einfach: Wir laden dein Auto dann, wenn es für deine Stromrechnung und das Netz am besten ist.',
  'landingScreen.subtitle4':
    'Sieh in der App, was das Laden kostet und wie viel Strom dein Auto braucht – zu Hause und unterwegs.',
  'landingScreen.title3': 'Spar Geld',
  'statsScreen.modalText':
    'Sieh, wie viel Strom du brauchst und wie viel Geld du mit smartem Laden sparst. ',
  'tariffNotSupported.carbonInfoTitle': 'Das Stromnetz entlasten',
};

const es: Wording = {
  'carApiInfoScreen.modalText':
    'Conecta tu cuenta de %{carMake} para seguir las cargas fuera de casa y cargar con menos coste.',
  'landingScreen.subtitle1': '¿Quieres ahorrar dinero?',
  'landingScreen.subtitle3':
    'Ahorrar es fácil: cargaremos tu coche a las mejores horas para tu factura y la red.',
  'landingScreen.subtitle4':
    'Consulta en la app el coste y la energía de tus cargas, en casa y fuera.',
  'landingScreen.title3': 'Ahorra dinero',
  'statsScreen.modalText':
    'Consulta cuánta energía usas y cuánto dinero has ahorrado con la carga inteligente. ',
  'tariffNotSupported.carbonInfoTitle': 'Aliviará la red',
};

const it: Wording = {
  'carApiInfoScreen.modalText':
    'Collega il tuo account %{carMake} per seguire le ricariche fuori casa e ricaricare con costi più bassi.',
  'landingScreen.subtitle1': 'Vuoi risparmiare denaro?',
  'landingScreen.subtitle3':
    'Risparmiare è facile: la ricarica smart sceglie i momenti migliori per la tua bolletta e per la rete.',
  'landingScreen.subtitle4':
    'Nell’app vedi il costo e il consumo di energia delle tue ricariche, a casa e fuori.',
  'landingScreen.title3': 'Meno spese',
  'statsScreen.modalText':
    'Guarda quanta energia usi e quanto denaro hai risparmiato con la ricarica smart. ',
  'tariffNotSupported.carbonInfoTitle': 'Alleggerisce la rete',
};

const pt: Wording = {
  'carApiInfoScreen.modalText':
    'Liga a tua conta %{carMake} para acompanhares as cargas fora de casa e otimizares o custo.',
  'landingScreen.subtitle1': 'Queres poupar dinheiro?',
  'landingScreen.subtitle3':
    'Poupar é fácil: carregamos o teu carro nas melhores horas para a tua fatura e para a rede.',
  'landingScreen.subtitle4':
    'Vê na app o custo e o consumo de energia do teu carro elétrico, em casa e fora dela.',
  'landingScreen.title3': 'Poupa dinheiro',
  'statsScreen.modalText':
    'Acompanha a energia que usas. Vê quanto dinheiro poupaste com o carregamento inteligente. ',
  'tariffNotSupported.carbonInfoTitle': 'Aliviar a rede',
};

/** What would otherwise speak of carbon, of which these editions show nothing. */
export const hallixTexts: Record<string, Texts> = { de, en, es, it, nl, pt };
