namespace Proto;

/// <summary>Base of most messages and structures: room for the fields that scripts read beyond the declared ones.</summary>
/// <remarks>
/// A script that replaces <c>read</c> calls <c>readFields</c> for the declared fields and then reads its own.
/// </remarks>
public abstract class BaseProto
{
    /// <summary>None until a script stores the first value.</summary>
    public Dictionary<string, object?>? exData;

    public void SetExData(string key, object? value) => (exData ??= [])[key] = value;

    public object? GetExData(string key) => exData?.GetValueOrDefault(key);
}

/// <summary>What can be read from the connection.</summary>
public interface IReadable
{
    void read(ProtoStream msdata);
}

/// <summary>A structure that stands for something with an id, and is sent anew when that changes. The generator gives it to those with such a field.</summary>
public interface IIdentified
{
    ulong Id { get; }
}

/// <summary>A message that answers a request. The generator gives it to every message with such a field.</summary>
public interface IReply
{
    /// <summary>0, or the reason why the request was refused.</summary>
    uint Code { get; }
}
