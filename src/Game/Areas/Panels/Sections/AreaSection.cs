using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Areas.Panels.Sections;

/// <summary>A part of a panel. It draws the records and rows that the panel has just read.</summary>
public abstract class AreaSection : UIBase
{
    private const float GlideSeconds = .25f;

    protected RankedAreaContent context { get; private set; } = null!;
    protected FactoryData Data => context.Data;
    protected int AreaID => context.AreaID;

    /// <summary>False in the template's preview, where there is no panel.</summary>
    protected bool IsBound => context is { AreaID: not 0 };

    public virtual void Init(RankedAreaContent context) => this.context = context;

    /// <summary>Runs at every change of the coins: texts are written only behind a <see cref="Shown{T}"/>.</summary>
    public abstract void Refresh();

    /// <summary>The colour of a price in coins.</summary>
    protected Color ColourOf(double price) => ColorHelper.CurrencyIsEnough(Data.Coin.Value >= price);

    /// <summary>Animates a bar to the value if the player is watching, and sets it immediately otherwise.</summary>
    protected void MoveBar(Slider bar, float value)
    {
        bar.KillTweens();
        if (context.IsWatched && value > bar.Value)
            Tweens.Number(bar.Value, value, GlideSeconds, bar.SetQuietly).For(bar).OnRealTime();
        else
            bar.Value = value;
    }
}
