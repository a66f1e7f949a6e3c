namespace Lanternvale.ProtocolMirror;

/// <summary>Marks the class that receives the generated writers of all server messages.</summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class MirrorsProtocolAttribute : Attribute;
