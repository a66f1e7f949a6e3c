namespace com.game.module.SurpriseChest;

/// <summary>The surprise chest and its keys.</summary>
[Unbuilt]
public sealed partial class SurpriseChestMode : BaseMode<SurpriseChestMode>
{
    public void UpdateHhhd() { }
    public void Help(ulong roleId, byte slot) { }
}
