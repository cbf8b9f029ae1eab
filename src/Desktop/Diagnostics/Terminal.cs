namespace Kelvory.Desktop.Diagnostics;

/// <summary>The error output. What cannot be written there is dropped: it may be a file on a full disk.</summary>
internal static class Terminal
{
    public static void WriteError(string text)
    {
        try
        {
            Console.Error.WriteLine(text);
        }
        catch (IOException)
        {
        }
    }
}
