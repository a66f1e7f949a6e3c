using System.Runtime.Serialization;

namespace com.game.manager;

/// <summary>Finds the types of stored objects in the game's own code, wherever they were stored from.</summary>
public sealed class UBinder : SerializationBinder
{
    public override Type? BindToType(string assemblyName, string typeName) => typeof(UBinder).Assembly.GetType(typeName);
}
