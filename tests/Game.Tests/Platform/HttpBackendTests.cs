using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Game.Core.Architecture;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Persistence;

namespace Kelvory.Game.Tests.Platform;

public sealed class HttpBackendTests : SavedGameTest
{
    private const string Uid = "玩家 &x=1";
    private const string Token = "s3cret";

    private readonly LoopbackServer server;
    private readonly List<string> said = [];

    public HttpBackendTests()
    {
        server = new LoopbackServer(new FolderBackend(Cloud, token => token == Token ? Uid : null));
        Log.Written += Hear;
        Connect();
    }

    public static TheoryData<string, string> Misbehaviours => new()
    {
        { LoopbackServer.Http("404 Lost", "没有\""), """{"code":999,"msg":"HTTP/1.1 404 Lost","text":"没有\""}""" },
        { LoopbackServer.Http("302 Found\r\nLocation: /elsewhere", ""), """{"code":999,"msg":"HTTP/1.1 302""" },
        { LoopbackServer.Http("200 OK", """{"code":0}""", length: 500), """{"code":999,""" },
        { LoopbackServer.Http("200 OK", "", HttpBackend.LargestAnswer + 1), """{"code":999,""" },
        { "Hello?\r\n\r\n", """{"code":999,""" },
        { "", """{"code":999,"msg":"Request timeout","text":""}""" },
        { LoopbackServer.Http("200 OK", """{"code":1,"msg":"no"}"""), """{"code":1,"msg":"no"}""" },
        { LoopbackServer.Http("200 OK", "no JSON"), "no JSON" },
    };

    public override void Dispose()
    {
        Log.Written -= Hear;
        server.Dispose();
        base.Dispose();
    }

    [Theory]
    [MemberData(nameof(Misbehaviours))]
    public void Whatever_the_server_does_the_request_ends_with_a_reply(string raw, string reply)
    {
        server.RawAnswer = raw;
        if (raw == "")
            HttpHelper.time_out_s = 1;
        Assert.StartsWith(reply, Finish(HttpHelper.SendHttpGetAsync(Endpoints.OfBackend(Endpoints.GetTime))));
    }

    [Fact]
    public void Nothing_goes_out_unencrypted_and_nobody_gets_the_game_of_another()
    {
        Assert.Contains("https://", Finish(HttpHelper.Get("http://backend.invalid/")).Message);
        string download = Endpoints.OfBackend(Endpoints.GetGameData) + "?channel_uid=other";
        Assert.Contains("403", Finish(HttpHelper.Get(download)).Message);
        SDK_Channel.It.token = "guessed";
        Assert.Contains("401", Finish(HttpHelper.Get(download)).Message);
    }

    [Fact]
    public void All_nine_requests_have_their_form_and_leave_no_secret_in_the_log()
    {
        HttpHelper.MessageLogObsever = said.Add;
        var (userId, time) = Finish(LoginService.Login())!.Value;
        Assert.Equal("2026-03-04T12:00:00.000Z", time);
        Finish(LoginService.TryLoadFromHttp(userId));
        Finish(BareGame.Start(Disk, Uid));
        Model.guide_index = PastTutorial;
        SaveMgr.It.mainFactory.FactoryLevel.Value = 2;
        Finish(CloudSave.SaveAndUpload());
        Finish(LoginService.Save(userId));
        Send(new Command_net_getTime());
        Send(new Command_net_getBuchang());
        Send(new Command_GiftBag_Net_get_one_key { giftBagCodeId = "A\"B" });
        string document = SavedFile.ToText(), copy = CloudCopy.Pack(document);
        Send(new Command_net_clearSaveData());

        string[] expected =
        [
            $$"""POST /game/login {"code":"{{Device.Id}}"}""",
            $$"""POST /game/user/getData {"userId":{{userId}}}""",
            "GET /game/gameData/getGameData?channel_uid=%E7%8E%A9%E5%AE%B6%20%26x%3D1 ",
            "POST /game/gameData/saveGameDataV2 "
                + $$"""{"channel_uid":"{{Uid}}","game_data":"{{copy}}","md5":"{{CloudCopy.Md5(copy)}}"}""",
            $$"""POST /game/user/saveData {"userId":{{userId}},"saveData":"{{Base64.Encode("utf-8", document)}}"}""",
            "GET /game/external/getTime ",
            $$"""POST /game/external/receiveCompensateGift {"channel_uid":"{{Uid}}"}""",
            $$"""POST /game/cdk/useCdk {"channel_uid":"{{Uid}}","cdk":"A\"B","Content-Type":"application/json"}""",
            $$"""POST /game/gameData/saveGameData {"channel_uid":"{{Uid}}","game_data":""}""",
        ];
        Assert.Equal(expected, server.Requests.Select(r => r.Head[0].Replace("HTTP/1.1", r.Body)));
        Assert.Contains("Content-Type: application/json;charset=UTF-8", server.Requests.First().Head);
        foreach (string secret in new[] { Uid, "%E7", Token, Device.Id, copy[..30], "A\"B" })
            Assert.DoesNotContain(said, line => line.Contains(secret));

        // The backup copy comes back to a machine without a saved game.
        Loop.Reset();
        Connect();
        Finish(LoginService.TryLoadFromHttp(userId));
        Assert.Equal(document, Document.Parse(PlayerFolder.Files.Read("save.json")!).ToText());
    }

    private void Send(Command command)
    {
        int answers = said.Count(line => line.StartsWith("url = "));
        GameApp.SendCommand(command);
        Play(1.1);
        RunUntil(() => said.Count(line => line.StartsWith("url = ")) > answers);
    }

    private void Connect()
    {
        Settings.Set("backend", "http");
        Settings.Set("backend.address", server.Address);
        (SDK_Channel.It.uid, SDK_Channel.It.token) = (Uid, Token);
    }

    private void Hear(LogLevel level, string text, Exception? failure) => said.Add(text);
}
