/*
 * Plays the mixer's output through an SDL stream. Open starts the device, after which SDL calls
 * Feed whenever the stream runs low. Feed is static and unmanaged, so it finds the mixer through a
 * GCHandle passed as a plain pointer.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Kelvory.Engine;
using Kelvory.Engine.Audio;
using SDL;
using static SDL.SDL3;

namespace Kelvory.Desktop.Sdl;

/// <summary>The sound device. It asks the mixer for samples on a thread of the system.</summary>
internal sealed unsafe class Speakers : IDisposable
{
    private readonly Mixer mixer = new();
    private readonly SDL_AudioStream* stream;
    /// <summary>
    /// Keeps the mixer reachable while only native code refers to it; freed after the stream.
    /// </summary>
    private GCHandle<Mixer> handle;

    private Speakers()
    {
        handle = new GCHandle<Mixer>(mixer);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed,
            GCHandle<Mixer>.ToIntPtr(handle));
    }

    /// <summary>The system's device; null if there is none, and the game is then silent.</summary>
    public static Speakers? Open()
    {
        var speakers = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) ? new Speakers() : null;
        // A device opened this way starts paused, hence the resume.
        if (speakers != null && speakers.stream != null && SDL_ResumeAudioStreamDevice(speakers.stream))
            return speakers;
        // The error is read before Dispose, whose own SDL calls could replace it.
        Log.Info($"No sound device: {SDL_GetError()}");
        speakers?.Dispose();
        return null;
    }

    public void Dispose()
    {
        // The stream goes first, so that Feed can no longer run when the handle and the mixer are
        // released.
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        handle.Dispose();
        mixer.Dispose();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint mixer, SDL_AudioStream* stream, int wantedBytes, int totalBytes)
    {
        const int Piece = 1024;
        float* samples = stackalloc float[Piece];
        // Only whole pieces of 4096 bytes are rendered. A request for 5000 bytes takes two, and
        // the 3192 left over wait in the stream for later.
        for (; wantedBytes > 0; wantedBytes -= Piece * sizeof(float))
        {
            GCHandle<Mixer>.FromIntPtr(mixer).Target.Render(new Span<float>(samples, Piece));
            SDL_PutAudioStreamData(stream, (nint)samples, Piece * sizeof(float));
        }
    }
}
