using Kelvory.Engine.Animation;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Managers.Widgets;

namespace Kelvory.Game.Managers.Figures;

/// <summary>A hero's figure on the home map, on a ring in the colour of their quality.</summary>
public sealed class InstructorBase : Component
{
    [Node("figure")] private Figure figure = null!;
    [Node("经理脚底特效/蓝色品质")] private SceneObject blueRing = null!;
    [Node("经理脚底特效/紫色品质")] private SceneObject purpleRing = null!;
    [Node("经理脚底特效/橙色品质")] private SceneObject orangeRing = null!;

    public int Id { get; private set; }

    /// <summary>Null until <see cref="ShowHeadUI"/>.</summary>
    public HeadUI? headUI { get; private set; }

    public void Init(int instructorId)
    {
        Id = instructorId;
        figure.Skeleton = HeroLooks.Skeleton(Id);
        var ring = InstructorRows.Base(Id).Quality switch { 5 => orangeRing, 4 => purpleRing, _ => blueRing };
        ring.Active = true;
    }

    public void StandAt(Vector2 position) => (Object.Position, Object.Active) = (position, true);

    /// <summary>Draws the label over the figure once. Only a debug entry calls it.</summary>
    public void ShowHeadUI()
    {
        if (headUI == null)
        {
            headUI = new HeadUI();
            headUI.Init(Templates.Load("Map/Labels/InstructorHeadUI"));
            Life.OnEnd(headUI.Destroy);
        }

        headUI.RefreshView(this);
    }

    /// <summary>A label that says whether the hero's camp trains by itself.</summary>
    public sealed class HeadUI : HeadUIBase<InstructorBase>
    {
        private SceneObject? autoGo;
        private SceneObject? dontAutoGo;

        public override void Init(SceneObject template, SceneObject? parent = null)
        {
            base.Init(template);
            (autoGo, dontAutoGo) = (go!.Find("auto"), go.Find("noAuto"));
        }

        public override void RefreshView(InstructorBase target)
        {
            Follow(target.Object);
            if (!IsShow())
                return;
            bool isAuto = InstructorUtil.InstructorIsPlaned(target.Id, out int area)
                && InstructorUtil.CanAutoTraining(area);
            (autoGo!.Active, dontAutoGo!.Active) = (isAuto, !isAuto);
        }
    }
}
