namespace Lanternvale.ContentBuilder;

/// <summary>Something in the content that a person has to mend.</summary>
public sealed record Problem(string File, long Line, string Text)
{
    public override string ToString() => $"{File}({Line}): {Text}";
}
