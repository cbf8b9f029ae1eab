/*
 * Proves that the content rules find faults, by planting one at a time in a copy of the design
 * data and running a single rule over it. Check picks the rule by its class name, and
 * Sources.Changed writes the fault, runs the rule and restores the file. The unchanged real
 * content must pass all rules, which shows that they do not raise false alarms on it. The cases
 * depend on the real data, so an edit there can call for an edit here.
 */
using Kelvory.Art;
using Kelvory.ContentTool.Build;
using Kelvory.ContentTool.Check;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Tests.Check;

/// <summary>
/// Xunit creates one Sources for the whole class and runs the cases of a class one after another.
/// That is why they can share a copy, as long as each puts its file back.
/// </summary>
public sealed class PlantedFaultTests(PlantedFaultTests.Sources copy)
    : LoopTest, IClassFixture<PlantedFaultTests.Sources>
{
    [Fact]
    public void The_real_content_has_no_fault()
    {
        // This runs on the real checkout, not on the copy, and a failure prints each fault on its
        // own line.
        var faults = Checker.Run(new ContentSources(Checkout.Root), Checker.AllRules());

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// A case gives the rule, the sheet, the data row counted from 1, the column and the new value
    /// of the cell. Rows are counted by place, so a row inserted higher up in the real sheet moves
    /// the case onto another row.
    /// </summary>
    [Theory]
    [InlineData("SheetsFitTheSchema", "tables/ItemData", 2, "Quality", "high")]
    [InlineData("SheetsFitTheSchema", "tables/ItemData", 2, "ID", "1")]
    [InlineData("SheetsFitTheSchema", "texts/ui", 2, "LanguageKey", "招募处")]
    [InlineData("ReferencesExist", "tables/TaskMainData", 9, "ItemID", "4711")]
    [InlineData("ReferencesExist", "tables/RewardData", 1, "RewardInfoIDs", "101;4711")]
    [InlineData("RewardsCanBePaid", "tables/ShopData", 3, "Rewards", "(2,1.5)")]
    [InlineData("RewardsCanBePaid", "tables/SignInData", 1, "Reward", "(2,5)|(4711,1)")]
    [InlineData("RewardsCanBePaid", "tables/MapStageData", 1, "Award", "(2,5,0.5)")]
    [InlineData("NumbersCanBeRead", "tables/ExpeditionData", 2, "TroopNumber1", "30-20")]
    [InlineData("NumbersCanBeRead", "tables/BuildingLevel", 2, "Income", "12K")]
    [InlineData("SpritesExist", "tables/ItemData", 1, "IconName", "no_such_icon")]
    [InlineData("SpritesExist", "texts/ui", 1, "Korean", "<sprite name=no_such_icon>")]
    [InlineData("LaddersHaveNoGaps", "tables/BuildingRank", 3, "Rank", "4")]
    [InlineData("TextsAreComplete", "texts/ui", 3, "Korean", "")]
    [InlineData("TextsAreComplete", "texts/tasks", 1, "English", "Raise {1}")]
    [InlineData("TextsAreComplete", "texts/ui", 3, "English", "{ oops")]
    [InlineData("TextsAreComplete", "texts/ui", 3, "English", "分钟")]
    [InlineData("NamedTextsExist", "tables/BubbleData", 1, "DescKey", "确认|no such text")]
    [InlineData("NamedTextsExist", "tables/FactoryLevelUnlockUIData", 1, "Name1", "弓箭靶场&no such text")]
    [InlineData("CardsNameTheirHeroes", "texts/goods", 187, "English", "Somebody's Card")]
    [InlineData("RanksCanBeCompleted", "tables/BuildingLevel", 3, "IncomeUpgradeSpend", "")]
    [InlineData("SlotsFitTheMaps", "tables/BuildingRank", 15, "SlotLevelMax", "30")]
    [InlineData("AreasCanBeBuilt", "tables/BuildingBaseData", 1, "IsDefaultUnlock", "0")]
    [InlineData("ErasHaveNoDeadEnd", "tables/EvolutionData", 3, "FactoryLevel", "50")]
    [InlineData("OrdersCanBeFilled", "tables/ExpeditionData", 1, "TargetQuantityWeight", "1;0;1")]
    [InlineData("EffectsCanBeApplied", "tables/InstructorBaseData", 1, "Data1_EffectKey", "地标_总收入")]
    [InlineData("OffersAreSound", "tables/RandomRewardData", 1, "AccelerateTrainingTimeReduction", "1")]
    [InlineData("ParametersMakeSense", "tables/ParameterData", 1, "ParameterValue", "0")]
    [InlineData("ItemsCanBeUsed", "tables/ItemData", 2, "CanPile", "0")]
    [InlineData("ChestsAreNeverEmpty", "tables/RewardData", 1, "SpecialRewardInfoIDs", "")]
    [InlineData("ShopRowsCanBeBought", "tables/ShopData", 2, "PayType", "Free")]
    [InlineData("PacksAreSound", "tables/SpinData", 1, "Weight", "4;20;22;16;12;4")]
    [InlineData("SeasonsFollowEachOther", "tables/PassportUpgradeData", 2, "pay_award", "(1m,5)")]
    [InlineData("FightersCanFight", "tables/BattleModelData", 1, "Skill", "102")]
    [InlineData("FightersCanMove", "tables/BattleModelData", 1, "Model", "nobody")]
    [InlineData("FightersCanMove", "tables/BattleModelData", 1, "Skill", "106")]
    [InlineData("FormationsAreSound", "tables/MapStageData", 2, "Map", "24000|24000,4711,2")]
    [InlineData("FormationsAreSound", "tables/MapStageData", 2, "Power", "1")]
    [InlineData("HeroesAreWhole", "tables/InstructorBaseData", 1, "Data2_EffectKey", "")]
    [InlineData("StagesPayWhatTheyShow", "tables/MapStageData", 2, "Award_ad", "(2,1)")]
    [InlineData("ArenaIsStocked", "tables/Arena_Robot", 1, "Instructors", "1;1;2;3;4")]
    [InlineData("ExplorationHasPoints", "tables/ExplorationLevel", 1, "QualityWeights", "1|1|1")]
    [InlineData("MainTasksLeadOn", "tables/TaskMainData", 7, "TargetValue", "10")]
    [InlineData("TaskBoxesCanBeReached", "tables/TaskDailyRewardData", 5, "Progress", "110")]
    [InlineData("BubblesFitTheirEra", "tables/BubbleData", 1, "Age", "3")]
    [InlineData("TutorialStepsEnd", "tutorial/TutorialSteps", 2, "ClickType", "4")]
    [InlineData("TutorialCanBePlayed", "tables/TaskMainData", 1, "DoubleRewardCollection", "1")]
    [InlineData("FeaturesOpenInTime", "tables/UnlockData", 1, "backHome", "1")]
    [InlineData("PreviewKeepsItsWord", "tables/FactoryLevelUnlockUIData", 2, "Name2", "转盘")]
    [InlineData("PreviewKeepsItsWord", "tables/BuildingBaseData", 4, "FactoryLevel", "2")]
    [InlineData("GiftsAreOfUse", "tables/SignInData", 1, "Reward", "(2,5)|(6,10)")]
    [InlineData("GiftsAreOfUse", "tables/RewardInfoData", 32, "NeedFactoryLevel", "1")]
    [InlineData("ShieldDrillHasTime", "tables/BuildingLevel", 966, "Speed", "5.5")]
    public void A_wrong_cell_is_found_at_its_line(string rule, string sheet, int row, string column, string value)
    {
        string file = $"content/{sheet}.tsv";
        var sound = Sheet.Read(copy.Checkout.Root, file);
        // Rows holds data rows from index 0, so row 2 is Rows[1]. Its Line is the place in the
        // file, counted from 1, which is larger because the header comes first.
        var target = sound.Rows[row - 1];
        // The whole line is rebuilt in the order of the header, with only the named cell replaced.
        // A column name that the sheet lacks would change nothing, and the case would fail.
        string wrong = string.Join('\t', sound.Columns.Select(name => name == column ? value : target[name]));

        var faults = Check(rule, file, lines => lines[target.Line - 1] = wrong);

        // The rule may report more than this one fault, since a wrong cell can upset other rows
        // too. Only the file and line are compared, not the message.
        Assert.Contains((file, target.Line), faults.Select(fault => (fault.File, fault.Line)));
    }

    /// <summary>
    /// The tab after a key makes the match exact: "77" and a tab finds the row of key 77 but not
    /// that of 770. The hint must occur in the message, as a missing line has no place of its own
    /// to point at.
    /// </summary>
    [Theory]
    [InlineData("FixedIdsExist", "tables/UnlockData", "商城\t", "商城")]
    [InlineData("LaddersHaveNoGaps", "tables/BarracksLevel", "77\t", "77")]
    [InlineData("RowClassesAreCurrent", "schema", "AdData\tShowCountUI", "tools/Rows")]
    public void A_missing_line_is_found(string rule, string sheet, string start, string hint)
    {
        var faults = Check(rule, $"content/{sheet}.tsv", lines => lines.RemoveAll(line => line.StartsWith(start)));

        // Single also fails when the removed line causes a second fault.
        Assert.Contains(hint, Assert.Single(faults).Message);
    }

    /// <summary>
    /// The last value says whether the code must be reported. The false cases cover names that are
    /// put together at run time, plain format arguments, a comment and names that exist.
    /// </summary>
    [Theory]
    [InlineData("CodeTextsExist", """LanguageConfig.Get("确认&nothing");""", true)]
    [InlineData("CodeTextsExist", """LanguageConfig.Format(Is("x", 1) ? "确认" : "nothing", 1);""", true)]
    [InlineData("CodeTextsExist", """label.Binding("nothing");""", true)]
    [InlineData("CodeTextsExist", """title.Text = LL("nothing");""", true)]
    [InlineData("CodeTextsExist", """LanguageConfig.Format("确认", "a value", Of("x"));""", false)]
    [InlineData("CodeTextsExist", """LanguageConfig.Get("大陆" + n); LanguageConfig.Get($"大陆{n}");""", false)]
    [InlineData("CodeTextsExist", """// LanguageConfig.Get("nothing");""", false)]
    [InlineData("CodeNamesExist", """Const.GetIntFromParamater("nothing", 3);""", true)]
    [InlineData("CodeNamesExist", """Sounds.Play("nothing");""", true)]
    [InlineData("CodeNamesExist", """Sprites.Get("nothing");""", true)]
    [InlineData("CodeNamesExist", """Music.Play("战斗bgm"); Sprites.Get("coin");""", false)]
    public void Names_written_out_in_the_code_are_looked_up(string rule, string code, bool isWrong)
    {
        var faults = Check(rule, Sources.CodeFile, lines => lines.AddRange("", code));

        // The whole list is compared, so a sound case must give no fault and a wrong one exactly
        // one.
        Assert.Equal(isWrong ? [(Sources.CodeFile, 2)] : [], faults.Select(fault => (fault.File, fault.Line)));
    }

    /// <summary>
    /// Each case replaces a text in the map and gives a part of the message it must cause. The
    /// cases marked true also log an error, which the test must announce as expected.
    /// </summary>
    [Theory]
    [InlineData("\"enterPoint\"", "\"door\"", "has no enterPoint")]
    [InlineData("\"id\": 211", "\"id\": 212", "no area 211")]
    [InlineData("\"mammoth\"", "\"dragon_egg\"", "dragon_egg", true)]
    [InlineData("bard:Cheer", "bard:Sing", "Sing", true)]
    [InlineData("30,43.5", "20,43.5", "area 101")]
    public void What_a_map_lacks_is_named(string sound, string wrong, string hint, bool isLogged = false)
    {
        var faults = Check("MapsCanBeBuilt", "content/maps/map_era2.json", lines =>
        {
            // The text is replaced wherever it occurs, because a case does not say which line
            // holds it.
            for (int i = 0; i < lines.Count; i++)
                lines[i] = lines[i].Replace(sound, wrong, StringComparison.Ordinal);
        });

        Assert.Contains(faults, fault => fault.Message.Contains(hint, StringComparison.Ordinal));
        if (isLogged)
            ExpectError(hint);
    }

    [Fact]
    public void The_build_refuses_a_sheet_that_does_not_fit_the_schema() =>
        copy.Changed("content/tables/AdData.tsv", lines => lines.Insert(0, "Key\tLimit"), () =>
        {
            var refusal = Assert.Throws<InvalidDataException>(
                () => new TableStep().Run(copy.Checkout.Root, copy.Checkout.Root));
            Assert.Contains("AdData.tsv(1): AdData has no column Limit", refusal.Message);
        });

    private List<Fault> Check(string rule, string file, Action<List<string>> change)
    {
        List<Fault> faults = [];
        // Single throws when no rule or more than one has this class name, so renaming a rule
        // means renaming it in the cases as well.
        IRule[] rules = [Checker.AllRules().Single(candidate => candidate.GetType().Name == rule)];
        // The rule has to run inside Changed, while the fault is in the file. The sources are
        // created anew there, after the fault was written.
        copy.Changed(file, change, () => faults = Checker.Run(new ContentSources(copy.Checkout.Root), rules));
        return faults;
    }

    /// <summary>One copy of the design data for all cases; each restores what it changed.</summary>
    public sealed class Sources : IDisposable
    {
        public const string CodeFile = "src/Game/Planted.cs";

        public Sources()
        {
            foreach (string set in new[] { "tables", "texts", "tutorial", "skills", "maps" })
                Checkout.Copy($"content/{set}");
            Checkout.Copy("src/Game/Config");
            // Copy takes folders only, so this single file is read and written. Art.Checkout is
            // spelled out because plain Checkout means the property here.
            Checkout.Write(Schema.File, File.ReadAllText(Path.Combine(Art.Checkout.Root, Schema.File)));
            // An empty file has to exist, since Changed reads the old text before it changes
            // anything.
            Checkout.Write(CodeFile);
        }

        /// <summary>
        /// The initializer runs before the body of the constructor, which already copies into this
        /// checkout.
        /// </summary>
        public ScratchCheckout Checkout { get; } = new();

        /// <summary>
        /// Applies the change to the lines of a file, runs the action and then restores the old
        /// text. If the change itself throws, nothing has been written yet.
        /// </summary>
        public void Changed(string file, Action<List<string>> change, Action meanwhile)
        {
            // The text is kept whole besides the lines, because joining the lines would lose a
            // line break at the end and the kind of line breaks.
            string sound = File.ReadAllText(Checkout.PathOf(file));
            List<string> lines = [.. File.ReadLines(Checkout.PathOf(file))];
            change(lines);
            Checkout.Write(file, string.Join('\n', lines));
            try
            {
                meanwhile();
            }
            finally
            {
                // This runs even when an assertion in the action throws; otherwise the fault would
                // spill over into the cases that follow.
                Checkout.Write(file, sound);
            }
        }

        public void Dispose() => Checkout.Dispose();
    }
}
