using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Tests.Config;

public sealed class ParameterTests : LoopTest
{
    [Fact]
    public void What_cannot_be_read_gives_the_default_and_is_logged_each_time()
    {
        Assert.Equal("", Const.GetParamater("early", "default"));
        Load("half", "12.5");

        Assert.Equal("0|30|100", Const.GetParamater("missing", "0|30|100"));
        ExpectError("未找到参数<missing>");
        for (int call = 0; call < 2; call++)
        {
            Assert.Equal(7, Const.GetIntFromParamater("half", 7));
            ExpectError("读取整数<half>失败,use default value <7>");
        }

        Assert.Equal(12.5, Const.GetDoubleFromParamater("half"));
    }

    [Fact]
    public void A_number_is_read_once()
    {
        Load("dozen", " 12 ");
        Assert.Equal(12, Const.GetIntFromParamater("dozen"));

        TableManager.It.table.ResetData();

        Assert.Equal(12, Const.GetIntFromParamater("dozen"));
    }

    [Theory]
    [InlineData("60", -5, 0)]
    [InlineData("60", 0, 0)]
    [InlineData("60", 60, 1)]
    [InlineData("60", 61, 2)]
    [InlineData("60", long.MaxValue, int.MaxValue)]
    [InlineData("0", 61, int.MaxValue)]
    [InlineData("-60", 600, int.MaxValue)]
    public void Skipping_costs_a_jewel_for_each_started_share_and_never_pays(string ratio, long seconds, int jewels)
    {
        Load("钻石跳过时间比例", ratio);

        Assert.Equal(jewels, CurrencyExchange.TimeToJewel(seconds));
    }

    private static void Load(string key, string value)
    {
        var table = TableManager.It.table = new Table();
        table.ParameterData.Add(new ParameterData { ParameterType = key, ParameterValue = value });
        table.IndexData();
    }
}
