import { createCanvas } from '@napi-rs/canvas';
import { writeFileSync } from 'node:fs';
import { figureSheet } from '/work/art/sandbox/art/sheets.ts';
export function run(rows: [number, number][], file: string, dirs = [0,1,2,3,4], pick = 0) {
  const S=120; const out = createCanvas(1500, rows.length*0+1700); const g = out.getContext('2d'); g.fillStyle='#4d5c3a'; g.fillRect(0,0,1500,1700);
  let x=0,y=0;
  for (const [id, action] of rows) {
    const t=performance.now(); const { canvas, frames: f } = figureSheet(id, action); const ms=performance.now()-t;
    console.log(id, action, ms.toFixed(0)+'ms', canvas.width+'x'+canvas.height);
    const draw=(d:number,n:number)=>{ const q=f.frames[d*f.count+n]!; const s=f.width>272?0.8:1; g.drawImage(canvas,q.x,q.y,q.w,q.h, x+60-(f.ox-q.left)*s, y+95-(f.oy-q.top)*s, q.w*s,q.h*s); x+= f.width>272?150:90; if (x>1400){x=0;y+=118;} };
    for (const d of dirs) draw(d, Math.min(pick,f.count-1));
  }
  writeFileSync(file, out.toBuffer('image/png'));
}
