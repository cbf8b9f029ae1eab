namespace Kelvory.Game.Core.Calls;

/// <summary>Something that is built from the arguments of a call.</summary>
public interface IParseFromConfigClassData
{
    void ParseFrom(Params ccd, IReadOnlyDictionary<string, object>? binds);
}
