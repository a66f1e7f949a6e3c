namespace com.game.module.Forge;

/// <summary>Forging stamps a suit onto a piece, one suit after the other.</summary>
public sealed class ForgingMode : BaseMode<ForgingMode>
{
    public const int UPDATE_FORGING = 49, Suits = 4, Feature = UIGuideConst.UI_FORGING;

    public static SysSuitVo Suit(int id) => BaseDataMgr.instance.GetDataById<SysSuitVo>((uint)id)!;

    /// <summary>The piece has the suit before this one, and the quality and stars for it.</summary>
    public static bool Takes(PGoods piece, SysSuitVo suit) =>
        VoUtils.GetEquiptVo(piece) is { } row && row.color >= suit.color && row.star == suit.star && piece.prefix + 1 == suit.unikey;

    /// <summary>It grows with the piece's grade, up to the suit's last row.</summary>
    public static (uint Item, int Count) CostOf(PGoods piece, SysSuitVo suit)
    {
        var row = suit.goods[CostRow(piece, suit)];
        return ((uint)row[0], row[1]);
    }

    public static int CostRow(PGoods piece, SysSuitVo suit) => Math.Clamp(VoUtils.GetEquiptVo(piece)!.grade, 1, suit.goods.Length) - 1;

    /// <summary>Something that is worn could be forged into this suit now.</summary>
    public static bool CanForgeWorn(int suit) => RoleMode.Instance.equipList.Exists(worn =>
        VoUtils.GetEquiptVo(worn)?.pos <= WornPlaces.Count && Takes(worn, Suit(suit)) && CostOf(worn, Suit(suit)) is var (item, count) && Holdings.Count(item) >= count);

    public void UpdateForging() => DataUpdate(UPDATE_FORGING);
}

public sealed partial class ForgingControl : BaseControl<ForgingControl>
{
    public void Send_14_49(byte repos, uint id) => SendOnce(Module_14.write_14_49(repos, id));

    private void Fun_14_49(INetData data)
    {
        if (Refused(data.Read<SmeltPrefixMsg_14_49>().code)) return;
        MessageManager.Show(Word("ForgingView_500"));
        ForgingMode.Instance.UpdateForging();
    }
}
