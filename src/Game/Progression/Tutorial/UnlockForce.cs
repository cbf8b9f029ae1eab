/*
 * Runs the window that shows a newly opened feature and hands over to its tutorial. The caller
 * passes the feature and its button to SetNewForce, which draws the picture and makes the button
 * active but transparent. A tap or the back action starts FlyAndTeach, which moves the picture
 * onto the button and then closes the panel. Closing leads to OnClose, which shows the button and
 * calls Teach, so the hand-over does not depend on the flight having run.
 */
using Kelvory.Game.Home;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tutorial;

/// <summary>Presents a new feature. At a tap its picture flies to its button, and its tutorial begins.</summary>
public sealed class UnlockForce : UIPanelModule, IBackHandler, ISample
{
    private const float FadeSeconds = .2f;
    private const float FlightSeconds = 1;
    private const float Zoom = 1.5f;

    public Label force_name_txt = null!;
    public SceneObject indent_order = null!;
    [Node("indent_order")] public Image open_force_img = null!;

    /// <summary>All that stays behind when the picture flies.</summary>
    public SceneObject need_hide = null!;

    private E_unlock _unlockType;
    private SceneObject? _unlockOb;
    private bool isTapped;

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    public void SetNewForce(E_unlock type, SceneObject? unlockGo)
    {
        (_unlockType, _unlockOb) = (type, unlockGo);
        Draw(type);
        if (type == E_unlock.转盘)
            Unlocks.SetForceUnlock(type);
        // Without a live button the window still works: FlyAndTeach skips the flight and closes at
        // once, and Teach gets the missing button as it is.
        if (!unlockGo.Exists())
        {
            Log.Error($"【错误】{type}新功能开启需要注册绑定按钮");
            return;
        }

        // It takes its place unseen, so that the picture knows where to go.
        (unlockGo.CG().Alpha, unlockGo.Active) = (0, true);
    }

    public void c_click_anywhere()
    {
        if (isTapped || Panel.State != UIPanel.PanelState.Opened)
            return;
        // The panel stays Opened during the one-second flight, so the state test alone would let a
        // second tap start another flight.
        isTapped = true;
        FlyAndTeach().Forget();
    }

    public bool OnBack()
    {
        c_click_anywhere();
        return true;
    }

    public override void OnOpen() => CG.FadeTo(0, FadeSeconds).From().OnRealTime();

    /// <summary>However the window goes, the button appears and other features may open again.</summary>
    public override void OnClose()
    {
        if (_unlockOb.Exists())
            _unlockOb.CG().Alpha = 1;
        Unlocks.Teach(_unlockType, _unlockOb);
    }

    void ISample.ShowSample() => Draw(E_unlock.转盘);

    private void Draw(E_unlock type)
    {
        var (picture, name) = type switch
        {
            E_unlock.引导_订单 => ("ship", ""),
            E_unlock.双倍收益 => ("image_doubleAd", ""),
            E_unlock.引导_战斗 => ("crossed_swords", LL("战斗")),
            E_unlock.士兵升级 => ("arrow_up", ""),
            E_unlock.时代变迁预告 => ("hourglass_done", LL("时代变迁")),
            E_unlock.转盘 => ("image_circle", LL("转盘")),
            E_unlock.引导_经理抽奖 => ("image_shop", LL("商店")),
            _ => (null, ""),
        };
        if (picture == null)
            Log.Warning($"新功能{type}的图片未找到");
        else
            open_force_img.Sprite = Sprites.Get(picture);
        force_name_txt.Text = name;
        indent_order.LocalScale = new Vector2(Zoom);
    }

    private async Task FlyAndTeach()
    {
        if (_unlockOb.Exists())
        {
            // An object with a Box is aimed at by the centre of that box, any other by its
            // Position.
            var place = _unlockOb.Box is { } box
                ? GameApp.GetUtility<UIUtility>().GetRectTransformCenter(box)
                : _unlockOb.Position;
            _ = need_hide.CG().FadeTo(0, FadeSeconds).OnRealTime();
            _ = indent_order.ScaleTo(_unlockOb.LocalScale, FlightSeconds).OnRealTime();
            // Only the move is awaited. The scaling takes the same second and ends with it, and
            // the fade is over after 0.2 seconds.
            await indent_order.MoveTo(place, FlightSeconds).OnRealTime();
        }

        Panel.Close();
    }
}
