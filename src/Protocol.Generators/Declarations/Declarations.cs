namespace Lanternvale.Protocol.Generators;

/// <param name="Name">The name as code writes it, with "@" before a keyword.</param>
/// <param name="IsOneByte">Wider in memory than the one byte on the wire.</param>
internal sealed record WireField(string Name, WireType Type, bool IsOneByte = false)
{
    public string PlainName => Name.TrimStart('@');
}

/// <param name="Code">Module and sub number of a message; none for a structure.</param>
/// <param name="IsShape">An abstract class: the fields that several messages begin with.</param>
/// <param name="HasShape">It begins with the fields of a shape.</param>
internal sealed record WireClass(
    string Name, MessageCode? Code, bool HasChecksum, bool HasExtraData, EquatableArray<WireField> Fields, bool IsShape = false, bool HasShape = false);

/// <summary>Module and sub number, one byte each on the wire.</summary>
internal sealed record MessageCode(byte Module, byte Sub)
{
    /// <summary>The code that ends the name, as in "LoginHeartMsg_1_0" after "Msg_"; none when there is no valid one.</summary>
    public static MessageCode? After(string prefix, string name)
    {
        int start = name.LastIndexOf(prefix, StringComparison.Ordinal);
        if (start < 0)
            return null;
        string[] numbers = name.Substring(start + prefix.Length).Split('_');
        return numbers.Length == 2 && byte.TryParse(numbers[0], out byte module) && byte.TryParse(numbers[1], out byte sub)
            ? new(module, sub)
            : null;
    }
}

/// <param name="Stream">The stream parameter of a writer that adds to a given stream; none for one that makes a request.</param>
internal sealed record Request(
    string ModuleClass, string Name, MessageCode Code, string? Stream, EquatableArray<WireField> Parameters);

/// <summary>All that one source file declares.</summary>
internal sealed record DeclarationFile(
    string Name, string Namespace, EquatableArray<WireClass> Classes, EquatableArray<Request> Requests, EquatableArray<Problem> Problems);
