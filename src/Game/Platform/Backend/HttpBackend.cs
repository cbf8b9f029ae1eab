/*
 * Sends one request to a service and returns expected failures as an Answer with an Error. Send
 * checks the address, lets Compose build the message, reads the whole body as UTF-8 and turns
 * timeouts and transport faults into error texts. The calls share one static client, so a
 * request's own time limit travels in its cancellation token.
 */
using System.Text;

namespace Kelvory.Game.Platform.Backend;

/// <summary>The services as they run elsewhere, reached over HTTP.</summary>
public sealed class HttpBackend : IBackend
{
    public const int LargestAnswer = 16 << 20;

    // No redirects: they could carry a player's id and saved game to an address that nobody has chosen.
    private static readonly HttpClient Client =
        new(new SocketsHttpHandler { AllowAutoRedirect = false, PooledConnectionLifetime = TimeSpan.FromMinutes(5) })
        {
            // Switches off the client's default limit of 100 seconds, which would cut off requests
            // with a longer Timeout or none.
            Timeout = Timeout.InfiniteTimeSpan,
            MaxResponseContentBufferSize = LargestAnswer,
        };

    public async Task<IBackend.Answer> Send(IBackend.Request request)
    {
        if (!Uri.TryCreate(request.Url, UriKind.Absolute, out var address) || !IsSafe(address))
            return new("", "The service's address must begin with https://");

        // Covers the exchange up to the last byte of the body; null never fires.
        using var patience = new CancellationTokenSource(request.Timeout ?? Timeout.InfiniteTimeSpan);
        try
        {
            using var message = Compose(request, address);
            using var response = await Client.SendAsync(message, patience.Token).ConfigureAwait(false);
            byte[] body = await response.Content.ReadAsByteArrayAsync(patience.Token).ConfigureAwait(false);
            string? error = response.IsSuccessStatusCode
                ? null
                : $"HTTP/{response.Version} {(int)response.StatusCode} {response.ReasonPhrase}";
            return new(Encoding.UTF8.GetString(body).TrimStart('\uFEFF'), error);
        }
        catch (OperationCanceledException)
        {
            return new("", "Request timeout");
        }
        catch (Exception fault) when (fault is HttpRequestException or IOException or FormatException)
        {
            return new("", fault.Message);
        }
    }

    /// <summary>
    /// Plain http passes only to this machine: http to localhost is accepted, http to another host
    /// refused, since the token would travel unencrypted.
    /// </summary>
    private static bool IsSafe(Uri address) =>
        address.Scheme == Uri.UriSchemeHttps || (address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);

    private static HttpRequestMessage Compose(IBackend.Request request, Uri address)
    {
        // Only null makes a GET; an empty Body is still a POST.
        var message = new HttpRequestMessage(request.Body == null ? HttpMethod.Get : HttpMethod.Post, address);
        if (request.Token != "")
            message.Headers.Authorization = new("Bearer", request.Token);
        if (request.Body != null)
        {
            message.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(request.Body));
            message.Content.Headers.TryAddWithoutValidation("Content-Type", "application/json;charset=UTF-8");
        }

        return message;
    }
}
