using System.Text.Encodings.Web;
using System.Text.Json;
using Kelvory.Engine.Storage;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Requests;

/// <summary>
/// The only gateway to the outside services. Every request ends with a reply text: the server's own, or one with the
/// code 999 when the exchange failed. Nothing is retried here.
/// </summary>
public static class HttpHelper
{
    public const int TransportFailure = 999;

    private const int UsualTimeout = 7;

    private static readonly JsonSerializerOptions Format =
        new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static IBackend? backend;

    static HttpHelper() => Loop.Restarted += Clear;

    /// <summary>Seconds after which a request times out; below 1 there is no timeout.</summary>
    public static int time_out_s { get; set; } = UsualTimeout;

    /// <summary>Receives one line for each finished request. Ids, codes and saved games are left out of it.</summary>
    public static Action<string>? MessageLogObsever { get; set; }

    /// <summary>A folder on this machine, unless the setting "backend" is "http".</summary>
    public static IBackend Backend
    {
        get => backend ??= Settings.Get("backend") == "http" ? new HttpBackend() : LocalBackend();
        set => backend = value;
    }

    public static async Task<string> SendHttpPostAsync(string url, IReadOnlyDictionary<string, object> dic)
    {
        string reply = await Send(url, JsonSerializer.Serialize(dic, Format));
        MessageLogObsever?.Invoke(
            $"url = {WithoutQuery(url)}\nparam = {string.Join(", ", dic.Keys)}\nresult = {Reply.Read(reply)}");
        return reply;
    }

    public static async Task<string> SendHttpGetAsync(string url)
    {
        Log.Info("Geturl:" + WithoutQuery(url));
        string reply = await Send(url, body: null);
        MessageLogObsever?.Invoke($"url = {WithoutQuery(url)}\nresult = {Reply.Read(reply)}");
        return reply;
    }

    /// <summary>Posts the fields, in this order, and reads the reply.</summary>
    public static async Task<Reply> Post(string url, params (string Key, object Value)[] fields) =>
        Reply.Read(await SendHttpPostAsync(url, fields.ToDictionary()));

    public static async Task<Reply> Get(string url) => Reply.Read(await SendHttpGetAsync(url));

    private static async Task<string> Send(string url, string? body)
    {
        TimeSpan? timeout = time_out_s >= 1 ? TimeSpan.FromSeconds(time_out_s) : null;
        var answer = await Backend.Send(new IBackend.Request(url, body, SDK_Channel.It.token, timeout));
        return answer.Error == null
            ? answer.Text
            : JsonSerializer.Serialize(new { code = TransportFailure, msg = answer.Error, text = answer.Text }, Format);
    }

    private static FolderBackend LocalBackend() => new(
        Settings.Get("backend.folder") is { Length: > 0 } path ? new DiskFolder(path) : PlayerFolder.Files,
        token => token == SDK_Channel.It.token ? SDK_Channel.It.uid : null);

    private static string WithoutQuery(string url) => url.Split('?')[0];

    private static void Clear()
    {
        backend = null;
        time_out_s = UsualTimeout;
        MessageLogObsever = null;
    }
}
