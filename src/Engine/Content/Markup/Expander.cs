/*
 * Expands a template recursively into a tree of plain tags. Expand guards the depth and calls
 * Merge, which has Collect list the layers of a tag, fills in parameters, overlays attributes,
 * joins the children and expands each child in turn. Changes to inner nodes come last, because
 * they need the expanded children to find their way; they edit the tag kept in Written and expand
 * it again. Faults in a child or a change are reported through Guard and the rest goes on, except
 * when the nesting is endless.
 */
namespace Kelvory.Engine.Content.Markup;

/// <summary>
/// Turns tags as they are written into plain ones: built-in elements with all their attributes and children. A tag is
/// made of layers, the later over the earlier: its element's definition or the template it uses, its styles, itself.
/// </summary>
internal sealed class Expander(TemplateFiles files, bool samples, Action<Template.Fault> report)
{
    /// <summary>
    /// Bounds both the nesting of tags in Expand and the chain of definitions in Collect.
    /// </summary>
    private const int DeepestNesting = 40;

    private int depth;
    /// <summary>
    /// Once set, Guard lets faults through. Otherwise each level would report the fault and go on
    /// to its next child, which could run into the same recursion again.
    /// </summary>
    private bool isEndless;

    public Tag Expand(string address)
    {
        // The root is treated as if a "Use" tag had asked for it, so it takes the same path as a
        // nested template.
        var use = new Tag("Use", files.Read(address).Source);
        use.Attributes["template"] = new Value(address, use.Source);
        return Expand(use);
    }

    private Tag Expand(Tag written)
    {
        if (++depth > DeepestNesting)
        {
            isEndless = true;
            throw written.Fault("a template or element contains itself here");
        }

        try
        {
            return Merge(written);
        }
        finally
        {
            // Runs after a fault too, so that the next child starts from the depth of its parent.
            depth--;
        }
    }

    private Tag Merge(Tag written)
    {
        var layers = new List<Tag>();
        var plain = new Tag(Collect(written, layers, 0), written.Source) { Written = written };
        // Later layers replace earlier ones here, so a parameter gets the value nearest to the tag
        // as written.
        var given = new Dictionary<string, Value>();
        foreach (var (name, value) in layers.SelectMany(layer => layer.Attributes))
            given[name] = value;

        // The last layer is the tag itself: its parameters were those of the file it stands in.
        var parameters = new Parameters(given);
        // All parameters are filled before the loop below, which needs the complete set of asked
        // names: an attribute that served as a parameter is not set on the element as well.
        layers[..^1].ForEach(parameters.Fill);
        var children = new List<Tag>();
        foreach (var layer in layers)
        {
            foreach (var (name, value) in layer.Attributes.Where(one => !parameters.Asked.Contains(one.Key)))
                plain.Overlay(name, value);
            Nest(children, Unwrap(layer.Children));
        }

        children = [.. children.SelectMany(Repeated)];
        children.ForEach(child => Guard(() => AddChild(plain, child)));
        // Set tags go before dotted attributes, so "label.color" on the tag wins over a Set for
        // the same color. The inner attributes are looked up only now, as the children must exist.
        foreach (var change in children.Where(child => child.Kind == "Set").Concat(TakeInnerAttributes(plain)))
            Guard(() => Change(plain, change));
        return plain;
    }

    /// <summary>Lists copies of the layers of a tag and gives the built-in element at the bottom.</summary>
    private string Collect(Tag written, List<Tag> layers, int level)
    {
        if (level > DeepestNesting)
            throw written.Fault("this is defined by means of itself");
        // Works on a clone, since taking attributes off and filling parameters would spoil the
        // written tag, which Copy and Change need whole.
        var own = written.Clone();
        string kind = own.Kind;
        if (kind == "Use")
        {
            var address = own.Take("template") ?? own.Need("template");
            if (!files.Exists(address.Text))
                throw address.Fault($"there is no template {address.Text}");
            kind = Collect(files.Read(address.Text), layers, level + 1);
            // The last layer is now the root of the used file. "menus/pause" names it "pause"
            // unless it has a name, and a name on the "Use" tag still wins as a later layer.
            layers[^1].Attributes.TryAdd("name", address with { Text = Path.GetFileName(address.Text) });
        }
        else if (kind == "Element")
        {
            // An empty kind means that the definition builds on nothing else; the tag that it
            // defines then keeps its own kind.
            kind = own.Take("is") is { } basis ? Collect(new Tag(basis.Text, basis.Source), layers, level + 1) : "";
        }
        else if (kind != "Style" && files.Styles.Element(kind) is { } element)
        {
            kind = Collect(element, layers, level + 1) is { Length: > 0 } basis ? basis : kind;
        }

        if (own.Take("style") is { } styles)
        {
            // Styles are listed after the definition and before the tag itself, in the order
            // written, so the last style wins over the others. The kind that they return is of no
            // use here.
            foreach (string name in styles.Words)
                Collect(files.Styles.Style(name) ?? throw styles.Fault($"there is no style {name}"), layers, level + 1);
        }

        layers.Add(own);
        return kind;
    }

    /// <summary>
    /// A "Sample" gives way to its children when samples are wanted and vanishes otherwise.
    /// </summary>
    private List<Tag> Unwrap(List<Tag> tags) =>
        [.. tags.SelectMany(tag => tag.Kind != "Sample" ? [tag] : samples ? tag.Children : [])];

