/*
 * Turns a text into a tree of XMLNode in one forward pass, with _at as the shared cursor. Read
 * calls ReadPiece until the text is used up; a piece is the text up to the next '<' plus the
 * markup that starts there. _open holds the elements not yet ended, each with its gathered text,
 * above the document at the bottom. A false from any step ends the parse with null.
 */
using System.Text;

namespace Lanternvale.Engine;

/// <summary>
/// Reads XML as it is found in the wild: entities stay as they were written, an attribute without a value counts as absent,
/// comments and declarations are passed over. A text whose tags do not fit together gives nothing.
/// </summary>
public sealed class XMLParser
{
    private readonly string _text;
    private readonly Stack<(XMLNode Node, StringBuilder Text)> _open = new();
    private int _at;

    private XMLParser(string text) => _text = text;

    /// <summary>The document, whose children are the outermost elements.</summary>
    public static XMLNode? Parse(string text) => new XMLParser(text).Read();

    private XMLNode? Read()
    {
        var document = new XMLNode("");
        _open.Push((document, new()));
        while (_at < _text.Length)
            if (!ReadPiece()) return null;
        // Only the document may be left open: after "<a><b></b>" the count is still 2, so the
        // result is null, as it is for a text without elements.
        return _open.Count == 1 && document.Children.Count > 0 ? document : null;
    }

    private bool ReadPiece()
    {
        var tag = _text.IndexOf('<', _at);
        if (tag < 0) tag = _text.Length;
        _open.Peek().Text.Append(_text, _at, tag - _at);
        _at = tag;
        if (tag == _text.Length) return true;
        if (Starts("<!--")) return SkipPast("-->");
        if (Starts("<![CDATA[")) return ReadRawText();
        if (Starts("<?")) return SkipPast("?>");
        if (Starts("<!")) return SkipPast(">");
        return Starts("</") ? ReadEnd() : ReadStart();
    }

    private bool ReadRawText()
    {
        var from = _at + "<![CDATA[".Length;
        if (!SkipPast("]]>")) return false;
        // _at is now behind "]]>". For "<![CDATA[ab]]>" at 0, from is 9 and _at is 14, so 14 - 3 -
        // 9 = 2 characters are taken.
        _open.Peek().Text.Append(_text, from, _at - "]]>".Length - from);
        return true;
    }

    private bool ReadEnd()
    {
        _at += 2;
        var name = ReadName();
        // The count comes first, so a stray end tag cannot pop the document. Names must match
        // exactly, case included.
        if (_open.Count == 1 || _open.Peek().Node.Name != name || !SkipPast(">")) return false;
        Close();
        return true;
    }

    private bool ReadStart()
    {
        _at++;
        var name = ReadName();
        if (name == "") return false;
        var node = new XMLNode(name);
        _open.Peek().Node.Add(node);
        _open.Push((node, new()));
        while (true)
        {
            SkipSpace();
            if (_at >= _text.Length) return false;
            if (Starts("/>")) { _at += 2; Close(); return true; }
            if (Starts(">")) { _at++; return true; }
            if (!ReadAttribute(node)) return false;
        }
    }

    private bool ReadAttribute(XMLNode node)
    {
        var name = ReadName();
        if (name == "") return false;
        SkipSpace();
        if (!Starts("=")) return true;
        _at++;
        SkipSpace();
        // In a=b the name a is dropped, and b is then read as a name of its own.
        if (_at >= _text.Length || _text[_at] is not ('"' or '\'')) return true; // no value after all
        var end = _text.IndexOf(_text[_at], _at + 1);
        if (end < 0) return false;
        node.SetAttribute(name, _text[(_at + 1)..end]);
        _at = end + 1;
        return true;
    }

    private void Close()
    {
        var (node, text) = _open.Pop();
        node.Text = text.ToString();
    }

    private string ReadName()
    {
        var from = _at;
        while (_at < _text.Length && !char.IsWhiteSpace(_text[_at]) && !"=/><\"'".Contains(_text[_at])) _at++;
        return _text[from.._at];
    }

    private void SkipSpace()
    {
        while (_at < _text.Length && char.IsWhiteSpace(_text[_at])) _at++;
    }

    private bool SkipPast(string mark)
    {
        var found = _text.IndexOf(mark, _at, StringComparison.Ordinal);
        if (found < 0) return false;
        _at = found + mark.Length;
        return true;
    }

    /// <summary>
    /// Near the end of the text fewer characters are compared, which gives false instead of an
    /// exception.
    /// </summary>
    private bool Starts(string mark) => string.CompareOrdinal(_text, _at, mark, 0, mark.Length) == 0;
}
