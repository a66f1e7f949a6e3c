using static com.game.consts.PropertyConst;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Wings that are worn as a piece of gear carry what they give with them: that is what their tip tells.</summary>
public static class WingGear
{
    public static void On(Hero _, PGoods goods)
    {
        if (FindRow<SysEquipVo>(goods.goodsId) is not { type: (int)GoodsConst.EquipType.Wing } row) return;
        (PropertyConst Attribute, uint Amount)[] given = [(hp, row.hp), (att_max, Math.Max(row.att_p_max, row.att_m_max)), (def_p, row.def_p), (def_m, row.def_m)];
        goods.equip[0].wingAttr = [.. given.Where(static one => one.Amount > 0).Select(static one => new PKeyValue { key = (uint)one.Attribute, val = one.Amount })];
    }
}
