using Kelvory.Game.Config;
using static SDL.SDL3;

namespace Kelvory.Desktop.Sdl;

/// <summary>The system refused something that the game cannot do without. The message is for the player.</summary>
internal sealed class SdlException([LanguageKey] string key)
    : Exception($"{LanguageConfig.Get(key)}\n({SDL_GetError()})");
