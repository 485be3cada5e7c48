// The protocol models of all modules, as callers reach them: net.BagModel.ins().send4(…).
export type Net = object;
