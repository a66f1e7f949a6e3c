namespace Lanternvale.ContentBuilder;

/// <summary>A fault in a content text, with the place to mend it.</summary>
public sealed class ContentError(string file, int line, string text) : Exception($"{file}({line}): {text}")
{
    public string File { get; } = file;
    public int Line { get; } = line;
    public string Text { get; } = text;
}
