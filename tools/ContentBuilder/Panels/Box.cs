using System.Numerics;
using Lanternvale.ContentBuilder.Markup;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Panels;

internal enum Arrangement { Free, Row, Column, Cells }

/// <summary>The room that one element takes. Rows, columns and the like without a name have room but make no object.</summary>
internal sealed class Box(Element source, SceneObject? shown)
{
    public Element Source => source;
    public SceneObject? Object => shown;
    public List<Box> Children { get; } = [];

    /// <summary>A window's frame. What has its place on it takes no room where it is written.</summary>
    public bool IsFrame { get; } = source["frame"] == "yes";
    public bool IsOnFrame { get; } = source["at"]?.StartsWith(Layout.Frame) == true;
    public List<Box> Inner => Children.FindAll(static child => !child.IsOnFrame);

    /// <summary>The object of the nearest element around it; further up than its object's parent when its name is a path.</summary>
    public SceneObject Above { get; set; } = null!;

    public IEnumerable<Box> Below => Children.SelectMany(child => child.Below.Prepend(child));

    /// <summary>What the content itself asks for: a sprite's drawn size, a line of text.</summary>
    public Vector2 Natural { get; set; }

    /// <summary>Children are in cells of this size that the object itself places.</summary>
    public Vector2? CellSize { get; set; }

    public Vector2 Size { get; set; }

    /// <summary>The middle of the box, from the middle of the box above it; y upwards.</summary>
    public Vector2 Center { get; set; }

    public Arrangement Arrangement { get; } = source.Name switch
    {
        "row" => Arrangement.Row,
        "column" => Arrangement.Column,
        "cells" => Arrangement.Cells,
        _ => Arrangement.Free,
    };

    public Insets Padding { get; } = Insets.Read(source.Find("pad"));
    public Setting? At { get; } = source.Find("at");
    public Setting? Fill { get; } = source.Find("fill");
    public float Gap { get; } = source.Find("gap") is { } gap ? Length.Number(gap.Value, gap.Place) : 0;
    public (Length Width, Length Height) Written { get; } = ReadSize(source);

    private static (Length, Length) ReadSize(Element source)
    {
        var (width, height) = (Length.Open, Length.Open);
        if (source.Find("size") is { } size)
        {
            if (size.Value.Split(',') is not [var first, var second]) throw size.Place.Error($"a size is written as width,height, not '{size.Value}'");
            width = Length.Read(first, size.Place);
            height = Length.Read(second, size.Place);
        }
        if (source.Find("width") is { } own) width = Length.Read(own.Value, own.Place);
        if (source.Find("height") is { } tall) height = Length.Read(tall.Value, tall.Place);
        return (width, height);
    }
}
