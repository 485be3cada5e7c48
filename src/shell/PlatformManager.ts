// What the game asks of the program that carries it: reports, purchases, clipboard, links.
export class PlatformManager {}
