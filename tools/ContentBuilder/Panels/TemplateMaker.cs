/*
 * Turns one expanded panel element into a tree of scene objects. Make has Shape build the objects,
 * components and boxes, then Fill set the values, and last lays out the boxes and hands their
 * places to the objects. Shaping is finished before filling starts because a value may refer to an
 * object that is written later. Guard collects content errors in _problems, so that one run can
 * report several; if there are any, layout is skipped and Make throws.
 */
using System.Numerics;
using Lanternvale.ContentBuilder.Art;
using Lanternvale.ContentBuilder.Language;
using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>Makes the object template of one panel: objects and components first, then their values, then their places.</summary>
internal sealed class TemplateMaker
{
    /// <summary>A label without a height has room for one line.</summary>
    private const float LineHeight = 1.4f;

    private static readonly HashSet<string> OfTheBox = ["size", "width", "height", "at", "fill", "pad", "frame"];
    private static readonly HashSet<string> OfLines = ["gap", "pack", "align", "columns", "cell"];
    /// <summary>
    /// Apply passes over these names because the boxes, Shape, ShowSprite or Placement deal with
    /// them. It copies OfTheBox, so that field must stay above it to be initialised first.
    /// </summary>
    private static readonly HashSet<string> OfTheObject = [.. OfTheBox, "name", "active", "layer", "tag", "scale", "turn", "z", "with", "touch", "sprite", "atlas"];

    private readonly ArtCatalog _art;
    private readonly LanguageTable _language;
    private readonly ValueReader _values;
    private readonly List<Problem> _problems = [];
    /// <summary>
    /// Objects made only as steps of a path, which an element of the same name may still take over,
    /// once.
    /// </summary>
    private readonly HashSet<SceneObject> _unclaimed = [];

    private TemplateMaker(ArtCatalog art, LanguageTable language, Palette palette)
    {
        _art = art;
        _language = language;
        _values = new(palette, Text);
    }

    public static SceneObject Make(string name, Element root, ArtCatalog art, LanguageTable language, Palette palette)
    {
        var maker = new TemplateMaker(art, language, palette);
        var template = SceneObject.CreateTemplate(name);
        var box = maker.Shape(root, template, isRoot: true);
        maker.Fill(box);
        if (maker._problems.Count == 0) maker.Guard(() =>
        {
            // Units is null for a share, a part or an open length, so a root with a width of "50%"
            // is laid out at the full design width.
            Layout.ArrangeAll(box, new(box.Written.Width.Units ?? UIRoot.DesignWidth, box.Written.Height.Units ?? UIRoot.DesignHeight));
            Placement.Apply(box);
        });
        return maker._problems.Count == 0 ? template : throw new ContentException(maker._problems);
    }

    // ---- objects and components ------------------------------------------------------------------------------

    private Box Shape(Element element, SceneObject above, bool isRoot = false)
    {
        var isLine = element.Name is "row" or "column" or "cells" or "box";
        // Below the root, a row, column, cells or box gets an object only if it has a name or
        // "with". Otherwise its box has none, and its children hang from the nearest object above.
        var shown = isRoot ? above : !isLine || element.Find("name") != null || element.Find("with") != null
            ? ObjectAt(element["name"] ?? element.Name, above) : null;
        Box? box = null;
        Guard(() =>
        {
            if (shown != null) AddComponents(element, shown, isLine);
            box = new(element, shown);
        });
        // After an error a box without settings stands in, so that the children are still shaped
        // and checked and Fill meets no settings that would fail again.
        box ??= new(element with { Settings = [] }, shown);
        box.Above = above;
        foreach (var child in element.Children) box.Children.Add(Shape(child, shown ?? above));
        return box;
    }

