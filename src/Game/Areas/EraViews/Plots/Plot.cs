using Kelvory.Engine.Animation;
using Kelvory.Engine.Input;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Views;
using Kelvory.Maps;

namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>
/// Builds what every area has, and fills its configuration. An area has three looks: wilderness while its root is
/// hidden, a building site while only its model is hidden, and the model.
/// </summary>
internal class Plot<TConfig>
    where TConfig : FactoryView.AreaConfig, new()
{
    /// <summary>No model fills the far corner of its outline.</summary>
    private const float RoofBelowOutline = .35f;

    protected MapArea Plan { get; private set; } = null!;

    protected int Era { get; private set; }

    protected SceneObject Root { get; private set; } = null!;

    protected SceneObject Model { get; private set; } = null!;

    /// <summary>Null for a yard.</summary>
    protected Picture? House { get; private set; }

    /// <exception cref="InvalidDataException">The plan lacks something that this kind of area needs.</exception>
    public TConfig Build(MapArea plan, int era, SceneObject parent)
    {
        (Plan, Era) = (plan, era);
        var wild = parent.Mark($"{plan.Name}_wild", Plan.Middle.ToVector());
        wild.Things(Plan.Wild);
        Root = parent.Mark(plan.Name, Plan.Middle.ToVector());
        Root.Add(new Replaces { Other = wild });
        var site = Plan.Site == null ? null : Root.Picture(Plan.Site, order: MapOrder.Floors).Object;
        Model = Root.Mark("model");
        Model.Add(new Replaces { Other = site });
        BuildModel();

        var config = new TConfig
        {
            root = Root,
            model = Model,
            center = Root.Mark("center", EraLayouts.Place(Plan.Center)),
            roof = Root.Mark("roof", new Vector2(0, Outline().Max(corner => corner.Y) - RoofBelowOutline)),
            click = Root.Mark("click").With(new TapShape { Points = Outline() }),
        };
        (config as FactoryView.TrainingAreaConfigBase)?.canUnlockShow = site;
        Effect(Area.RankEffect);
        Effect(Area.LevelEffect);
        Furnish(config);
        foreach (var figure in Root.AllBelow<Figure>())
            figure.WearEra(era);
        return config;
    }

    /// <summary>Adds what is specific to this kind of area.</summary>
    protected virtual void Furnish(TConfig config) => Model.Things(Plan.Props);

    /// <summary>A hidden effect that the area plays copies of.</summary>
    protected SceneObject Effect(string name)
    {
        var effect = FactoryEffectManager.NewEffect(name, Root);
        effect.LocalPosition = EraLayouts.Place(Plan.Center);
        return effect;
    }

    /// <summary>An anchor at a position that the layout names.</summary>
    protected SceneObject Point(string name) => Points(name)[0];

    protected List<SceneObject> Points(string name) =>
        [.. Required(Plan.Places.GetValueOrDefault(name), name).Select(place => Root.Mark(name, place))];

    /// <summary>The positions of the props with this name in the layout.</summary>
    protected Vector2[] PropPlaces(string name) => Required(Plan.Props.GetValueOrDefault(name), name);

    protected Vector2[] Required(string? places, string what) => EraLayouts.Places(places) is [_, ..] all
        ? all
        : throw Lacks(what);

    protected InvalidDataException Lacks(string what) => new($"the area {Plan.Name} has no {what}");

    private void BuildModel()
    {
        if (Plan.Floor != null)
            Model.Picture(Plan.Floor, order: MapOrder.Floors);
        if (Plan.Model != null)
            House = Model.Picture(Plan.Model);
        foreach (var (who, places) in Plan.People)
        {
            string[] part = who.Split(':');
            foreach (var place in EraLayouts.Places(places))
                Model.Figure(part[0], place, Era, part.Length > 1 ? part[1] : "Idle");
        }
    }

    /// <summary>The footprint, extruded to the area's height.</summary>
    private Vector2[] Outline()
    {
        var size = EraLayouts.Place(Plan.Size);
        var (rightDown, leftDown) = (new Vector2(.5f, -.25f) * size.X, new Vector2(-.5f, -.25f) * size.Y);
        var (right, bottom, up) = (rightDown - leftDown, rightDown + leftDown, new Vector2(0, (float)Plan.Height));
        return [-right, bottom, right, right + up, -bottom + up, -right + up];
    }
}
