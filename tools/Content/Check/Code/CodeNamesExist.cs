using Kelvory.Engine.Audio;
using Kelvory.Engine.Drawing;

namespace Kelvory.ContentTool.Check.Code;

/// <summary>The parameters, sprites and sounds that the code asks for by name exist.</summary>
public sealed class CodeNamesExist : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        Require("parameter", @"\bConst\.Get\w*Paramater", key => content.Tables.Find("ParameterData", key) != null);
        Require("sprite", @"\bSprites\.Get", name => Sprites.Find(name) != null);
        Require("sound", @"\b(Sounds\.Play\w*|Music\.Play)", Sounds.Exists);

        void Require(string kind, string callee, Func<string, bool> exists)
        {
            foreach (var (file, line, name) in content.Code.Arguments(callee).Where(name => !exists(name.Value)))
                faults.Add(file, line, $"there is no {kind} {name}");
        }
    }
}
