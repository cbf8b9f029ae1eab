using System.Globalization;
using System.Text;

namespace Kelvory.Desktop.Diagnostics;

/// <summary>
/// The error output. What cannot be written there is dropped: the terminal may be closed, or a file on a full disk.
/// </summary>
public sealed class Terminal(TextWriter output) : TextWriter(CultureInfo.InvariantCulture)
{
    public override Encoding Encoding => output.Encoding;

    public override void Write(char value) => Write([value], 0, 1);

    public override void Write(char[] buffer, int index, int count)
    {
        try
        {
            output.Write(buffer, index, count);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
        }
    }
}
