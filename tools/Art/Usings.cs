global using Kelvory.Art;
global using Kelvory.Art.Packing;
global using Kit;
