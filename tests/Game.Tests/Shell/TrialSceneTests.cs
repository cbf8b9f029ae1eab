using System.Numerics;
using Kelvory.Engine;
using Kelvory.Engine.Animation;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Scenery;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;
using Kelvory.Game.Shell.Previews;

namespace Kelvory.Game.Tests.Shell;

/// <summary>What only the debug console opens.</summary>
public class TrialSceneTests : PlayTest
{
    private readonly TrialDebugEntries entries = new();

    private static SceneObject Scene => GameSceneManager.gameScene!;

    [Fact]
    public void The_parts_that_no_map_uses_dress_sort_and_follow_the_era()
    {
        Show(entries.ShowBaseParts);
        var decoration = Scene.GetBelow<AgeView>()!;
        decoration.Init();
        Scene.GetBelow<IAnimBridge>()!.Play("Move", loop: true);
        Picture("base-parts");

        Assert.Equal([false, true, false], decoration.ages.Select(age => age.Active));
        Assert.Equal("Lv_03", Scene.Find("veteran")!.Get<Figure>()!.Skin);
        Assert.False(Scene.FindBelow("单床背包")!.Active);
        var figure = Scene.FindBelow("skeleton")!.Get<Figure>()!;
        Assert.Equal(("Lv_02", "Walk", 5), (figure.Skin, figure.Animation, figure.Order));

        Scene.Get<TestFactory>()!.Enter();
        Assert.Equal(100, GameControl.It.FactoryData.Coin.Value);
        Kill();
    }

    [Fact]
    public void Every_preview_plays()
    {
        List<string> log = [];
        void Note(LogLevel level, string text, Exception? failure) => log.Add(text);
        Show(entries.ShowPreviews);
        Log.Written += Note;
        Scene.Life.OnEnd(() => Log.Written -= Note);
        foreach (var target in Scene.AllBelow<SendClickAction>())
            Click(Camera.Main!.ToScreen(target.Object.Position + new Vector2(0, .3f)));
        Press(Key.A);
        Assert.True(Scene.GetBelow<UITest>()!.second.Active);
        PlayUntil(() => Scene.GetBelow<AnimationTestTool_CloseCombat>()!.hitEffect.Active, 2);
        Picture("previews");
        PlayUntil(() => Scene.GetBelow<AnimationTestTool>()!.endEffect.Active, 3);
        PlayUntil(() => Scene.GetBelow<AnimationTestTool_SkillEffect>()!.laser.Object.Active, 2);
        PlayUntil(() => Scene.GetBelow<UFOAnimationEffect>()!.state == UFOAnimationEffect.State.Leave, 6);
        Assert.True(Scene.FindBelow("chest")!.Active);
        PlayUntil(() => log.Contains("成功了"), 5);
        Assert.Contains("exit customState", log);

        var previews = Scene;
        entries.ShowQuadtree();
        Frames(3);
        Click(Screen.Area.Center);
        Assert.True(previews.IsDestroyed);
        Assert.Equal(0, Assert.Single(Scene.Children, thing => thing.Active).LocalPosition.Length(), .001f);
    }

    [Fact]
    public void The_cheat_panel_grants_what_is_typed()
    {
        Show(entries.OpenCheat);
        var cheat = UI.Object.GetBelow<Cheat>()!;
        (cheat.input_addItemID.Text, cheat.input_addItemCount.Text) = ($"{Const.MineID}", "7");
        Picture("cheat");
        Click(cheat.btn_addItem);
        Assert.Equal(7, SaveMgr.It.InventoryCtrl.GetCountByID(Const.MineID));
    }

    private void Show(Action entry)
    {
        Boot();
        entry();
        Settle();
    }
}
