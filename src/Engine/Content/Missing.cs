namespace Kelvory.Engine.Content;

/// <summary>Logs a missing asset once in a game, however often it is requested.</summary>
internal static class Missing
{
    private static readonly HashSet<string> Reported = [];

    static Missing() => Loop.Restarted += Reported.Clear;

    public static void Report(string text)
    {
        if (Reported.Add(text))
            Log.Error(text);
    }
}
