namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>Marks how a team that is home has fared.</summary>
[Record]
public sealed class ResultTags
{
    public SceneObject compeletedTag = null!;
    public SceneObject failedTag = null!;
    public SceneObject cancleTag = null!;

    public static string Text(ExplorationSystem.Working team) =>
        team.isCancle ? UIBase.LL("探险取消") : team.isWin ? UIBase.LL("探险胜利") : UIBase.LL("探险失败");

    /// <summary>Shows no mark without a team, or while it is out.</summary>
    public void Show(ExplorationSystem.Working? team)
    {
        compeletedTag.Active = team is { isMailed: true, isWin: true };
        failedTag.Active = team is { isMailed: true, isWin: false, isCancle: false };
        cancleTag.Active = team is { isMailed: true, isCancle: true };
    }
}
