/*
 * Opens a bundle, takes its main asset as a scene object and walks the tree depth first, writing
 * one console line for each object and indenting children two spaces further than their parent.
 */
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>Prints the objects of a built template with their components, places and sizes.</summary>
internal static class TemplateTree
{
    public static void Print(string bundleFile) => Print((SceneObject)Bundle.Open(bundleFile).Main!, "");

    private static void Print(SceneObject at, string indent)
    {
        var place = at.Transform.LocalPosition;
        // A widget's size goes before that of a clipped panel; an object with neither prints no
        // size.
        var size = at.Get<Widget>() is { } widget ? $" {widget.Width}x{widget.Height}" : at.Get<Panel>() is { Clipped: true } panel
            ? $" {panel.ClipSize.X}x{panel.ClipSize.Y}"
            : "";
        var kinds = string.Join(' ', at.Components.Select(component => component.GetType().Name).Where(name => name != nameof(BoxCollider)));
        Console.WriteLine($"{indent}{at.Name}{(at.ActiveSelf ? "" : " (hidden)")}  {kinds}  at {place.X:0.#},{place.Y:0.#}{size}");
        foreach (var child in at.Children) Print(child, indent + "  ");
    }
}
