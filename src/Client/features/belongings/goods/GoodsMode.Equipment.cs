namespace com.game.module.Goods;

// Whether equipment of the bag is better than what is worn. Only the server can tell exactly.
public sealed partial class GoodsMode
{
    /// <summary>Time for the server to answer before a new piece is judged.</summary>
    private const float AdviceDelay = 0.5f;

    /// <summary>The combat power that the player would have with each piece on.</summary>
    public readonly Dictionary<uint, ulong> m_EquipFight = [];

    /// <summary>Equipment that the server will be asked about.</summary>
    public readonly List<uint> equipIdList = [];

    public bool FirstEnter = true;

    /// <summary>The bag holds something better that can be put on now.</summary>
    public bool IsEquipReMind;

    public void EquipTips(PGoods goods)
    {
        if (!GoodsConst.IsEquip(goods.goodsId)) return;
        if (!RoleMode.Instance.HasWorn(goods.id) && EquipPutOnMode.Instance.CheckEquipIdentify(goods) || MapMode.IsChangingScene) return;
        equipIdList.Clear();
        equipIdList.Add(goods.id); // for an empty place too: the piece may be another calling's, or a companion's
        GetEquipFight();
        Timers.After(AdviceDelay, () => EquipPutOnMode.Instance.CheckBetterEquip(goods));
    }

    public void GetEquipFight()
    {
        var unworn = equipIdList.FindAll(static id => !RoleMode.Instance.equipList.Exists(worn => worn.id == id));
        if (unworn.Count > 0) GoodsControl.Instance.Sen_5_33(EQUIP_BAG_REPOS, unworn);
    }

    /// <summary>The first list that brings equipment asks about all of it.</summary>
    public void RequestAllEquipZhanLi(bool haveEquip)
    {
        if (!haveEquip || !FirstEnter) return;
        FirstEnter = false;
        ALLRequestZhanLi();
    }

    public void ALLRequestZhanLi()
    {
        m_EquipFight.Clear();
        equipIdList.Clear();
        equipIdList.AddRange(EquipDic.Keys);
        GetEquipFight();
        RoleMode.Instance.ReplaceEquipt = false;
        Log.Info("ALLRequestZhanLi,全部发送了");
    }

    /// <summary>The player's attributes have changed, so every figure is out of date.</summary>
    public void ClearUpdateEquipFight() => ALLRequestZhanLi();

    /// <summary>By instance id; 0 until the server has answered.</summary>
    public ulong GetUpdateEquipFight(uint goodsID)
    {
        if (!m_EquipFight.TryGetValue(goodsID, out var power)) GoodsControl.Instance.Sen_5_33(EQUIP_BAG_REPOS, [goodsID]);
        return power;
    }

    public void UpdateEquipFight(GoodsCalcFightMsg_5_33 message)
    {
        equipIdList.Clear();
        foreach (var pair in message.list) m_EquipFight[pair.key] = pair.val;
        UpdateEquipReMind();
        DataUpdate(UPDATE_EQUIP_FIGHT);
    }

    public void UpdateEquipReMind() => IsEquipReMind = EquipDic.Values.Any(IsWorthWearing);

    public void GetCalcSmeltFight(GoodsCalcSmeltFightMsg_5_36 message) => DataUpdateWithParam(UPDATE_CALCSEMELTFIGHT, message);

    /// <summary>Within the player's level, whole, and better.</summary>
    public static bool IsWorthWearing(PGoods goods) =>
        VoUtils.GetEquiptVo(goods)?.lvl <= MeVo.instance.Level && goods.durability != 0 && GoodsConst.CompareOnBodyEquipt(goods);

    /// <summary>Pieces that have changed may be worth more now: appraised ones, say.</summary>
    private void Revalue(List<PGoods> changed)
    {
        List<uint> pieces = [.. changed.Where(goods => m_EquipFight.Remove(goods.id) && goods.count != 0).Select(static goods => goods.id)];
        if (pieces.Count > 0) GoodsControl.Instance.Sen_5_33(EQUIP_BAG_REPOS, pieces);
    }
}
