namespace Lanternvale.Protocol.Generators;

/// <summary>The statements that read, write, create and copy one field.</summary>
internal static class FieldCode
{
    /// <param name="owner">The class named in the error when the field cannot be read.</param>
    public static string Read(WireField field, string owner)
    {
        string place = $"\"{owner}.{field.PlainName}\"";
        return field.Type.Form switch
        {
            Form.Plain => $"{field.Name} = proto_util.read{(field.IsOneByte ? "UByte" : field.Type.Codec)}(msdata, {place});",
            Form.Structure => $"{field.Name}.read(msdata);",
            Form.List => $"proto_util.readLoop{field.Type.Codec}(msdata, {field.Name}, {place});",
            _ => $"{field.Type.Item}.readLoop(msdata, {field.Name}, {place});",
        };
    }

    public static string Write(WireField field, string stream) => field.Type.Form switch
    {
        Form.Plain when field.IsOneByte => $"proto_util.writeUByte({stream}, (byte){field.Name});",
        Form.Plain => $"proto_util.write{field.Type.Codec}({stream}, {field.Name});",
        Form.Structure => $"{field.Name}.write({stream});",
        Form.List => $"proto_util.writeLoop{field.Type.Codec}({stream}, {field.Name});",
        _ => $"{field.Type.Item}.writeLoop({stream}, {field.Name});",
    };

    /// <summary>The first value that a constructor gives, or none where the default serves.</summary>
    public static string? Create(WireField field) => field.Type switch
    {
        { Form: Form.Plain, Item: "string" } => $"{field.Name} = \"\";",
        { Form: Form.Plain } => null,
        _ => $"{field.Name} = new();",
    };

    /// <summary>Makes the copy's own what a memberwise copy still shares; none where nothing is shared.</summary>
    public static string? Unshare(WireField field, string copy) => field.Type switch
    {
        { Form: Form.Structure } => $"{copy}.{field.Name} = {field.Name}.DeepCopy();",
        { Form: Form.List } => $"{copy}.{field.Name} = new({field.Name});",
        { Form: Form.StructureList } => $"{copy}.{field.Name} = {field.Name}.ConvertAll(static item => item.DeepCopy());",
        { Item: "byte[]" } => $"{copy}.{field.Name} = (byte[]?){field.Name}?.Clone();",
        _ => null,
    };
}
