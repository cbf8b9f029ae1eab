using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Bubbles;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tutorial;

/// <summary>The one line of the first segment that nobody can do without: it says what to tap.</summary>
internal static class FirstTapHint
{
    private const float LongestSeconds = 600;

    /// <summary>From the camp's centre to the end of its fence, which is well within the opening view.</summary>
    private static readonly Vector2 OverFence = new(-1.9f, -.1f);

    /// <summary>Keeps a bubble over the camp until the player has opened or improved one.</summary>
    public static async Task Show(int campId)
    {
        await Wait.Until(() => Startup.Inited && Factory.It is { Inited: true });
        var place = new SceneObject(nameof(FirstTapHint)) { Parent = Factory.It!.machines[campId].center };
        place.LocalPosition = OverFence;
        EventManager.instance.AddListener<EventAreaUpdate>(OnAreaUpdate, place.Life);
        UIPanel.OnAnyOpenEnd += OnOpened;
        place.Life.OnEnd(() => UIPanel.OnAnyOpenEnd -= OnOpened);

        var bubble = GameApp.GetUtility<PoolUtility>().Spawner(E_Pool.persontalk, UIManager.It.headUIRoot1);
        await bubble.Get<PersonTalkContent>()!.SetData(LanguageConfig.Get("LanguageGuide2012"), place, LongestSeconds);

        void OnAreaUpdate(EventAreaUpdate e)
        {
            if (e.id == campId)
                place.Destroy();
        }

        void OnOpened(UIPanel panel)
        {
            if (panel.Object.Get<MachineAreaContent>() != null)
                place.Destroy();
        }
    }
}
