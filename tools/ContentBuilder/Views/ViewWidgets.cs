/*
 * Reads by reflection which widgets a class declares with ChildAttribute and which template they
 * belong to. Of gathers the members along the chain of base types, Expand turns arrays into single
 * widgets, and the address comes from InTemplateAttribute or else from the class's url. In does
 * this for a whole assembly and keeps only classes that have widgets, sorted by full name so that
 * the order is stable.
 */
using System.Reflection;
using Lanternvale.Engine.UI;

namespace Lanternvale.ContentBuilder.Views;

/// <summary>A widget that a view expects in its template.</summary>
public sealed record ViewWidget(string Field, string Path, Type Type);

/// <summary>A class with the template it uses and the widgets it declares with <see cref="ChildAttribute"/>.</summary>
public sealed record ViewWidgets(Type View, string? Address, string Below, IReadOnlyList<ViewWidget> Widgets)
{
    /// <summary>
    /// Of climbs the base types itself. Without DeclaredOnly, inherited members would be listed
    /// once more at each level.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static IEnumerable<ViewWidgets> In(Assembly assembly) =>
        assembly.GetTypes().Where(type => type is { IsClass: true, IsAbstract: false, ContainsGenericParameters: false })
            .Select(Of).Where(view => view.Widgets.Count > 0).OrderBy(view => view.View.FullName, StringComparer.Ordinal);

    public static ViewWidgets Of(Type view)
    {
        var widgets = new List<ViewWidget>();
        for (var type = view; type != null && type != typeof(object); type = type.BaseType)
            foreach (var member in type.GetMembers(Own))
                if (member.GetCustomAttribute<ChildAttribute>() is { } child)
                    widgets.AddRange(Expand(member.Name, member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType, child));
        // Returns before UrlOf, which would construct an object of the class for nothing.
        if (widgets.Count == 0) return new(view, null, "", []);
        var place = view.GetCustomAttribute<InTemplateAttribute>();
        return new(view, place?.Address ?? UrlOf(view), place?.Path ?? "", widgets);
    }

    private static IEnumerable<ViewWidget> Expand(string name, Type type, ChildAttribute child)
    {
        // An array gives one widget per number. With From 1, Count 3 and path "item{0}", the field
        // "slots" yields slots[0] at item1 up to slots[2] at item3.
        if (!type.IsArray) return [new(name, child.Path ?? name, type)];
        return Enumerable.Range(child.From, child.Count)
            .Select(i => new ViewWidget($"{name}[{i - child.From}]", (child.Path ?? name).Replace("{0}", i.ToString()), type.GetElementType()!));
    }

    /// <summary>Panels name their bundle in the property "url".</summary>
    private static string? UrlOf(Type view)
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // The property is read from a live object, so the view's constructor runs here. Without a
        // parameterless one the address stays null.
        if (view.GetProperty("url", any) is not { } url || view.GetConstructor(any, Type.EmptyTypes) is not { } constructor) return null;
        return url.GetValue(constructor.Invoke(null)) as string;
    }
}
