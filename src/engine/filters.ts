// Filters: `box.filters = [grey()]`, and `box.filters = null` takes them off again. A mere tint is `box.tint`.
import { ColorMatrixFilter, defaultFilterVert, Filter, GlProgram, type Graphics, UniformGroup } from 'pixi.js';

/** Drained of colour: disabled, locked, not owned. */
export function grey(): Filter {
  const filter = new ColorMatrixFilter();
  filter.desaturate();
  return filter;
}

/** Under the mouse. */
export function bright(): Filter {
  const filter = new ColorMatrixFilter();
  filter.brightness(1.35, false);
  return filter;
}

/** A pie sector for `box.crop`: from one angle to another, in degrees, clockwise from the right. */
export const sector = (shape: Graphics, x: number, y: number, radius: number, from: number, to: number): Graphics =>
  shape
    .moveTo(x, y)
    .arc(x, y, radius, (from * Math.PI) / 180, (to * Math.PI) / 180)
    .closePath();

const SWEEP = `in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform highp vec4 uOutputFrame;
uniform float uAngle;
void main() {
  vec2 at = vTextureCoord * uInputSize.xy / uOutputFrame.zw - 0.5;
  float angle = abs(atan(at.y, at.x)) * 180.0 / 3.14;
  if (at.y > 0.0) angle = 360.0 - angle;
  finalColor = angle < uAngle ? vec4(0.0) : texture(uTexture, vTextureCoord);
}`;

/** Wipes a picture away as the hand of a clock would, counter-clockwise from the right: nothing is gone at 0, all at 360. */
export class Sweep extends Filter {
  private readonly values: UniformGroup<{ uAngle: { value: number; type: 'f32' } }>;
  constructor(angle = 0) {
    const values = new UniformGroup({ uAngle: { value: angle, type: 'f32' } });
    super({ glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment: SWEEP, name: 'sweep' }), resources: { sweep: values } });
    this.values = values;
  }
  get angle(): number {
    return this.values.uniforms.uAngle;
  }
  set angle(degrees: number) {
    this.values.uniforms.uAngle = degrees;
  }
}
