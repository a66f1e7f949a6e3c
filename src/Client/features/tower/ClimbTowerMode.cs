namespace com.game.module.ClimbTower;

[Unbuilt]
public sealed partial class ClimbTowerMode : BaseMode<ClimbTowerMode>
{
    public string GetFullName(SysThroughVo? floor) => BaseDataMgr.instance.GetMapVo((uint)(floor?.map_id ?? 0))?.name ?? "";
    public const int UPDATE_SPIRIT_SOUL = 2;
    public uint CurSpiritSoul { get; set; }
    public void RequestSpiritSoul() { }
    public uint MapId { get; set; }
}
