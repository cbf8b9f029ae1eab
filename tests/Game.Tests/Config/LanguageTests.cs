using Kelvory.Engine;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Text;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using static Kelvory.Game.Config.SystemLanguage;

namespace Kelvory.Game.Tests.Config;

public sealed class LanguageTests : LoopTest
{
    public LanguageTests()
    {
        var table = TableManager.It.table = new Table();
        table.LanguageData.AddRange(
            new LanguageData
            {
                LanguageKey = "A",
                Chinese = "门",
                English = "gate",
                ChineseTraditional = "門",
                Korean = "문",
            },
            new LanguageData { LanguageKey = "B", Chinese = "二|三", English = "two|three" },
            new LanguageData { LanguageKey = "days", Chinese = "{0}天", English = "{0}days" });
        table.IndexData();
    }

    [Theory]
    [InlineData(English, "", "")]
    [InlineData(English, "A&B", "gate two\nthree")]
    [InlineData(English, "A&", "gate ")]
    [InlineData(English, "no|row", "Key:no\nrow")]
    [InlineData(ChineseSimplified, "A&B", "门二\n三")]
    [InlineData(Chinese, "A", "门")]
    [InlineData(ChineseTraditional, "A&A", "門門")]
    [InlineData(Korean, "A&B", "문 ")]
    [InlineData((SystemLanguage)22, "A&A", "gate gate")]
    public void Keys_become_texts(SystemLanguage language, string key, string text)
    {
        LanguageConfig.UserSetLanguage(language);

        Assert.Equal(text, LanguageConfig.Get(key));
    }

    [Theory]
    [InlineData(English, 5, "5 days")]
    [InlineData(English, "", "days")]
    [InlineData(ChineseSimplified, 1.5, "1.5天")]
    public void A_filled_value_is_a_word_of_its_own(SystemLanguage language, object value, string text)
    {
        LanguageConfig.UserSetLanguage(language);

        Assert.Equal(text, LanguageConfig.Format("days", value));
    }

    [Fact]
    public void A_text_that_does_not_fit_its_values_is_shown_unfilled()
    {
        Assert.Equal("{0}days", LanguageConfig.Format("days"));
        ExpectError("cannot be filled");
    }

    [Theory]
    [InlineData("ja-JP", null, English)]
    [InlineData("zh_CN.UTF-8", null, ChineseSimplified)]
    [InlineData("zh-Hans-HK", null, ChineseSimplified)]
    [InlineData("zh-TW", null, ChineseTraditional)]
    [InlineData("ko-KR", null, Korean)]
    [InlineData("ko-KR", 41, ChineseTraditional)]
    public void The_player_s_choice_comes_before_the_system_s(string locale, int? stored, SystemLanguage language)
    {
        Application.Locale = locale;
        if (stored != null)
            Preferences.SetInt("userLanguage", stored.Value);

        Assert.Equal(language, LanguageConfig.CurrentLanguage);
    }

    [Fact]
    public void Languages_take_turns_and_a_bound_label_follows()
    {
        LanguageConfig.UserSetLanguage(Chinese);
        var label = Stage.Add(new SceneObject("label")).Add<Label>();
        label.Binding("A&days", 3);
        Frames(1);
        List<(int, string)> seen = [];

        for (int turn = 0; turn < 3; turn++)
        {
            LanguageConfig.ChangeToNextLanguage();
            seen.Add((Preferences.GetInt("userLanguage"), label.Text));
        }

        Assert.Equal([(40, "门3天"), (41, "門"), (10, "gate 3days")], seen);
    }
}
