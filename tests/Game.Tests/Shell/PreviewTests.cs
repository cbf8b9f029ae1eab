using System.Numerics;
using Kelvory.Engine.Animation;
using Kelvory.Engine.Scene;
using Kelvory.Game.Shell.Previews;

namespace Kelvory.Game.Tests.Shell;

public class PreviewTests : GameTest
{
    [Theory]
    [InlineData(AnimationTestTool.BulletType.normal)]
    [InlineData(AnimationTestTool.BulletType.arc)]
    public void A_tried_shot_reaches_each_point_in_turn(AnimationTestTool.BulletType type)
    {
        var player = At(0, 0).Add<Figure>();
        player.Skeleton = "instructor_3";
        var tool = new AnimationTestTool
        {
            player = player,
            startPoint = At(-2, 1),
            pointList = [At(2, 1), At(2, 3)],
            bulletType = type,
            speed = 5,
            bullet = At(0, 0),
            startEffect = At(0, 0),
            endEffect = At(0, 0),
            laser = At(0, 0).Add<Beam>(),
        };
        At(0, 0).Add(tool);
        Frames(1);
        foreach (int point in (int[])[0, 1, 0])
        {
            tool.Attack();
            Play(1);
            Assert.Equal((false, tool.pointList[point].Position), (tool.bullet.Active, tool.endEffect.Position));
        }
    }

    private static SceneObject At(float x, float y) =>
        Stage.Add(new SceneObject("thing") { Position = new Vector2(x, y) });
}
