using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Kelvory.Engine;

/// <summary>
/// Lets numbers be read and written alike on every machine. The project files ask for that too, but a variable of the
/// environment, DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=0, overrules them.
/// </summary>
internal static class NeutralCulture
{
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Every program that uses the engine needs it.")]
    internal static void Choose() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
