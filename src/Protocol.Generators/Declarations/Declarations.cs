namespace Lanternvale.Protocol.Generators;

/// <param name="Name">The name as code writes it, with "@" before a keyword.</param>
/// <param name="IsOneByte">Wider in memory than the one byte on the wire.</param>
internal sealed record WireField(string Name, WireType Type, bool IsOneByte = false)
{
    public string PlainName => Name.TrimStart('@');
}

/// <param name="Code">Module and sub number of a message; none for a structure.</param>
internal sealed record WireClass(
    string Name, MessageCode? Code, bool HasChecksum, bool HasExtraData, EquatableArray<WireField> Fields);

internal sealed record MessageCode(int Module, int Sub);

/// <param name="Stream">The stream parameter of a writer that adds to a given stream; none for one that makes a request.</param>
internal sealed record Request(
    string ModuleClass, string Name, MessageCode Code, string? Stream, EquatableArray<WireField> Parameters);

/// <summary>All that one source file declares.</summary>
internal sealed record DeclarationFile(
    string Name, string Namespace, EquatableArray<WireClass> Classes, EquatableArray<Request> Requests, EquatableArray<Problem> Problems);
