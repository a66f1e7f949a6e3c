namespace com.game.data;

/// <summary>A row of a design table. The generator writes both members from the declared fields.</summary>
public interface IDesignRow
{
    uint Key { get; }

    void Read(ProtoStream stream);
}
