namespace Proto;

/// <summary>A body that begins with a checksum, which is no field of the class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ChecksumAttribute : Attribute;

/// <summary>A field that is wider in memory than the one byte it takes on the wire.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OneByteAttribute : Attribute;
