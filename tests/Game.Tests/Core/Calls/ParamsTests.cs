/*
 * Splits texts like "Key(1,(2,3))" into a key and arguments and reads these as numbers, vectors,
 * nested arguments or bound values. The plain getters log bad text and go on with a default,
 * whereas the typed Get throws. The last test turns a parsed call into an object by way of a
 * register of keywords, and the object then reads its own arguments.
 */
using System.Numerics;
using Kelvory.Game.Core.Calls;

namespace Kelvory.Game.Tests.Core.Calls;

public class ParamsTests : LoopTest
{
    /// <summary>
    /// White space is dropped even inside the key. An empty last argument is dropped too, while
    /// empty ones before it count: "Key(a,)" has one argument and "Key(,a,,b)" four. The arguments
    /// reach from the first parenthesis to the last, hence "a),(b" as one.
    /// </summary>
    [Theory]
    [InlineData("Key")]
    [InlineData("Key()")]
    [InlineData("Ke y ( 1 ,\n 2 )", "1", "2")]
    [InlineData("Key(1,(2,3),4)", "1", "(2,3)", "4")]
    [InlineData("Key(a,)", "a")]
    [InlineData("Key(,a,,b)", "", "a", "", "b")]
    [InlineData("Key(a),(b)", "a),(b")]
    public void A_call_is_split_at_the_commas_outside_parentheses(string text, params string[] expected)
    {
        var call = ConfigClassData.Parse(text);
        Assert.Equal(("Key", text), (call.key, call.source));
        Assert.Equal(expected, Enumerable.Range(0, call.args.Length).Select(call.args.GetString));
    }

    [Fact]
    public void Plain_getters_log_what_they_cannot_read_and_are_silent_past_the_end()
    {
        var args = new Params("(x,TRUE,2.5e3,(1,2),5)");
        Assert.Equal((0, true, 2500, 0), (args.GetInt(0), args.GetBool(1), args.GetDouble(2), args.GetInt(9)));
        // Missing parts of a vector are 0, and a bare number becomes its X.
        Assert.Equal((new Vector3(1, 2, 0), new Vector3(5, 0, 0)), (args.GetVector(3), args.GetVector(4)));
        ExpectError("(x,TRUE,2.5e3,(1,2),5) 的第0个参数x解析成int类型失败");
    }

    [Fact]
    public void A_typed_argument_is_bound_or_read_or_left_at_its_default_and_bad_text_throws()
    {
        var args = new Params("(%name%7,%name%,x,(3,4))");
        // Without a bound value the text behind the marker counts, here 7; with no such text, or
        // past the end, the given default does.
        Assert.Equal((7, -1, -1), (args.Get(0, -1), args.Get(1, -1), args.Get(4, -1)));
        Assert.Equal(9, args.Get(0, -1, new Dictionary<string, object> { ["name"] = 9 }));
        Assert.Equal(4, args.Get<Params>(3).GetInt(1));
        Assert.Throws<FormatException>(() => args.Get<int>(2));
        // The plain object is written as nothing but keeps its commas, so the arguments after it
        // do not move.
        Assert.Equal("(1.5,True,,(1,2,3))", new Params([1.5, true, new object(), new Vector3(1, 2, 3)]).ToString());
    }

    [Fact]
    public void Only_keywords_of_the_register_make_an_object()
    {
        // The keyword differs from the class name, so looking up "Amount" by type name would show
        // in the null expected below.
        var register = new Dictionary<string, Func<Amount>> { ["Gain"] = () => new Amount() };
        Assert.Equal(5, ConfigClassDataUtil.Create(ConfigClassData.Parse("Gain(5)"), register)?.Value);
        Assert.Null(ConfigClassDataUtil.Create(ConfigClassData.Parse("Amount(5)"), register));
        ExpectError("找不到 Amount(5)   Amount   (5) 对应的类型");
    }

    private sealed class Amount : IParseFromConfigClassData
    {
        public int Value { get; private set; }

        public void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds) => Value = ccd.GetInt(0);
    }
}
