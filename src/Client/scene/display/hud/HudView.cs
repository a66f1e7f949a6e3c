using System.Numerics;

namespace com.world.bases;

/// <summary>Makes what floats over actors.</summary>
public abstract partial class HudView : Component
{
    public enum Type { Me, Player, Npc, Monster, Pet, MapPoint, Text, DropItem, Elf, Dancer }

    public static HudView? Instance { get; protected set; }

    /// <summary>Something that stays over its target; nothing without one.</summary>
    public abstract SceneObject? AddItem(string itemName, Transform? target, Type type, int fontSize, Vector3 itemPos);
}
