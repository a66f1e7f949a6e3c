using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

/// <summary>One object a feature, saved under the name of its class. What nobody asks for stays as it was read.</summary>
internal sealed class Records
{
    [JsonExtensionData]
    public Dictionary<string, object> ByName { get; set; } = [];

    /// <param name="world">Hears of a record that cannot be read. It is kept under another name, and a new one begins.</param>
    public T Get<T>(World world) where T : class, new()
    {
        var found = ByName.GetValueOrDefault(Name<T>.Text);
        if (found is T record) return record;
        return (T)(ByName[Name<T>.Text] = found is JsonElement saved ? Read<T>(saved, world) : new T());
    }

    private T Read<T>(JsonElement saved, World world) where T : class, new()
    {
        try { return saved.Deserialize<T>(SaveFile.Format)!; }
        catch (JsonException error)
        {
            var aside = Name<T>.Text;
            do aside += ".damaged";
            while (!ByName.TryAdd(aside, saved));
            world.Complaints.Enqueue($"what was saved as {Name<T>.Text} cannot be read ({error.Message}); it was kept as {aside}, and begins afresh");
            return new();
        }
    }

    private static class Name<T>
    {
        public static readonly string Text = typeof(T).ToString().Replace("Lanternvale.PracticeServer.", "");
    }
}
