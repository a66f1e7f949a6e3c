/*
 * Derives single answers from table rows and language words, and keeps no state of its own.
 * Overloads that take goods, a buff or a role fetch the row or id first and hand it to the
 * overload that decides. A missing row gives a neutral value such as 0, false or a factor of 1,
 * which a caller cannot tell from a real answer of the same value.
 */
using com.game.module.Goods;

namespace com.game.utils;

/// <summary>Small questions about items, buffs and jobs. The other parts build records and write attributes as text.</summary>
public static partial class VoUtils
{
    private const uint FirstItem = 100000;
    private const int GlobalBuffs = 10, TypeDebris = 20, SubtypeBossSoul = 5;

    /// <summary>What a price is paid in.</summary>
    public static string GetName(SysPriceVo vo) => vo.money switch
    {
        1 => LanguageManager.GetWord("VoUtils_100"),
        2 => LanguageManager.GetWord("VoUtils_200"),
        10 => LanguageManager.GetWord("VoUtils_300"),
        11 => LanguageManager.GetWord("VoUtils_400"),
        _ => "",
    };

    public static string GetMoneyType(int type) => LanguageManager.GetWord($"StoreShopView.moneytype{type}");
    public static string GetInlayTips(int type) => SmeltTips("Smelt.InlayTips", type);
    public static string GetMergeTips(int type) => SmeltTips("Smelt.MergeTips", type);

    /// <summary>Counts for everything that the player does, not for the fight alone.</summary>
    public static bool IsGlobalBuff(PBuff vo) => IsGlobalBuff(BaseDataMgr.instance.GetSysBuffVo(vo.id, vo.lvl));
    /// <summary>
    /// Type 10 is not global, 11 is. A missing row compares as false.
    /// </summary>
    public static bool IsGlobalBuff(SysBuffVo? vo) => vo?.type > GlobalBuffs;

    public static int GetGuideLimitLevel(int guideType) => BaseDataMgr.instance.GetDataById<SysGuideLimitVo>((uint)guideType)?.lvl ?? 0;

    public static bool IsJobCanEquip(PGoods goods) => IsJobCanEquip(GetEquiptVo(goods));
    /// <summary>
    /// Job 0 on the row fits every player; any other must equal the current player's own job.
    /// </summary>
    public static bool IsJobCanEquip(SysEquipVo? vo) => vo != null && (vo.job == 0 || vo.job == MeVo.instance.job);

    public static SysEquipVo? GetEquiptVo(PGoods goods) => BaseDataMgr.instance.getEquipVo(goods.goodsId);
    public static T? GetPGoodsVo<T>(PGoods gooods) where T : class => BaseDataMgr.instance.GetDataById<T>(gooods.goodsId);
    /// <summary>
    /// The suit is found by the prefix of the goods, not by their goodsId.
    /// </summary>
    public static SysSuitVo? GetSuitVo(PGoods? pGoods) => pGoods == null ? null : BaseDataMgr.instance.GetDataById<SysSuitVo>(pGoods.prefix);

    public static int GetGoodsType(PGoods goods)
    {
        // Ids below 100000 count as equipment without a lookup: 99999 ends here, 100000 goes on to
        // the item table. IMPRESS_TICKET is excepted, so its type comes from its row.
        if (goods.goodsId is < FirstItem and not GoodsConst.IMPRESS_TICKET) return (int)GoodsMode.GoodsType.Equip;
        var item = BaseDataMgr.instance.getGoodsVo(goods.goodsId);
        // Type 20 with subtype 5 is reported as BossHunPo instead of 20; a missing row gives 0.
        return item is { type: TypeDebris, subtype: SubtypeBossSoul } ? (int)GoodsMode.GoodsType.BossHunPo : item?.type ?? 0;
    }

    public static byte GetGoodsSubType(PGoods goods) => GetGoodsSubType(goods.goodsId);

    public static byte GetGoodsSubType(uint goodsId)
    {
        // Unlike GetGoodsType, a missing row is logged before 0 is returned.
        if (BaseDataMgr.instance.getGoodsVo(goodsId) is { } item) return (byte)item.subtype;
        Log.Error($"GetGoodsSubType Item表中找不到{goodsId}");
        return 0;
    }

    /// <summary>
    /// A null piece is judged as job 0.
    /// </summary>
    public static AttType getAttType(SysEquipVo? vo) => getAttType(vo?.job ?? 0);
    public static AttType getAttType(BaseRoleVo vo) => getAttType(vo.job);
    public static AttType getAttType(int job) => job is GameConst.JOB_JIAN or GameConst.JOB_CHIKE ? AttType.phy : AttType.mag;

    public static float GetRefineRate(SysRefineVo vo) => vo.value / GameConst.PROB_FULL_F;
    /// <summary>
    /// Division binds tighter than ??, so a factor of 150 gives 1.5, and a missing row gives 1,
    /// which changes nothing when multiplied.
    /// </summary>
    public static float GetFactor(uint id) => BaseDataMgr.instance.Find<SysMountFactorVo>(id)?.factor / 100f ?? 1;

    public static string GetEquipNameShow(PGoods? pGoods) =>
        pGoods?.equip is [var equip, ..] ? GoodsConst.GetEquiptNameByTransLv(pGoods.goodsId, equip.transLvl, pGoods.prefix) : "";

    public static int GetGemType(SysEquipVo vo) => vo.gem_type is [var first, ..] ? first : 0;

    public static string GetEquipStrenType(SysEquipVo? vo, int type) => "not implement";

    /// <summary>The skill of a piece: a better one each time that the piece is passed on.</summary>
    public static int GetEquiptSkillID(PGoods pGoods)
    {
        // 0 means no skill: the goods carry no equip entry, or their id has no equipment row.
        if (pGoods.equip is not [var equip, ..] || GetEquiptVo(pGoods) is not { } kind) return 0;
        var skill = BaseDataMgr.instance.GetSysSkillBaseVo((uint)kind.equip_skill);
        for (var step = 0; step < equip.transLvl && skill != null; step++)
        {
            // Each step follows next once, so transLvl 2 leads from A over B to C. Where the chain
            // ends early, the last skill found is kept.
            if (BaseDataMgr.instance.GetSysSkillBaseVo((uint)skill.next) is not { } next) break;
            skill = next;
        }
        return skill?.id ?? 0;
    }

    /// <summary>
    /// The word under the key is a format; its slot takes the type's own word, coloured yellow.
    /// </summary>
    private static string SmeltTips(string key, int type) =>
        StringUtils.Format(LanguageManager.GetWord(key), ColorConst.YellowText(LanguageManager.GetWord($"Smelt.Type{type}")));
}
