/*
 * Packs a tree of scene objects into a bundle and builds it again from there. Both ways run in two
 * passes that share one TemplateParts: the shape pass walks the tree and numbers objects and
 * components, then the value pass goes through the components in that same order. Nothing in the
 * stream marks whose values follow, so writer and reader must number and step alike. Links are
 * stored as addresses and resolved at the end of each component.
 */
using System.Numerics;

namespace Lanternvale.Engine;

/// <summary>
/// Object templates: first the tree with the class names of its components, then every stored value that differs
/// from a new component's, so that values can refer to any object or component of the tree.
/// </summary>
internal sealed class TemplateKind() : AssetKind<SceneObject>("object")
{
    public override bool OnWorker => false;

    protected override void Write(SceneObject root, BundleOutput to)
    {
        var parts = new TemplateParts();
        WriteShape(root, to, parts);
        foreach (var component in parts.Components) WriteValues(component, to, parts);
    }

    protected override SceneObject Make(string name, BundleInput from)
    {
        var parts = new TemplateParts();
        var root = ReadShape(null, from, parts);
        foreach (var component in parts.Components) ReadValues(component, from, parts);
        return root;
    }

    private static void WriteShape(SceneObject at, BundleOutput to, TemplateParts parts)
    {
        // Numbers run object, its components, then each child's subtree: a root with one component
        // and a child with one get 0, 1, 2 and 3. ReadShape must add in this order, or the same
        // number would mean another part.
        parts.Add(at);
        to.WriteName(at.Name);
        to.WriteName(Layers.NameOf(at.Layer));
        to.WriteName(at.Tag);
        to.Write(at.ActiveSelf);
        Write(at.Transform.LocalPosition);
        // An unturned, unscaled object costs one flag instead of seven more floats. The comparison
        // is exact, so the slightest deviation stores both.
        var isPlain = at.Transform.LocalRotation == Quaternion.Identity && at.Transform.LocalScale == Vector3.One;
        to.Write(isPlain);
        if (!isPlain)
        {
            var turn = at.Transform.LocalRotation;
            Write(new(turn.X, turn.Y, turn.Z));
            to.Write(turn.W);
            Write(at.Transform.LocalScale);
        }
        to.Write7BitEncodedInt(at.Components.Count);
        foreach (var component in at.Components)
        {
            parts.Add(component);
            to.WriteName(ComponentType.NameOf(component.GetType()));
        }
        to.Write7BitEncodedInt(at.Children.Count);
        foreach (var child in at.Children) WriteShape(child, to, parts);

        void Write(Vector3 value)
        {
            to.Write(value.X);
            to.Write(value.Y);
            to.Write(value.Z);
        }
    }

    private static SceneObject ReadShape(SceneObject? parent, BundleInput from, TemplateParts parts)
    {
        var name = from.ReadName();
        var at = parent == null ? SceneObject.CreateTemplate(name) : new SceneObject(name, parent);
        parts.Add(at);
        at.Layer = Layers.Number(from.ReadName());
        at.Tag = from.ReadName();
        at.SetActive(from.ReadBoolean());
        at.Transform.LocalPosition = Read();
        if (!from.ReadBoolean())
        {
            at.Transform.LocalRotation = new(Read(), from.ReadSingle());
            at.Transform.LocalScale = Read();
        }
        for (var i = from.Read7BitEncodedInt(); i > 0; i--)
        {
            var typeName = from.ReadName();
            // An unknown component can't be skipped: that would shift all later numbers, and its
            // values would be read into the next component.
            var type = ComponentType.Find(typeName) ?? throw new InvalidDataException($"'{name}' has a component {typeName}, which the program does not know");
            parts.Add(at.Add(type));
        }
        for (var i = from.Read7BitEncodedInt(); i > 0; i--) ReadShape(at, from, parts);
        return at;

        Vector3 Read() => new(from.ReadSingle(), from.ReadSingle(), from.ReadSingle());
    }

    private static void WriteValues(Component component, BundleOutput to, TemplateParts parts)
    {
        var type = ComponentType.Of(component.GetType());
        var plain = type.Plain;
        foreach (var member in type.Stored)
        {
            // A linked value travels as its address below, not as the content it holds now.
            if (component.Links?.Any(link => link.Member == member) == true) continue;
            var value = member.Get(component);
            // A value left out comes back as whatever a new component holds, so changing a default
            // in the program also changes templates already packed. Arrays compare by reference
            // here, so a separate one with equal contents is still written.
            if (Equals(value, member.Get(plain))) continue;
            to.WriteName(member.Name);
            StoredValue.Write(value, member.Type, to, parts);
        }
        to.WriteName("");
        to.Write7BitEncodedInt(component.Links?.Length ?? 0);
        foreach (var link in component.Links ?? [])
        {
            to.WriteName(link.Member.Name);
            to.WriteName(link.Address);
        }
    }

    private static void ReadValues(Component component, BundleInput from, TemplateParts parts)
    {
        var type = ComponentType.Of(component.GetType());
        // Members are found by name, so their order in the type may change, but renaming or
        // removing one breaks stored templates that set it.
        while (from.ReadName() is { Length: > 0 } name)
        {
            var member = type.Member(name) ?? throw new InvalidDataException($"{component.GetType().Name} has no value {name}: the content is older than the program");
            member.Set(component, StoredValue.Read(member.Type, from, parts));
        }
        for (var i = from.Read7BitEncodedInt(); i > 0; i--) SharedAssets.Link(component, from.ReadName(), from.ReadName());
        foreach (var link in component.Links ?? []) link.Resolve(component);
    }
}

/// <summary>The objects and components of a template by number.</summary>
internal sealed class TemplateParts
{
    private readonly List<EngineObject> _all = [];
    private readonly Dictionary<EngineObject, int> _numbers = new(ReferenceEqualityComparer.Instance);

    public List<Component> Components { get; } = [];

    public void Add(EngineObject part)
    {
        // Takes the count before the part joins the list, so number and index agree; adding the
        // same part twice throws.
        _numbers.Add(part, _all.Count);
        _all.Add(part);
        if (part is Component component) Components.Add(component);
    }

    public int? NumberOf(EngineObject part) => _numbers.TryGetValue(part, out var number) ? number : null;

    public EngineObject this[int number] => _all[number];
}
