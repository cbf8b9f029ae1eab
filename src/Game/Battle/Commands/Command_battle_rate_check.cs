using System.Globalization;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Draws which entries of a reward text are won. An entry "(item,count,chance)" stays by its chance.</summary>
public sealed class Command_battle_rate_check : Command<string>
{
    public string? baseStr;

    protected override string OnExecute() =>
        string.IsNullOrEmpty(baseStr) ? "" : string.Join('|', baseStr.Split('|').Where(Stays));

    private bool Stays(string entry)
    {
        string[] parts = entry.Split(',');
        if (parts.Length > 3)
            Log.Error($"【奖励配置错误{baseStr}】");
        if (parts.Length != 3)
            return true;
        if (float.TryParse(parts[2].TrimEnd(')'), CultureInfo.InvariantCulture, out float chance))
            return Chance.Value <= chance;
        Log.Error("解析失败");
        return true;
    }
}
