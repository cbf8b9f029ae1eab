using System.Runtime.InteropServices;

namespace Kelvory.Desktop;

/// <summary>The C library's memory, from which pictures are decoded and drawn.</summary>
internal static partial class NativeHeap
{
    private const int MappedFromOption = -3;
    private const int LargeBlock = 1 << 20;

    /// <summary>
    /// Returns large blocks to the system when they are freed. By default, Linux keeps blocks of up to 32 MB
    /// once one of that size has been freed.
    /// </summary>
    public static void GiveBackLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out _))
            _ = SetOption(MappedFromOption, LargeBlock);
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
