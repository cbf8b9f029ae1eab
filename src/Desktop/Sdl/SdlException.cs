using static SDL.SDL3;

namespace Kelvory.Desktop.Sdl;

/// <summary>The system refused something that the game cannot do without.</summary>
internal sealed class SdlException(string what) : Exception($"{what}: {SDL_GetError()}");
