using System.Collections;

namespace Lanternvale.Engine;

/// <summary>Copies an object tree: references inside it lead to the copies, references to anything else are shared.</summary>
internal static class Copier
{
    public static SceneObject CopyTree(SceneObject source)
    {
        var copies = new Dictionary<EngineObject, EngineObject>();
        var root = Shape(source, copies);
        foreach (var (from, to) in copies)
            if (from is Component component) CopyValues(component, (Component)to, copies);
        return root;
    }

    public static bool MayHoldReferences(Type type)
    {
        if (typeof(SceneObject).IsAssignableFrom(type) || typeof(Component).IsAssignableFrom(type) || type == typeof(Transform)) return true;
        if (type.IsInterface || type == typeof(object)) return true;
        if (type.IsArray) return true;
        return type.IsGenericType && typeof(IList).IsAssignableFrom(type);
    }

    private static SceneObject Shape(SceneObject source, Dictionary<EngineObject, EngineObject> copies)
    {
        var copy = SceneObject.CreateTemplate(source.Name);
        copies[source] = copy;
        copy.Layer = source.Layer;
        copy.Tag = source.Tag;
        copy.SetActive(source.ActiveSelf);
        copy.Transform.LocalPosition = source.Transform.LocalPosition;
        copy.Transform.LocalRotation = source.Transform.LocalRotation;
        copy.Transform.LocalScale = source.Transform.LocalScale;
        foreach (var component in source.Components)
            copies[component] = copy.Add(ComponentType.Of(component.GetType()).Create());
        foreach (var child in source.Children)
            Shape(child, copies).SetParent(copy);
        return copy;
    }

    private static void CopyValues(Component from, Component to, Dictionary<EngineObject, EngineObject> copies)
    {
        foreach (var member in ComponentType.Of(from.GetType()).Stored)
        {
            var value = member.Get(from);
            member.Set(to, member.HoldsReferences ? Translate(value, copies) : value);
        }
    }

    private static object? Translate(object? value, Dictionary<EngineObject, EngineObject> copies) => value switch
    {
        null => null,
        Transform transform => copies.TryGetValue(transform.Object, out var copy) ? ((SceneObject)copy).Transform : transform,
        EngineObject reference => copies.GetValueOrDefault(reference, reference),
        Array array => TranslateArray(array, copies),
        IList list => TranslateList(list, copies),
        _ => value,
    };

    private static Array TranslateArray(Array array, Dictionary<EngineObject, EngineObject> copies)
    {
        var copy = (Array)array.Clone();
        if (!array.GetType().GetElementType()!.IsPrimitive)
            for (var i = 0; i < copy.Length; i++) copy.SetValue(Translate(copy.GetValue(i), copies), i);
        return copy;
    }

    private static IList TranslateList(IList list, Dictionary<EngineObject, EngineObject> copies)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list) copy.Add(Translate(item, copies));
        return copy;
    }
}
