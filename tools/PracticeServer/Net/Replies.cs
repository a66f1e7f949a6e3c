namespace Lanternvale.PracticeServer;

/// <summary>The message that has the same module and sub number as a request.</summary>
internal static class Replies
{
    private static readonly ILookup<string, Type> Messages = typeof(BaseProto).Assembly.GetExportedTypes()
        .Where(static type => type.Namespace == "Proto" && type.GetMethod("getCode") != null)
        .ToLookup(static type => string.Join('_', type.Name.Split('_')[^2..]));

    public static Type? To(string request) => Messages[request].FirstOrDefault();

    /// <summary>Empty but for its error code; none where the message has no such field.</summary>
    public static object? Refusing(string request, ushort code)
    {
        if (To(request)?.GetField("code") is not { } field) return null;
        var reply = Activator.CreateInstance(field.DeclaringType!)!;
        field.SetValue(reply, Convert.ChangeType(code, field.FieldType));
        return reply;
    }
}
