namespace Kelvory.Engine.Content;

/// <summary>Says once in a game what is not there, however many ask for it in however many frames.</summary>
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
