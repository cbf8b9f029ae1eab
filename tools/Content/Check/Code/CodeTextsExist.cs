using System.Reflection;
using System.Runtime.CompilerServices;
using Kelvory.Game.Config;

namespace Kelvory.ContentTool.Check.Code;

/// <summary>
/// Every key that the code passes to a parameter marked <see cref="LanguageKeyAttribute"/> has a text.
/// </summary>
public sealed class CodeTextsExist : IRule
{
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static
                                          | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    public void Check(ContentSources content, Faults faults)
    {
        var used =
            from type in typeof(LanguageConfig).Assembly.GetTypes()
            from method in type.GetMethods(Declared)
            from parameter in method.GetParameters()
            where parameter.IsDefined(typeof(LanguageKeyAttribute))
            let isExtension = method.IsDefined(typeof(ExtensionAttribute))
            let owner = method.IsStatic && method.IsPublic && type.IsSealed && !isExtension ? $@"{type.Name}\." : ""
            let place = parameter.Position - (isExtension ? 1 : 0)
            from key in content.Code.Arguments($@"\b{owner}{method.Name}", place)
            select key;
        foreach (var (file, line, key) in used.Where(key => !content.Tables.HasText(key.Value)))
            faults.Add(file, line, $"there is no text {key}");
    }
}
