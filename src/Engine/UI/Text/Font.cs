using SkiaSharp;

namespace Lanternvale.Engine.UI;

/// <summary>
/// Letters for any script: several faces, of which the first that knows a character draws it. A font is a short text that
/// names the machine's font files (see content/fonts). Labels that hold an unloaded font draw nothing.
/// </summary>
public sealed class Font : Asset
{
    private static int _glyphs;
    private readonly FaceGroup[] _groups;
    private readonly Dictionary<int, Glyph> _known = [];
    private readonly Glyph?[] _common = new Glyph?[512];
    private List<(FontFace Regular, FontFace? Bold)>? _faces;

    public Font(string name, string description)
    {
        Name = name;
        Description = description;
        _groups = FaceGroup.Read(description);
    }

    /// <summary>The font of labels that name none, and of everything shown before the first bundle is loaded.</summary>
    public static Font Default => field is { IsDestroyed: false } ? field : field = BuiltIn();

    /// <summary>The text it was made from.</summary>
    public string Description { get; }

    internal Glyph Find(int character, bool bold)
    {
        var key = character << 1 | (bold ? 1 : 0);
        if (key < _common.Length) return _common[key] ??= Make(character, bold);
        if (_known.TryGetValue(key, out var known)) return known;
        return _known[key] = Make(character, bold);
    }

    protected override void Released()
    {
        GlyphAtlas.MarkStale();
        foreach (var (regular, bold) in _faces ?? [])
        {
            regular.Dispose();
            bold?.Dispose();
        }
    }

    private static Font BuiltIn()
    {
        using var stream = typeof(Font).Assembly.GetManifestResourceStream("letters")!;
        return new("letters", new StreamReader(stream).ReadToEnd());
    }

    /// <summary>Opened when the first letter is asked for.</summary>
    private List<(FontFace Regular, FontFace? Bold)> Open()
    {
        var faces = new List<(FontFace, FontFace?)>();
        foreach (var group in _groups)
        {
            if (group.Open() is { } found) faces.Add(found);
            else Log.Warning($"font '{Name}': this machine has no {group.Letters} letters; install one of {group.Files}");
        }
        if (faces.Count == 0) faces.Add((new(SKTypeface.Default), null));
        return faces;
    }

    private Glyph Make(int character, bool bold)
    {
        _faces ??= Open();
        foreach (var (regular, strong) in _faces)
        {
            var face = bold && strong != null ? strong : regular;
            if (face.Find(character) is not 0 and var id) return Make(face, id, bold && strong == null);
        }
        if (SKFontManager.Default.MatchCharacter(character) is not { } other) return Make(_faces[0].Regular, 0, false);
        var found = new FontFace(other);
        _faces.Add((found, null));
        return Make(found, found.Find(character), bold);
    }

    private static Glyph Make(FontFace face, ushort id, bool embolden) => new(++_glyphs, face, id, face.Advance(id), embolden);
}
