namespace Kelvory.Game.Platform.Backend;

/// <summary>Handles the requests to the game backend and to the login and time service.</summary>
public interface IBackend
{
    /// <summary>Never throws: a failure is returned as <see cref="Answer.Error"/>.</summary>
    Task<Answer> Send(Request request);

    /// <param name="Body">The JSON text of a POST; null for a GET.</param>
    /// <param name="Token">Proves that the sender owns the account that the request names.</param>
    /// <param name="Timeout">For the whole exchange; null for no timeout.</param>
    sealed record Request(string Url, string? Body, string Token, TimeSpan? Timeout);

    /// <param name="Text">The body of the answer, also that of a failure.</param>
    sealed record Answer(string Text, string? Error = null);
}