    /// <summary>A name may be a path. Its steps are objects that are there, or empty ones that a later element of that name takes over.</summary>
    private SceneObject ObjectAt(string path, SceneObject above)
    {
        var steps = path.Split('/');
        foreach (var step in steps[..^1])
        {
            if (above.Find(step) is not { } next) _unclaimed.Add(next = new(step, above));
            above = next;
        }
        // For "Top/Icon", Top is found or made as a step and Icon is new. A later element "Top" in
        // the same place takes over a step that was made; a second "Top" gets an object of its
        // own, since Remove succeeds only once.
        return above.Find(steps[^1]) is { } waiting && _unclaimed.Remove(waiting) ? waiting : new(steps[^1], above);
    }

    private static void AddComponents(Element element, SceneObject shown, bool isLine)
    {
        if (!isLine) Add(element.Name, element.Place);
        if (element.Find("with") is { } with)
            foreach (var name in with.Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)) Add(name, with.Place);
        // "BoxCollider.size" is enough to add a BoxCollider. Named keeps a further dotted setting,
        // or one whose component is already there, from adding it again.
        foreach (var setting in element.Settings)
            if (setting.Name.IndexOf('.') is > 0 and var dot && Named(shown, setting.Name[..dot]) == null) Add(setting.Name[..dot], setting.Place);

