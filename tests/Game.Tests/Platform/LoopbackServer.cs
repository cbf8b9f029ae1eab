using System.Collections.Concurrent;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Kelvory.Game.Platform.Backend;

namespace Kelvory.Game.Tests.Platform;

/// <summary>A small web server that puts a backend on the loopback address, and misbehaves when told to.</summary>
public sealed class LoopbackServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly FolderBackend backend;

    public LoopbackServer(FolderBackend backend)
    {
        this.backend = backend;
        listener.Start();
        Task.Run(Serve);
    }

    public string Address => $"http://{listener.LocalEndpoint}";

    /// <summary>Sent unchanged instead of every answer; empty to say nothing until the caller hangs up.</summary>
    public string? RawAnswer { get; set; }

    /// <summary>The header and the body of each request so far.</summary>
    public ConcurrentQueue<(string[] Head, string Body)> Requests { get; } = [];

    public static string Http(string status, string body, int? length = null) =>
        $"HTTP/1.1 {status}\r\nConnection: close\r\n"
        + $"Content-Length: {length ?? Encoding.UTF8.GetByteCount(body)}\r\n\r\n{body}";

    public void Dispose() => listener.Dispose();

    private static string? Header(string[] head, string start) =>
        head.FirstOrDefault(line => line.StartsWith(start, StringComparison.Ordinal))?[start.Length..];

    private async Task Serve()
    {
        while (true)
        {
            using var client = await listener.AcceptTcpClientAsync();
            // One character for each byte, as the length in the header counts them.
            using var reader = new StreamReader(client.GetStream(), Encoding.Latin1);
            var lines = new List<string>();
            while (await reader.ReadLineAsync() is { Length: > 0 } line)
                lines.Add(line);
            string[] head = [.. lines];
            char[] bytes = new char[int.Parse(Header(head, "Content-Length: ") ?? "0", CultureInfo.InvariantCulture)];
            if (bytes.Length > 0)
                await reader.ReadBlockAsync(bytes);
            string body = Encoding.UTF8.GetString(Encoding.Latin1.GetBytes(bytes));
            Requests.Enqueue((head, body));

            if (RawAnswer == "")
                await reader.ReadToEndAsync();
            else
                await client.GetStream().WriteAsync(Encoding.UTF8.GetBytes(RawAnswer ?? Answer(head, body)));
        }
    }

    private string Answer(string[] head, string body)
    {
        string url = Address + head[0].Split(' ')[1], token = Header(head, "Authorization: Bearer ") ?? "";
        var answer = backend.Answer(new IBackend.Request(url, body == "" ? null : body, token, Timeout: null));
        return Http(answer.Error ?? "200 OK", answer.Text);
    }
}
