namespace com.game.module.Skill;

// Potions that are drunk one by one. All for health share one cooldown, all for mana another, and the great draught has its own.
public sealed partial class SkillMode
{
    private const uint GreatDraught = 100136;
    private const int HpSlot = 0, MpSlot = 1, DraughtSlot = 2, NoSlot = -1;

    /// <summary>The game time at which each cooldown ends.</summary>
    private readonly double[] f_UseCD = new double[3];

    /// <summary>The server has yet to answer for a potion of health, and of mana.</summary>
    public readonly bool[] isUsingHpMps = new bool[2];

    /// <summary>What is still at work of the potions that were drunk.</summary>
    public List<PRecoverDrug>? recoverInfos { get; private set; }

    [At(RoleEntered.SkillRecovery)]
    public void GetRecoverInfo()
    {
        recoverInfos = null;
        Array.Clear(isUsingHpMps);
        Send(Module_13.write_13_33());
    }

    public PRecoverDrug? GetRecoverInfo(byte type) => recoverInfos?.Find(drug => drug.type == type);

    public void UpdateRecoverInfo(List<PRecoverDrug> list) => recoverInfos = list;

    public void UseRecoverItem(uint goodsId, bool isAuto) => Send(Module_13.write_13_31(goodsId, isAuto));

    public void DeleteRecoverItem(byte type)
    {
        Send(Module_13.write_13_32(type));
        UpdateDeleteRecoverItem([type]);
    }

    public void UpdateDeleteRecoverItem(List<byte> types)
    {
        foreach (var type in types)
            if (recoverInfos?.FindLastIndex(drug => drug.type == type) is { } last and >= 0) recoverInfos.RemoveAt(last);
    }

    public void UpdateUseRecover(uint goodsId)
    {
        if (GetUseEatCDIndex(goodsId) is var slot and not NoSlot) isUsingHpMps[slot == MpSlot ? MpSlot : HpSlot] = false;
    }

    public void AutoUseHpMp(bool isHp)
    {
        if (!MayDrink(isHp) || GoodsConst.GetAutoEatGoodsId(isHp) is not (var potion and not 0) || IsUseEatCDByGoodsID(potion)) return;
        UseRecoverItem(potion, isAuto: true);
        isUsingHpMps[isHp ? HpSlot : MpSlot] = true;
    }

    public int GetUseEatCDIndex(uint goodsId) =>
        goodsId == GreatDraught ? DraughtSlot
        : GoodsConst.IsAutoEatHpGoodsId(goodsId) ? HpSlot
        : GoodsConst.IsAutoEatMpGoodsId(goodsId) ? MpSlot : NoSlot;

    /// <summary>How long the whole cooldown lasts, in seconds.</summary>
    public float GetUseEatCDByGoodsId(uint goodsId) => ValuesOf(goodsId) is [.., var seconds] ? seconds : 0;

    /// <summary>The seconds that are left of it.</summary>
    public float GetUseEatCDByGoodsID(uint goodsId) =>
        GetUseEatCDIndex(goodsId) is var slot and not NoSlot ? (float)Math.Max(f_UseCD[slot] - Clock.Time, 0) : 0;

    public float GetUseEatCDRateByGoodsID(uint goodsId) =>
        GetUseEatCDByGoodsID(goodsId) is var left and > 0 && GetUseEatCDByGoodsId(goodsId) is var whole and > 0 ? Math.Min(left / whole, 1) : 0;

    public bool IsUseEatCDByGoodsID(uint goodsId) => GetUseEatCDByGoodsID(goodsId) > 0;

    public void SetUseEatCDByGoodsID(uint goodsId)
    {
        if (GetUseEatCDIndex(goodsId) is var slot and not NoSlot) f_UseCD[slot] = Clock.Time + GetUseEatCDByGoodsId(goodsId);
    }

    internal static int[] ValuesOf(uint goodsId) => StringUtils.GetStringToInt(BaseDataMgr.instance.getGoodsVo(goodsId)?.value);

    private static bool MayDrink(bool isHp) => !Me.isNousepotion() && !(isHp ? Me.isNouseHp() : Me.isNouseMp());
}
