namespace Kelvory.Game.Activities.Eras;

/// <summary>Asks for the icon of an era.</summary>
public sealed class EvoHeadSprite(int evoLv) : Query<Sprite?>
{
    protected override Sprite? OnAsk() => SpriteHelper.GetSprite(evoLv switch
    {
        2 => "icon_石器",
        3 => "icon_中世纪",
        4 => "icon_现代",
        5 => "icon_未来",
        _ => "icon_冰川",
    });
}