        void Add(string name, Place place)
        {
            if (name == "Object") return;
            shown.Add(ComponentType.Find(name) ?? throw place.Error($"there is no component or piece called '{name}'"));
        }
    }

    private static Component? Named(SceneObject shown, string name) => shown.Components.FirstOrDefault(component => ComponentType.NameOf(component.GetType()) == name);

    // ---- values ----------------------------------------------------------------------------------------------

    private void Fill(Box box)
    {
        if (box.Object != null)
        {
            foreach (var setting in box.Source.Settings) Guard(() => Apply(setting, box));
            // The settings must be applied first, as the font size may be one of them: a size of
            // 22 gives 30.8, rounded up to 31. ShowSprite runs later and replaces this natural
            // size if the same object names a sprite.
            if (box.Object.Get<Label>() is { } label) box.Natural = new(0, MathF.Ceiling(label.FontSize * LineHeight));
            Guard(() => ShowSprite(box));
        }
        else Guard(() => CheckRoom(box));
        foreach (var child in box.Children) Fill(child);
    }

    private static void CheckRoom(Box box)
    {
        foreach (var setting in box.Source.Settings)
            if (!OfTheBox.Contains(setting.Name) && !(box.Arrangement != Arrangement.Free && OfLines.Contains(setting.Name)))
                throw setting.Place.Error($"<{box.Source.Name}> without a name only makes room and has no '{setting.Name}'");
    }

    private void Apply(Setting setting, Box box)
    {
        var shown = box.Object!;
        switch (setting.Name)
        {
            case "active": shown.SetActive((bool)_values.Read(setting, typeof(bool), shown)!); return;
            case "layer": shown.SetLayer(Layers.Number(setting.Value)); return;
            case "tag": shown.Tag = setting.Value; return;
            case "scale": shown.Transform.LocalScale = Length.Numbers(setting) is [var all]
                ? new(all, all, 1)
                : (Vector3)_values.Read(setting, typeof(Vector3), shown)!; return;
            case "turn": shown.Transform.LocalEuler = new(0, 0, Length.Number(setting.Value, setting.Place)); return;
        }
        if (OfTheObject.Contains(setting.Name)) return;
        if (box.Arrangement != Arrangement.Free && OfLines.Contains(setting.Name)) return;
        // Left to Placement, which makes the cells from the first child's size plus this gap once
        // the layout is known.
        if (setting.Name == "gap" && shown.Get<Grid>() != null) return;
        if (setting.Name == "cell" && shown.Get<Grid>() is { } grid)
        {
            var cell = (Vector2)_values.Read(setting, typeof(Vector2), shown)!;
            grid.CellWidth = cell.X;
            grid.CellHeight = cell.Y;
            return;
        }
        var (component, member) = Find(setting, shown);
        // An asset is stored as a link to its address, not as a value; Address returns null for
        // the types that ValueReader must read.
        if (Address(setting, member.Type) is { } address) SharedAssets.Link(component, member.Name, address);
        else member.Set(component, _values.Read(setting, member.Type, shown));
    }

    /// <summary>"depth" is a value of the first component that has it, "Panel.depth" of that one.</summary>
    private static (Component, StoredMember) Find(Setting setting, SceneObject shown)
    {
        var dot = setting.Name.IndexOf('.');
        // Without a dot IndexOf gives -1, so the slice starts at 0 and keeps the whole name;
        // "Panel.depth" gives "depth". Member names ignore case, but the component before the dot
        // must match exactly.
        var name = setting.Name == "align" ? nameof(Label.Alignment) : setting.Name[(dot + 1)..];
        foreach (var component in shown.Components)
        {
            if (dot > 0 && ComponentType.NameOf(component.GetType()) != setting.Name[..dot]) continue;
            foreach (var member in ComponentType.Of(component.GetType()).Stored)
                if (member.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) return (component, member);
        }
        var known = shown.Components.SelectMany(component => ComponentType.Of(component.GetType()).Stored.Select(member => member.Name)).Distinct();
        throw setting.Place.Error($"'{shown.Name}' has no value '{setting.Name}'; it has {string.Join(", ", known)}");
    }

    private string? Address(Setting setting, Type type)
    {
        // Atlases are looked up in the catalogue. Other assets are taken as addresses without a
        // lookup here, with the ending added if it is missing: "Fonts/Main" becomes
        // "Fonts/Main.assetbundle".
        if (type == typeof(Atlas)) return AtlasNamed(setting).Address;
        if (!typeof(Asset).IsAssignableFrom(type) && type != typeof(BitmapFont)) return null;
        return setting.Value.EndsWith(".assetbundle") ? setting.Value : setting.Value + ".assetbundle";
    }

    private void ShowSprite(Box box)
    {
        var sprite = box.Object!.Get<Sprite>();
        var (named, atlasNamed) = (box.Source.Find("sprite"), box.Source.Find("atlas"));
        if (named == null && atlasNamed == null) return;
        if (sprite == null) throw (named ?? atlasNamed)!.Place.Error($"'{box.Object.Name}' has no Sprite to show it");
        // A written atlas goes first, and the sprite must then be in it; without one the catalogue
        // finds an atlas by the sprite's name. With an atlas alone, only the link is set.
        var atlas = atlasNamed != null ? AtlasNamed(atlasNamed)
            : _art.AtlasWith(named!.Value) ?? throw named.Place.Error($"no atlas has a sprite '{named.Value}'");
        SharedAssets.Link(sprite, nameof(Sprite.Atlas), atlas.Address);
        if (named == null) return;
        var art = atlas.Sprites.GetValueOrDefault(named.Value) ?? throw named.Place.Error($"the atlas {atlas.Name} has no sprite '{named.Value}'");
        sprite.SpriteName = art.Name;
        if (art.Border != default && box.Source.Find("kind") == null) sprite.Kind = SpriteKind.Sliced;
        box.Natural = new(art.Width, art.Height);
    }

    private AtlasSource AtlasNamed(Setting setting) => _art.Atlas(setting.Value) ?? throw setting.Place.Error($"there is no atlas '{setting.Value}'");

    /// <summary>"@Bag_100" stands for the text of that key; "@@" for a text that begins with "@".</summary>
    private string Text(Setting setting)
    {
        var text = setting.Value;
        if (!text.StartsWith('@')) return text.Replace("\\n", "\n");
        if (text.StartsWith("@@")) return text[1..];
        return _language.Find(text[1..]) ?? throw setting.Place.Error($"there is no text with the key '{text[1..]}'");
    }

    /// <summary>
    /// Work ends at its first exception, while whatever is guarded separately goes on; so Fill
    /// guards each setting by itself. Exceptions other than ContentException pass through.
    /// </summary>
    private void Guard(Action work)
    {
        try { work(); }
        catch (ContentException error) { _problems.AddRange(error.Problems); }
    }
}
