namespace com.game.module.LuckWand;

/// <summary>A ring of twelve places with glimmers to strike, the strikes that are left, and who has won what.</summary>
public sealed partial class LuckWandMode : BaseMode<LuckWandMode>
{
    public const int
        UPDATE_WAND_OPEN = 0,
        UPDATE_WAND_INFO = 1,
        UPDATE_WAND_COMMON = 2,
        UPDATE_WAND_GRAND = 3,
        UPDATE_WAND_DRAW = 4;

    public List<PWandType> WandTypeList = [];
    public List<PWandInfo> GrandInfoList = [], CommonInfoList = [];
    public byte Free, CanBuyTimes, CanUseTimes;

    /// <summary>The price of a strike.</summary>
    public ushort Diam;
    public uint TotalGold;

    public bool IsOpen => Free != 0 || CanBuyTimes != 0;

    public void write_25_0() => Send(Module_25.write_25_0());
    public void write_25_1() => Send(Module_25.write_25_1());
    public void write_25_2() => Send(Module_25.write_25_2());
    public void write_25_3() => Send(Module_25.write_25_3());
    public void write_25_4(byte index) => LuckWandView.Instance.WhileOpen.Ask<WandDrawMsg_25_4>(Module_25.write_25_4(index));

    public void UpdateWandOpen(WandOpenMsg_25_0 msg)
    {
        Free = msg.free;
        Diam = msg.diam;
        WandTypeList = msg.spriteList;
        DataUpdate(UPDATE_WAND_OPEN);
    }

    public void UpdateWandInfo(WandInfoMsg_25_1 msg)
    {
        Free = msg.free;
        Diam = msg.diam;
        WandTypeList = msg.spriteList;
        TotalGold = msg.totalGold;
        CanBuyTimes = msg.canBuyTimes;
        CanUseTimes = msg.canUseTimes;
        DataUpdate(UPDATE_WAND_INFO);
    }

    public void UpdateWandCommon(List<PWandInfo> list)
    {
        CommonInfoList = list;
        DataUpdate(UPDATE_WAND_COMMON);
    }

    public void UpdateWandGand(List<PWandInfo> list)
    {
        GrandInfoList = list;
        DataUpdate(UPDATE_WAND_GRAND);
    }

    public void UpdateWandDraw() => DataUpdate(UPDATE_WAND_DRAW);
}
