using Kelvory.Engine.Input;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Purchases;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Shop;

/// <summary>
/// Three buttons in one place, of which the one that fits a good is shown: a plain one, one for an advert, or one for a
/// purchase. Templates write it as the element ButtonGroup.
/// </summary>
public sealed class ButtonGroup : UIBase, IPointerHandler
{
    public FuncButton btnFunc = null!;
    public RewardAdsButton btnAds = null!;
    public BuyButton btnIap = null!;

    /// <summary>What <see cref="SetEnable"/> was last given.</summary>
    public bool enable { get; private set; }

    /// <summary>Answers a tap while the group is disabled.</summary>
    public Action? OnDisableClick { get; private set; }

    public PointerEventKind Handles => PointerEventKind.Click;

    public void HideAll() => btnFunc.Object.Active = btnAds.Object.Active = btnIap.Object.Active = false;

    public FuncButton Show(string title, Action? callback)
    {
        ShowOnly(btnFunc);
        btnFunc.SetMainText(title);
        btnFunc.AddListener(callback);
        btnFunc.HideSubContent();
        return btnFunc;
    }

    public RewardAdsButton ShowAdsButton(
        RewardAdsButton.E_ad key, string name, Action? callback, Func<bool>? isAllowed = null)
    {
        ShowOnly(btnAds);
        btnAds.IsAllowed = isAllowed;
        btnAds.Init(key, name, callback);
        return btnAds;
    }

    public BuyButton ShowIapButton(int productId, Action? callback)
    {
        ShowOnly(btnIap);
        btnIap.SetProductId(productId);
        btnIap.Completed = callback;
        return btnIap;
    }

    /// <summary>Shows the button for the row's way to pay. A row sold only for jewels changes nothing.</summary>
    public void ShowByShopConfig(ShopData cfg, string name, RewardAdsButton.E_ad adKey, Action? callback)
    {
        if (cfg.PayType.Contains(PayType.IAP))
            ShowIapButton(cfg.ID, callback);
        else if (cfg.PayType.Contains(PayType.IAA))
            ShowAdsButton(adKey, name, callback, () => ShopGoods.Allows(cfg));
        else if (cfg.PayType.Contains(PayType.Free))
            Show(name, callback);
    }

    public void SetGray(bool gray)
    {
        btnFunc.SetGray(gray);
        btnAds.SetGray(gray);
        btnIap.SetGray(gray);
    }

    /// <summary>Disabled buttons pass the pointer to the group, which runs <see cref="OnDisableClick"/>.</summary>
    public void SetEnable(bool enable)
    {
        this.enable = enable;
        foreach (var button in (ReadOnlySpan<UIBase>)[btnFunc, btnAds, btnIap])
            button.CG.Interactable = button.CG.BlocksPointer = enable;
    }

    public void SetDisableClickCallback(Action? onClick) => OnDisableClick = onClick;

    public void OnPointer(PointerEventKind kind, PointerEvent e) => OnPointerClick();

    public void OnPointerClick()
    {
        if (!enable)
            OnDisableClick?.Invoke();
    }

    // The button that stays is not hidden in between: that would end a press and report its advert again.
    private void ShowOnly(UIBase shown)
    {
        foreach (var button in (ReadOnlySpan<UIBase>)[btnFunc, btnAds, btnIap])
            button.Object.Active = button == shown;
    }
}
