namespace Kelvory.Game.Battle.Formation;

/// <summary>
/// Records the shapes in which soldiers stand around their hero. They are laid out in a template: a child for each
/// side, below it one for each number of soldiers, below that one for each soldier.
/// </summary>
public sealed class zhenxing_recoder : Component
{
    private const string Address = "Battle/buzhen/editor_buzhen_pos";

    static zhenxing_recoder() => Loop.Restarted += S_zhenxingDic.Clear;

    /// <summary>The soldiers' local positions, by keys such as "self/3".</summary>
    public static Dictionary<string, List<Vector2>> S_zhenxingDic { get; } = [];

    /// <summary>The shape for a side and a number of soldiers. The list is shared: do not change it.</summary>
    public static List<Vector2> GetZhenByNum(bool isSelf, int num)
    {
        if (S_zhenxingDic.Count == 0)
            Templates.Load<zhenxing_recoder>(Address)?.CalledByEditor();
        string key = $"{(isSelf ? "self" : "enemy")}/{num}";
        if (S_zhenxingDic.TryGetValue(key, out var shape))
            return shape;
        if (num != 0)
            Log.Error($"获取的阵型{key}不存在{isSelf}  {num}");
        return [];
    }

    /// <summary>Reads all shapes from this object's children.</summary>
    public void CalledByEditor()
    {
        foreach (var side in Object.Children)
        {
            foreach (var shape in side.Children)
                S_zhenxingDic[$"{side.Name}/{shape.Name}"] = [.. shape.Children.Select(one => one.LocalPosition)];
        }
    }

    protected override void OnCreate() => CalledByEditor();
}
