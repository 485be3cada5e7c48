// Many small pictures from one canvas, drawn in one go: hundreds of names cost less this way than a dozen display objects.
import { Particle, ParticleContainer, type Texture } from 'pixi.js';

export class Cloud extends ParticleContainer {
  constructor() {
    super({ dynamicProperties: { position: true, vertex: false, rotation: false, uvs: false, color: false }, eventMode: 'none' });
  }
  /** Its middle lies where it is put. */
  add(texture: Texture, scale = 1): Particle {
    return this.addParticle(new Particle({ texture, anchorX: 0.5, anchorY: 0.5, scaleX: scale, scaleY: scale })) as Particle;
  }
  turn(particle: Particle, texture: Texture): void {
    if (particle.texture === texture) return;
    particle.texture = texture;
    this.update();
  }
}
