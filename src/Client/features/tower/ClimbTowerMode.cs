namespace com.game.module.ClimbTower;

[Unbuilt]
public sealed partial class ClimbTowerMode : BaseMode<ClimbTowerMode>
{
    public string GetFullName(SysThroughVo? floor) => BaseDataMgr.instance.GetMapVo((uint)(floor?.map_id ?? 0))?.name ?? "";
    public const int UPDATE_SPIRIT_SOUL = 2;
    public uint CurSpiritSoul { get; set; }
    public void RequestSpiritSoul() { }
    public uint MapId { get; set; }
    public bool isCheck { get; set; } = true;
    public int nextLevel { get; set; }
    public ulong nextNeedFight { get; set; }
    public string nextName { get; set; } = "";
    public uint LastMapId { get; set; }
}
