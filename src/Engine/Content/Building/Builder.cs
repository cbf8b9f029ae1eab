using System.Numerics;
using Kelvory.Engine.Content.Markup;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Content.Building;

/// <summary>
/// Builds one template in three rounds: all objects with their components, then the values (which may point at any of
/// them), then the binding of what no value was written for. A fault costs only the part that it is in.
/// </summary>
internal sealed class Builder(Template template, TemplateFiles files, bool samples)
{
    private readonly Binder binder = new(template);
    /// <summary>
    /// Parents come before their children, in document order.
    /// </summary>
    private readonly List<(SceneObject Node, Tag Tag)> made = [];

    public void Build()
    {
        Guard(MakeObjects);
        // Empty when the template is missing, cannot be expanded or has an unsuitable root
        // element.
        if (made.Count == 0)
        {
            MakeStandIn();
            return;
        }

        var values = new Values(template, files.Styles);
        // Starts only when all nodes exist, so a value may refer to a node further down.
        foreach (var (node, tag) in made)
            Guard(() => Fill(node, tag, new Setter(template, values, node)));
        binder.BindAll();
    }

    private static Type TypeOf(Value name) => ComponentTypes.Find(name.Text)
        ?? throw name.Fault($"there is no component {name.Text}, or more than one");

    /// <summary>Adds the components that an attribute implies.</summary>
    private static void AddImplied(SceneObject node, Tag tag)
    {
        // The attribute is only looked at here, not taken, because Fill must still write it to the
        // new Image.
        if (tag["sprite"] != null && node.Box != null && node.Get<Graphic>() == null)
            node.Add<Image>();
        if (node.Box != null && tag.Take("alpha") is { } alpha)
            node.GetOrAdd<CanvasGroup>().Alpha = Values.Number(alpha);
        if (tag["key"] != null && node.Get<Label>() != null)
            node.GetOrAdd<Translated>();
        if (Values.Flag(tag.Take("clip")))
            node.GetOrAdd<Mask>();
    }

    /// <summary>The attributes of the object itself.</summary>
    private static void Pose(SceneObject node, Tag tag)
    {
        if (tag.Take("scale") is { } scale)
            node.LocalScale = Values.Vector(scale);
        if (tag.Take("rotation") is { } rotation)
            node.LocalRotation = Values.Number(rotation);
        // Without a Box an absent axis counts as 0: x="30" alone gives (30, 0). With a Box, both
        // attributes stay in the tag.
        if (node.Box == null)
            node.LocalPosition = new Vector2(Along("x"), Along("y"));

        float Along(string axis) => tag.Take(axis) is { } place ? Values.Number(place) : 0;
    }

    private void MakeObjects()
    {
        if (!files.Exists(template.Address))
            throw new MarkupException(new Source($"{template.Address}.xml", 1), "there is no such template");
        Make(new Expander(files, samples, template.Faults.Add).Expand(template.Address), null);
    }

    private void Make(Tag tag, SceneObject? parent)
    {
        // Checked before the object is created, so a wrong element leaves no empty node behind.
        if (tag.Kind is not ("Node" or "Object"))
            throw tag.Fault($"<{tag.Kind}> is not an element that can stand here");
        var node = parent == null ? template.Root : new SceneObject("", parent);
        node.Name = tag.Take("name")?.Text ?? tag.Written!.Kind;
        // The binder looks up this source to say where a fault lies.
        template.Sources[node] = tag.Source;
        made.Add((node, tag));
        if (tag.Kind == "Node")
            node.Add<Box>();
        // Guarded apart from the children, which are still made if a component fails.
        Guard(() => AddComponents(node, tag));
        foreach (var child in tag.Children.Where(child => child.Kind is not ("Add" or "Field")))
            Guard(() => Make(child, node));
    }

    private void AddComponents(SceneObject node, Tag tag)
    {
        var logic = tag.Take("logic") is { } names ? Values.Split(names, ' ') : [];
        var added = tag.Children.Where(child => child.Kind == "Add").Select(add => add.Need("component"));
        var types = new List<Type>();
        foreach (var name in logic.Concat(added))
            Guard(() => types.Add(TypeOf(name)));

        // A class derived from a component of the element takes that one's place.
        types = [.. types.Distinct().Where(type => !types.Exists(other => other.IsSubclassOf(type)))];
        // False sorts before true, so engine components are added before the game's; within each
        // group the order stays.
        foreach (var type in types.OrderBy(type => !ComponentTypes.IsOfEngine(type)))
            node.Add((Component)Activator.CreateInstance(type)!);
        AddImplied(node, tag);
        node.Active = !Values.Flag(tag.Take("hidden"));
        // Only the logic attribute closes a visible node; components from Add elements alone leave
        // it open to searches from above.
        if (logic.Length > 0 || (!node.Active && node.Get<HorizontalGroup>() != null))
            binder.Closed.Add(node);
    }

    private void Fill(SceneObject node, Tag tag, Setter setter)
    {
        var placement = node.Box == null ? null : new Placement(node, tag);
        Pose(node, tag);
        // The Box is left out, so attributes and fields do not reach it by this way.
        object[] owners = [.. node.Components.Where(component => component is not Box), node];
        foreach (var add in tag.Children.Where(child => child.Kind == "Add"))
        {
            // An unknown name was already reported when components were added, so it is passed
            // over here. If a derived class took the named one's place, Part finds that instead.
            if (add.Take("component") is { } name && ComponentTypes.Find(name.Text) is { } type)
                Guard(() => setter.Fill(Binder.Part(node, type, add.Source), add));
        }

        foreach (var (name, value) in tag.Attributes)
            Guard(() => setter.Set(owners, name, value));
        foreach (var field in tag.Children.Where(child => child.Kind == "Field"))
            Guard(() => setter.SetField(owners, field));
        // Waits until the attributes, such as the key, have been set.
        node.Get<Translated>()?.Translate();
        placement?.Apply();
    }

    private void MakeStandIn()
    {
        var root = template.Root;
        root.Add<Box>().SizeDelta = new Vector2(720, 200);
        root.Add<Image>().Sprite = Sprites.StandIn;
        var caption = new SceneObject("caption", root);
        caption.Add<Box>().Stretch();
        caption.Add(new Label { Text = template.Address, Outlined = true });
    }

    /// <summary>
    /// Only markup faults are collected; other exceptions go on to the caller of Build.
    /// </summary>
    private void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (MarkupException failure)
        {
            template.Faults.Add(failure.Fault);
        }
    }
}