    /// <summary>A layer's nodes go where an earlier layer says "Children", else to the end.</summary>
    private static void Nest(List<Tag> earlier, List<Tag> added)
    {
        var nodes = added.FindAll(tag => tag.IsNode || tag.Kind == "Children");
        var place = ListWithMark(earlier);
        // The nodes go in front of the mark, which stays for the next layer: "Title, Children,
        // Footer" with A and B added becomes "Title, A, B, Children, Footer". Other tags, such as
        // Field or Set, belong to the element itself and go to the end of the outer list.
        place?.InsertRange(place.FindIndex(tag => tag.Kind == "Children"), nodes);
        earlier.AddRange(place == null ? added : added.Except(nodes));
    }

    /// <summary>
    /// Gives the list that holds the mark, at any depth, so that the caller can insert into it.
    /// </summary>
    private static List<Tag>? ListWithMark(List<Tag> tags) =>
        tags.Select(tag => tag.Kind == "Children" ? tags : ListWithMark(tag.Children))
            .FirstOrDefault(found => found != null);

    /// <summary>
    /// "repeat" is taken off first, or the clones would repeat again. Numbers start at 1, and a
    /// count of 0 leaves nothing.
    /// </summary>
    private static IEnumerable<Tag> Repeated(Tag tag) => tag.Take("repeat") is not { } repeat ? [tag]
        : int.TryParse(repeat.Text, out int count) && count >= 0
            ? Enumerable.Range(1, count).Select(number => Parameters.Count(tag.Clone(), number))
            : throw repeat.Fault("repeat needs a number");

    private void AddChild(Tag parent, Tag child)
    {
        // A "Set" is left for Merge to apply later, and a remaining "Children" mark is dropped.
        if (child.Kind is "Add" or "Field" or "Item")
        {
            parent.Children.Add(child);
        }
        else if (child.Kind == "Copy")
        {
            var name = child.Need("node");
            // The model must be an earlier child with this name. Its written form is copied,
            // without the changes that this element's Set tags make, as those run after all
            // children are added.
            var model = parent.Children.Find(tag => tag["name"] == name.Text)?.Written?.Clone()
                ?? throw name.Fault($"no node {name.Text} stands before this copy");
            // A hidden node can thus serve as a pattern; the copy is hidden only if it says so
            // itself.
            model.Take("hidden");
            parent.Children.Add(Expand(Changed(model, child)));
        }
        else if (child.IsNode)
        {
            parent.Children.Add(Expand(child));
        }
    }

    /// <summary>Reads "label.color" as a change of the inner node "label", if there is one.</summary>
    private static List<Tag> TakeInnerAttributes(Tag plain)
    {
        var changes = new List<Tag>();
        foreach (var (name, value) in plain.Attributes.ToArray())
        {
            // Without a node of that name the attribute stays as it is: "Image.color" can still
            // mean a component's member to Setter. The loop runs over an array because it removes
            // attributes on the way.
            if (name.Split('.', 2) is not [var node, var inner] || WayTo(plain, node) == null)
                continue;
            plain.Attributes.Remove(name);
            changes.Add(new Tag("Set", value.Source)
            {
                Attributes = { ["node"] = value with { Text = node }, [inner] = value },
            });
        }

        return changes;
    }

    /// <summary>Changes what is written and expands it again, so that styles and parameters can change.</summary>
    private void Change(Tag plain, Tag change)
    {
        var path = change.Need("node");
        string[] names = path.Text.Split('/', 2);
        var (child, isTarget) = WayTo(plain, names[0]) ?? throw path.Fault($"there is no node {names[0]} in here");
        var written = child.Written!.Clone();
        if (isTarget && names.Length == 1)
        {
            Changed(written, change);
        }
        else
        {
            var handedDown = change.Clone();
            // A deeper target is reached one expansion at a time. For "list/title" with "list"
            // inside "panel", the panel gets a Set for "list/title", the list then one for
            // "title", and there the title itself is changed.
            handedDown.Attributes["node"] = path with { Text = isTarget ? names[1] : path.Text };
            written.Children.Add(handedDown);
        }

        // The new child keeps the changed tag as its Written, so later changes add to this one. If
        // the expansion fails, the old child stays.
        plain.Children[plain.Children.IndexOf(child)] = Expand(written);
    }

    /// <summary>
    /// Alters the given tag, so callers pass a clone. "node" only addresses the target and is not
    /// copied.
    /// </summary>
    private static Tag Changed(Tag written, Tag change)
    {
        foreach (var (name, value) in change.Attributes.Where(one => one.Key != "node"))
            written.Overlay(name, value);
        written.Children.AddRange(change.Children);
        return written;
    }

    /// <summary>The child that is, or holds, the nearest node of this name.</summary>
    private static (Tag Child, bool IsTarget)? WayTo(Tag parent, string name)
    {
        // Goes level by level, so the shallowest match wins. Each entry carries the direct child
        // it came from, which is what Change has to replace.
        var queue = new Queue<(Tag Child, Tag Node)>(parent.Children.Select(child => (child, child)));
        while (queue.TryDequeue(out var next))
        {
            if (next.Node.IsNode && next.Node["name"] == name)
                return (next.Child, next.Child == next.Node);
            next.Node.Children.ForEach(below => queue.Enqueue((next.Child, below)));
        }

        return null;
    }

    private void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (MarkupException failure) when (!isEndless)
        {
            report(failure.Fault);
        }
    }
}
