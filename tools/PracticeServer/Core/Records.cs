using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

/// <summary>One object a feature, saved under the name of its class. What nobody asks for stays as it was read.</summary>
internal sealed class Records
{
    [JsonExtensionData]
    public Dictionary<string, object> ByName { get; set; } = [];

    public T Get<T>() where T : class, new()
    {
        var found = ByName.GetValueOrDefault(Name<T>.Text);
        if (found is T record) return record;
        return (T)(ByName[Name<T>.Text] = found is JsonElement saved ? saved.Deserialize<T>(SaveFile.Format)! : new T());
    }

    private static class Name<T>
    {
        public static readonly string Text = typeof(T).ToString().Replace("Lanternvale.PracticeServer.", "");
    }
}
