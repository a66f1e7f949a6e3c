namespace com.net;

public static class MessageReading
{
    /// <summary>The message as its own kind, read from its first field.</summary>
    public static T Read<T>(this INetData data) where T : IReadable, new()
    {
        var message = new T();
        message.read(data.GetMemoryStream());
        return message;
    }
}
