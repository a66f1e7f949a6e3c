/*
 * Builds the XML of a view out of its widget paths: every widget is placed in a window by its
 * steps, missing parents become columns, and the result is wrapped in one column. Elements are
 * found again by their name attribute, so widgets with a common parent share it.
 */
using System.Xml.Linq;
using Lanternvale.Engine.UI;

namespace Lanternvale.ContentBuilder.Views;

/// <summary>Writes a template with everything that a view declares, for a person to arrange.</summary>
public static class FirstTemplate
{
    public static string Write(ViewWidgets view)
    {
        var window = new XElement("window", new XAttribute("title", view.View.Name));
        // Shallow paths go first. Were "list/item" placed before "list", the latter would be made
        // a plain column, and Place would then skip the real widget because the name is taken.
        foreach (var widget in view.Widgets.OrderBy(widget => widget.Path.Count(letter => letter == '/'))) Place(window, widget);
        // Only a btn_close directly in the window counts; one deeper down stays.
        if (window.Elements().FirstOrDefault(element => element.Attribute("name")?.Value == "btn_close") is { } close) close.Remove();
        else window.Add(new XAttribute("close", ""));
        // The elements still have a parent here, so LINQ to XML copies them into the column;
        // ReplaceNodes then drops the originals.
        var column = new XElement("column", new XAttribute("fill", "0"), new XAttribute("gap", "8"), window.Elements());
        window.ReplaceNodes(column);
        return new XElement("view", new XAttribute("shade", "yes"), window).ToString() + "\n";
    }

    private static void Place(XElement window, ViewWidget widget)
    {
        var at = window;
        var steps = widget.Path.Split('/');
        // For "a/b/c", a and b are found or made as columns, and only c gets the element of its
        // type.
        foreach (var step in steps[..^1]) at = Child(at, step) ?? Add(at, "column", step);
        if (Child(at, steps[^1]) == null) Add(at, ElementFor(widget.Type), steps[^1]);
    }

    private static XElement? Child(XElement at, string name) => at.Elements().FirstOrDefault(element => element.Attribute("name")?.Value == name);

    private static XElement Add(XElement at, string element, string name)
    {
        var added = new XElement(element, new XAttribute("name", name));
        if (element is "button" or "text" or "tab" or "check") added.Value = name;
        if (element is "Sprite") added.Add(new XAttribute("sprite", "liebiaodi1"));
        at.Add(added);
        return added;
    }

    private static string ElementFor(Type type) => type.Name switch
    {
        nameof(Label) => "text",
        nameof(Button) => "button",
        nameof(Toggle) => "check",
        nameof(Slider) => "slider",
        nameof(ProgressBar) => "progress",
        nameof(ScrollView) => "scroll",
        "SceneObject" or "Transform" => "column",
        var other => other,
    };
}
