using System.Runtime.InteropServices;

namespace Kelvory.Desktop;

/// <summary>The C library's memory, from which pictures are decoded and drawn.</summary>
internal static partial class NativeHeap
{
    private const int MappedFromOption = -3;
    private const int LargeBlock = 1 << 20;

    /// <summary>
    /// Has large blocks go back to the system when they are freed. Left to itself, Linux keeps those of up to 32 MB
    /// once it has seen one.
    /// </summary>
    public static void GiveBackLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out _))
            _ = SetOption(MappedFromOption, LargeBlock);
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
