namespace Kelvory.Game.Areas.Figures;

/// <summary>Gives its object's picture one of several sprites, by chance.</summary>
public sealed class RandomShowSprite : Component
{
    public List<Sprite> sprites = [];

    protected override void OnStart()
    {
        if (sprites.Count > 0)
            Object.Get<Picture>()?.Sprite = sprites[Chance.Range(0, sprites.Count)];
    }
}
