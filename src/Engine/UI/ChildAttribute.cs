namespace Lanternvale.Engine.UI;

/// <summary>
/// Binds a field of a view to a widget of its template: <c>[Child("bottom/btn_ok")] Button btn_ok;</c>. Without a path the
/// field's own name is looked for. The look-up is written by the generator, as the view's <c>BindWidgets</c>; a test names
/// the paths that a template lacks.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ChildAttribute(string? path = null) : Attribute
{
    /// <summary>With <paramref name="count"/>, for an array: "{0}" in the path stands for the number, which begins at <see cref="From"/>.</summary>
    public ChildAttribute(string path, int count) : this(path) => Count = count;

    public string? Path => path;
    public int Count { get; }
    public int From { get; set; }
}

/// <summary>Says where the widgets of a view are that has no template of its own: below a path of another panel's template.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InTemplateAttribute(string address, string path = "") : Attribute
{
    public string Address => address;
    public string Path => path;
}
