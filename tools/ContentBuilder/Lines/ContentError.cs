namespace Lanternvale.ContentBuilder;

/// <summary>Stops the reading of a content text at a fault in it.</summary>
public sealed class ContentError(Problem problem) : Exception(problem.ToString())
{
    public ContentError(string file, int line, string text) : this(new Problem(file, line, text)) { }

    public Problem Problem { get; } = problem;
}
