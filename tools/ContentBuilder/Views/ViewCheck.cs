/*
 * Looks up each declared widget in the built bundle of its view and words what does not fit. The
 * lines are made lazily, so a bundle is opened only when the caller's enumeration gets to its
 * view. A view without address, file or root object yields a single line, since its widgets could
 * not be looked up.
 */
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Views;

/// <summary>Opens the templates against the views that use them.</summary>
public static class ViewCheck
{
    /// <summary>One line for each widget that is missing or of another kind.</summary>
    public static IEnumerable<string> Problems(IEnumerable<ViewWidgets> views, string contentFolder)
    {
        foreach (var view in views)
        {
            if (view.Address == null)
            {
                yield return $"{view.View.Name} has widgets but names no template: give it a url or [InTemplate]";
                continue;
            }
            var file = Path.Combine(contentFolder, view.Address);
            if (!File.Exists(file))
            {
                yield return $"{view.View.Name} has no template: {view.Address} is missing";
                continue;
            }
            // A main asset that is no SceneObject ends up as null as well and is reported like a
            // missing object.
            var template = (Bundle.Open(file).Main as SceneObject)?.Find(view.Below);
            if (template == null) yield return $"{view.View.Name}: {view.Address} has no object '{view.Below}'";
            else foreach (var widget in view.Widgets)
                if (Problem(template, widget) is { } problem) yield return $"{view.View.Name}.{widget.Field}: {view.Address} {problem}";
        }
    }

    private static string? Problem(SceneObject template, ViewWidget widget)
    {
        if (template.Find(widget.Path) is not { } found) return $"has no object '{widget.Path}'";
        // These two types ask for no component, so finding the object is enough.
        if (widget.Type == typeof(SceneObject) || widget.Type == typeof(Transform) || found.Get(widget.Type) != null) return null;
        var kinds = string.Join(", ", found.Components.Select(component => component.GetType().Name));
        return $"has no {widget.Type.Name} on '{widget.Path}', only {(kinds == "" ? "an empty object" : kinds)}";
    }
}
