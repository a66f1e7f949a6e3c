namespace Lanternvale.ContentBuilder;

/// <summary>
/// One kind of content, such as panels or sounds: it finds its sources below the content folder and says what is to be
/// made from them. Every class here that implements this takes part; it needs a constructor without arguments.
/// </summary>
public interface IContentKind
{
    IEnumerable<Product> Plan(Sources sources);
}

/// <summary>
/// A file to make, below the output folder. It is made again when <paramref name="Key"/> or the builder's own code has
/// changed; <see cref="Sources.Hash"/> gives a key for the files that go into it. What is wrong with the sources is
/// thrown as a <see cref="ContentException"/>. <paramref name="Make"/> runs beside others on any thread.
/// </summary>
public sealed record Product(string Path, string Key, Func<byte[]> Make);

public sealed class ContentException(params IReadOnlyList<Problem> problems) : Exception(string.Join('\n', problems))
{
    public ContentException(string file, long line, string text) : this(new Problem(file, line, text)) { }

    public IReadOnlyList<Problem> Problems => problems;
}
