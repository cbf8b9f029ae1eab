using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Managers.Statues;

/// <summary>The blessings that managers receive at the statues.</summary>
public sealed class InstructorBlessSystem : GameSystem
{
    private SaveDictionary<string, Data>? saveDatas;

    /// <summary>The share that the blessings add to income (1), attack (2) or life (3).</summary>
    public float GetInstructorPropertyAppend(int index) => index switch
    {
        1 => RowOf("factory")?.Income_Append,
        2 => RowOf("battle")?.ATK_Append,
        3 => RowOf("battle")?.HP_Append,
        _ => null,
    } ?? 0;

    protected override void OnDeinit() => saveDatas = new("modules/instructorblessdatas");

    private InstructorBlessData? RowOf(string track) => saveDatas?[track].level is int level and > 0
        ? TableManager.It.table.InstructorBlessDataByLevel.GetValueOrDefault(level)
        : null;

    /// <summary>How far one track of blessings has come.</summary>
    public record struct Data(int level, int exp);
}
