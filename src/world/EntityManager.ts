// Every entity of the scene by id and by kind.
export class EntityManager {}
