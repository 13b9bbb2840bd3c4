import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { findChromium } from '../chromium.ts';

export type Picture = { file: string; svg: string; width: number; height: number };

/** Draws SVG texts into PNG files, transparent where nothing is drawn. */
export async function renderPictures(pictures: Picture[]) {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const { file, svg, width, height } of pictures) {
    await page.setViewportSize({ width, height });
    await page.setContent(
      `<style>*{margin:0}svg{display:block;width:100vw;height:100vh}</style>${svg}`,
    );
    await page.evaluate('document.fonts.ready');
    const picture = await page.screenshot({ omitBackground: true });
    mkdirSync(dirname(file), { recursive: true });
    // flat colours need no more than a palette, which makes a third of the size
    await sharp(picture).png({ palette: true, effort: 10 }).toFile(file);
  }
  await browser.close();
}
