namespace Kelvory.Game.Config.Functions;

/// <summary>A function that the tables can name by a keyword of <see cref="FunctionConfigFactory"/>.</summary>
public abstract class FunctionCanFromConfig : FunctionBase, IParseFromConfigClassData
{
    public abstract void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds);
}
