using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Lanternvale.Engine;

namespace Lanternvale.PracticeServer;

/// <summary>A file that is always whole: the new content is on the disk before it takes the old one's place.</summary>
internal sealed class SaveFile(string path)
{
    /// <summary>Public fields and properties that hold something are kept, read-only ones too; computed ones are not.</summary>
    public static readonly JsonSerializerOptions Format = new()
    {
        IncludeFields = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepWhatIsStored } },
    };

    private byte[] _written = [];

    /// <param name="complain">Hears of a file that cannot be read. It is put aside, and all begins afresh.</param>
    public T? Read<T>(Action<string> complain) where T : class
    {
        if (!File.Exists(path)) return null;
        try
        {
            _written = File.ReadAllBytes(path);
            return JsonSerializer.Deserialize<T>(new MemoryStream(_written), Format); // a stream may begin with a mark
        }
        catch (Exception error) when (error is JsonException or UnauthorizedAccessException)
        {
            var aside = DamagedFile.PutAside(path);
            complain($"the saved heroes in {path} cannot be read ({error.Message}); the file was kept as {aside}, and all begins afresh");
            return null;
        }
    }

    public void Write<T>(T content)
    {
        var bytes = JsonSerializer.SerializeToUtf8Bytes(content, Format);
        if (bytes.AsSpan().SequenceEqual(_written)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using (var next = File.Create(path + ".new"))
        {
            next.Write(bytes);
            next.Flush(flushToDisk: true);
        }
        File.Move(path + ".new", path, overwrite: true);
        _written = bytes;
    }

    private static void KeepWhatIsStored(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        foreach (var member in type.Properties.Where(static member => member.Set == null).ToList())
        {
            if (StoreOf(member.AttributeProvider) is { } field) member.Set = field.SetValue;
            else if (member.AssociatedParameter == null) type.Properties.Remove(member);
        }
    }

    private static FieldInfo? StoreOf(ICustomAttributeProvider? member) => member is PropertyInfo property
        ? property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic)
        : member as FieldInfo;
}
