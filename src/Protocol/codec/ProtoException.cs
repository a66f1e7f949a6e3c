namespace Proto;

/// <summary>A message, structure or data file that cannot be decoded, or a value that does not fit the wire.</summary>
public sealed class ProtoException : Exception
{
    private ProtoException(string? field, string problem) : base($"{field ?? "data"}: {problem}") => Field = field;

    /// <summary>Class and field that failed, such as "RoleInfoMsg_3_1.role"; none for a read outside any class.</summary>
    public string? Field { get; }

    internal static ProtoException TooShort(ProtoStream stream, int needed, string? field) =>
        new(field, $"needs {needed} bytes at offset {stream.Position}, but only {stream.Remaining} are left");

    internal static ProtoException BadCount(ProtoStream stream, int count, string? field) =>
        new(field, $"count {count} before offset {stream.Position} is impossible with {stream.Remaining} bytes left");

    internal static ProtoException TooLong(int count) =>
        new(null, $"{count} items or bytes do not fit a count of {short.MaxValue}");
}
