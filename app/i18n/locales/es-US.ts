import { table as spanish } from './es/table';

/** The words of Spain and what Americans say for them, of the same gender and number. */
const WORDS = new Map(
  Object.entries({
    añadas: 'agregues',
    añade: 'agrega',
    añadid: 'agreguen',
    añadida: 'agregada',
    añadido: 'agregado',
    añadimos: 'agregamos',
    añadir: 'agregar',
    añadiremos: 'agregaremos',
    añadirlos: 'agregarlos',
    aparcamientos: 'estacionamientos',
    avería: 'falla',
    coche: 'carro',
    coches: 'carros',
    conduces: 'manejas',
    contador: 'medidor',
    coste: 'costo',
    costes: 'costos',
    encontráis: 'encuentran',
    ganaréis: 'ganarán',
    habéis: 'han',
    ido: 'salido',
    introduce: 'ingresa',
    introducido: 'ingresado',
    introducir: 'ingresar',
    laborables: 'hábiles',
    localidad: 'ciudad',
    matrícula: 'placa',
    móvil: 'celular',
    piso: 'apartamento',
    placas: 'paneles',
    pulsa: 'presiona',
    pulses: 'presiones',
    punta: 'pico',
    rellenado: 'llenado',
    vale: 'OK',
    valle: 'no pico',
  }),
);

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Keeps the letters large that were. */
function translateWord(word: string) {
  const own = WORDS.get(word.toLowerCase());
  if (!own) return word;
  if (word === word.toUpperCase()) return own.toUpperCase();
  return word === word.toLowerCase() ? own : capitalize(own);
}

const translateText = (text: string) => text.replace(/[a-záéíóúüñ]+/gi, translateWord);

// American wording where it differs from that of Spain.
export const table = Object.fromEntries(
  Object.entries(spanish).map(([key, text]) => [key, translateText(text)]),
) as typeof spanish;
