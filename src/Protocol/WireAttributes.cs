namespace Proto;

/// <summary>A body that begins with a checksum, which is no field of the class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ChecksumAttribute : Attribute;

/// <summary>A field that is wider in memory than the one byte it takes on the wire.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OneByteAttribute : Attribute;

/// <summary>Gives a class a constant for each message of a list such as "1: 0-11, 20; 3: 1-8": modules with their subs.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class MessageCodesAttribute(string codes) : Attribute
{
    public string Codes => codes;
}
