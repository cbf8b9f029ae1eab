/*
 * Answers each request from a JSON document per account in the given folder. A request is parsed,
 * its token is turned into an account, and its claimed id must match that account before the path
 * selects an operation. Operations that change something save the document before they answer. A
 * refusal by the service's own rules is a normal reply with code 1, whereas a failed exchange
 * fills the answer's error, which HttpHelper turns into code 999.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Web;
using Kelvory.Engine.Storage;
using Kelvory.Game.Config;

namespace Kelvory.Game.Platform.Backend;

/// <summary>
/// Both services, implemented by a folder with one file for each account, so that the game needs no server. It answers
/// synchronously: a simulation does not depend on threads, whether the folder lies on a disk or in memory.
/// </summary>
/// <param name="accountOf">Returns the account of a token; null for an unknown token.</param>
public sealed class FolderBackend(IFolder folder, Func<string, string?> accountOf) : IBackend
{
    /// <summary>Written by whoever runs the game: {"codes": {"WELCOME": 1}, "compensation": [2, 21]}.</summary>
    public const string GiftsFile = "gifts.json";

    /// <summary>In a download: the account's file was damaged, so the answer is its backup or empty.</summary>
    public const string WasDamaged = "was_damaged";

    private const string GameData = "game_data";
    private const string UserData = "saveData";

    public Task<IBackend.Answer> Send(IBackend.Request request) => Task.FromResult(Answer(request));

    public IBackend.Answer Answer(IBackend.Request request)
    {
        try
        {
            var address = new Uri(request.Url);
            // Without a body it is a GET, whose only field is the channel_uid from the query.
            var fields = request.Body == null ? FieldsOf(address) : Document.Parse(request.Body);
            return accountOf(request.Token) is { } account
                ? Serve(address.AbsolutePath, fields, account)
                : new("", "401 Unauthorized");
        }
        catch (Exception fault) when (fault is IOException or JsonException or UriFormatException)
        {
            return new("", fault.Message);
        }
    }

    private IBackend.Answer Serve(string path, Document fields, string account)
    {
        // Answered before the ownership check, since a player who logs in has yet to learn the
        // user id, and the time request names no account.
        if (path is Endpoints.GetTime or Endpoints.Login)
            return Time(account);
        // The login service's paths identify the player by number, the others by channel_uid. A
        // missing userId loads as 0, which no account has, so it is refused.
        bool isOwn = path is Endpoints.GetUserData or Endpoints.SaveUserData
            ? fields.Load("userId", 0L) == UserIdOf(account)
            : fields.Load<string?>("channel_uid", null) == account;
        if (!isOwn)
            return new("", "403 Forbidden");

        string name = $"account-{Fingerprint.Of(account)}.json";
        if (path == Endpoints.GetGameData)
            return Download(name);

        var file = new DocumentStore(folder, name);
        string copy = fields.Load(GameData, "");
        // The order of the arms matters: an upload reaches the second one only if its md5 matches.
        // The sum covers the packed Base64 text as sent. Clearing needs no sum.
        return path switch
        {
            Endpoints.SaveGameData when fields.Load("md5", "") != CloudCopy.Md5(copy) => Refusal("md5 mismatch"),
            Endpoints.SaveGameData or Endpoints.ClearGameData => Keep(file, GameData, copy),
            Endpoints.Compensation => Compensate(file),
            Endpoints.GiftCode => Redeem(file, fields.Load("cdk", "").Trim()),
            Endpoints.GetUserData => Success(UserData, file.Document.Load(UserData, "")),
            Endpoints.SaveUserData => Keep(file, UserData, fields.Load(UserData, "")),
            _ => new("", "404 Not Found"),
        };
    }

    private IBackend.Answer Download(string name)
    {
        // The unpacked text is thrown away; unpacking only tests the copy, by throwing if it is
        // damaged. An empty copy passes.
        var file = new DocumentStore(folder, name, account =>
        {
            if (account.Has(GameData))
                CloudCopy.DecompressBase64ToString(account.Load<string>(GameData));
        });
        var data = new JsonObject { [GameData] = file.Document.Load(GameData, ""), [WasDamaged] = file.WasDamaged };
        return new(Envelope(0, "ok", data).ToJsonString());
    }

    /// <summary>Hands out the part of the list that this account has not had yet.</summary>
    private IBackend.Answer Compensate(DocumentStore file)
    {
        // The account stores how many entries it has had, not which. With the list [2, 21] and a
        // count of 1, it gets [21] and the count becomes 2. New gifts must therefore be appended;
        // inserting or removing earlier ones shifts what is due.
        int[] all = Gifts().Load<int[]>("compensation", []);
        var due = all.Skip(file.Document.Load("compensated", 0)).Select(id => JsonValue.Create(id)).ToArray();
        if (due.Length == 0)
            return Success("gift_ids", null);
        Keep(file, "compensated", all.Length);
        return Success("gift_ids", new JsonArray(due));
    }

    private IBackend.Answer Redeem(DocumentStore file, string typed)
    {
        // Case is ignored, but the code continues in the spelling of the gifts file, so "welcome"
        // and "WELCOME" count as one redemption. Without a match the default pair has a null key.
        var (code, gift) = Gifts().Load("codes", new Dictionary<string, int>())
            .FirstOrDefault(offer => offer.Key.Equals(typed, StringComparison.OrdinalIgnoreCase));
        if (code == null)
            return Refusal(LanguageConfig.Get("兑换码_无效"));
        var used = file.Document.Load("redeemed", new HashSet<string>());
        if (!used.Add(code))
            return Refusal(LanguageConfig.Get("该兑换码已领取过。"));
        Keep(file, "redeemed", used);
        return Success("gift_id", gift);
    }

    /// <summary>
    /// Read anew for each use, so edits apply without a restart. Without the file there are no
    /// codes and no compensation.
    /// </summary>
    private Document Gifts() => folder.Read(GiftsFile) is { } content ? Document.Parse(content) : new Document();

    private static Document FieldsOf(Uri address)
    {
        var fields = new Document();
        fields.Save("channel_uid", HttpUtility.ParseQueryString(address.Query)["channel_uid"]);
        return fields;
    }

    /// <summary>
    /// Eight hex digits need a long to stay positive. The result lies between 100000 and 999999:
    /// 000dbba1 is 900001, which gives 100001.
    /// </summary>
    private static long UserIdOf(string account) =>
        100_000 + Convert.ToInt64(Fingerprint.Of(account)[..8], 16) % 900_000;

    private static IBackend.Answer Time(string account)
    {
        var reply = Envelope(0, "ok", new JsonObject { ["userId"] = UserIdOf(account) });
        // Stands beside "data", not in it, because LoginService reads it from the top level.
        reply["currenDateTime"] =
            Clocks.Wall.GetUtcNow().ToString("yyyy-MM-dd'T'HH:mm:ss.fff'Z'", CultureInfo.InvariantCulture);
        return new(reply.ToJsonString());
    }

    private static IBackend.Answer Keep<T>(DocumentStore file, string key, T value)
    {
        file.Document.Save(key, value);
        file.Store();
        return new(Envelope(0, "ok", null).ToJsonString());
    }

    /// <summary>
    /// A null value still writes its key, which lets the compensation command tell "no gifts" from
    /// a malformed reply.
    /// </summary>
    private static IBackend.Answer Success(string key, JsonNode? value) =>
        new(Envelope(0, "ok", new JsonObject { [key] = value }).ToJsonString());

    private static IBackend.Answer Refusal(string message) => new(Envelope(1, message, null).ToJsonString());

    private static JsonObject Envelope(int code, string message, JsonObject? data) =>
        new() { ["code"] = code, ["msg"] = message, ["data"] = data };
}
