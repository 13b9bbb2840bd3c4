import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { findChromium } from '../chromium.ts';

export type Picture = { svg: string; width: number; height: number };

/** Draws SVG texts, transparent where nothing is drawn. */
export async function openStudio() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  return {
    async draw({ svg, width, height }: Picture) {
      await page.setViewportSize({ width, height });
      await page.setContent(
        `<style>*{margin:0}svg{display:block;width:100vw;height:100vh}</style>${svg}`,
      );
      await page.evaluate('document.fonts.ready');
      return page.screenshot({ omitBackground: true });
    },
    close: () => browser.close(),
  };
}

/** Flat colours need no more than a palette, which makes a third of the size. */
export const toPalette = (picture: Buffer) =>
  sharp(picture).png({ palette: true, effort: 10 }).toBuffer();

export function save(file: string, picture: Buffer) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, picture);
}
