using com.world.bases;

namespace com.game.module.Copy;

/// <summary>The instance that the player is in.</summary>
public sealed partial class CopyMode : BaseMode<CopyMode>
{
    /// <summary>Where the server settles the fights, nobody can stop them.</summary>
    public void PauseCopy()
    {
        if (!MapParser.Instance.NeedSyn) AppNet.gameNet.send(Module_8.write_8_6());
    }

    /// <summary>Lets the monsters of the present wave come.</summary>
    public void StartCopyMonsterBorn() => AppNet.gameNet.send(Module_8.write_8_44());

    public void ResumeCopy() => AppNet.gameNet.send(Module_8.write_8_7());

    /// <summary>Leaves the instance, for where the player came from or for a place of one's own choice.</summary>
    public void ApplyQuitCopy(bool fixedPos, uint map, ushort transX, ushort transY) =>
        AppNet.gameNet.send(Module_8.write_8_4(fixedPos, map, transX, transY));

    [Unbuilt]
    public uint CopyPointId { get; set; }

    [Unbuilt]
    public void SetAfterExitCopyOpenPanel(int panelId, object? data) { }

    public void NotifyGetGoldItem(uint gold, uint goodsId) => AppNet.gameNet.send(Module_8.write_8_32(gold, goodsId));

    [Unbuilt] public int[] GetGoodsCopySource(uint goodsId, int num, int showCopySubType) => [];
}
