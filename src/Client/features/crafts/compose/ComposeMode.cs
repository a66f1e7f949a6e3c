namespace com.game.module.Compose;

/// <summary>Three like pieces become the better one that their row names.</summary>
public sealed class ComposeMode : BaseMode<ComposeMode>
{
    public const int ON_COMPOSE = 1, Enough = 3;

    /// <summary>How many pieces there are of each kind that can be composed: worn, the dragon's, and in the bag.</summary>
    public Dictionary<uint, int> Counts => RoleMode.Instance.equipList.Concat(DragonSpiritMode.Instance.DragonSpiritEquipList).Concat(GoodsMode.Instance.EquipDic.Values)
        .Where(IsComposable).CountBy(static piece => piece.goodsId).ToDictionary();

    public bool HasEnough => Counts.Values.Any(static count => count >= Enough);

    /// <summary>Something can be composed and paid for.</summary>
    public bool CanCompose => Counts.Any(static kind => kind.Value >= Enough
        && BaseDataMgr.instance.getEquipVo(kind.Key)!.spend.Take(1).All(static cost => GoodsConst.GetAmount((uint)cost[0]) >= (ulong)cost[1]));

    /// <summary>The instance id of the last result; 0 when it failed.</summary>
    public uint m_NewEquipID { get; private set; }

    public static bool IsComposable(PGoods goods) => GoodsConst.IsEquip(goods.goodsId) && VoUtils.GetEquiptVo(goods) is { target: not 0 };

    public void OnCompse(uint id)
    {
        m_NewEquipID = id;
        DataUpdateWithParam(ON_COMPOSE, null);
    }
}

public sealed partial class ComposeControl : BaseControl<ComposeControl>
{
    /// <param name="equipList">Of each piece where it lies and its instance id.</param>
    /// <param name="no">Whose hidden attributes stay, from 1; 0 when nobody was asked.</param>
    public void RequestCompose(List<PKeyValue> equipList, byte no) => SendOnce(Module_14.write_14_47(equipList, no));

    /// <param name="inBag">The location that is named for a piece that is neither worn nor the dragon's.</param>
    internal void RequestCompose(IEnumerable<PGoods> pieces, byte no, byte inBag) => RequestCompose([.. pieces.Select(piece => new PKeyValue
    {
        key = RoleMode.Instance.getEquipById(piece.id) != null ? GoodsConst.REPOS_EQUIP
            : DragonSpiritMode.Instance.DragonSpiritEquipList.Exists(dragons => dragons.id == piece.id) ? GoodsConst.REPOS_DragonSpirit : inBag,
        val = piece.id,
    })], no);

    private void Fun_14_47(INetData data)
    {
        var reply = data.Read<SmeltCombineMsg_14_47>();
        if (Refused(reply.code)) return;
        ComposeMode.Instance.OnCompse(reply.id);
        if (reply.id == 0) MessageManager.Show(Word("ComposeView_800"));
    }
}
