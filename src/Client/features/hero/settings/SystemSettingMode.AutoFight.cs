using com.game.module.Goods;
using com.game.module.OffHook;

namespace com.game.module.SystemSetting;

// What the hero may do without being told.
public sealed partial class SystemSettingMode
{
    /// <summary>How many potions are bought at once.</summary>
    public const uint Auto_BUY_NUMBER = 100;

    /// <summary>Seconds before the hero gets up by itself.</summary>
    public const float Auto_REVIVE_TIME = 5;

    /// <summary>What getting up may cost, if somebody ever asks.</summary>
    public const float Auto_REVIVE_MONEY = 50;

    private const int BestGrade = 3;

    /// <summary>The share of health, or of mana, below which the hero drinks.</summary>
    public float AutoEatHpPer { get; set; }
    public float AutoEatMpPer { get; set; }

    [Kept(autoEatHpPercent, (int)GameConst.DefaultAutoEatHpPer)]
    private int HpPercent { get => (int)MathF.Round(AutoEatHpPer * 100); set => AutoEatHpPer = value / 100f; }

    [Kept(autoEatMpPercent, (int)GameConst.DefaultAutoEatMpPer)]
    private int MpPercent { get => (int)MathF.Round(AutoEatMpPer * 100); set => AutoEatMpPer = value / 100f; }

    [Kept(autoBuyHpPercent)] public bool AutoBuyHp { get; set; }
    [Kept(autoBuyMpPercent)] public bool AutoBuyMp { get; set; }

    /// <summary>Equipment that is taken apart: blue, then purple of one star, purple of two, orange of one.</summary>
    [Kept(autoDestroy1)] public bool sysAutoDestroy1 { get; set; }
    [Kept(autoDestroy2)] public bool sysAutoDestroy2 { get; set; }
    [Kept(autoDestroy3)] public bool sysAutoDestroy3 { get; set; }
    [Kept(autoDestroy4)] public bool sysAutoDestroy4 { get; set; }

    /// <summary>The highest grade that is taken apart.</summary>
    [Kept(sysAutpPopupSelect, BestGrade)] public int sysAutpPopup_Select { get; set => field = value < 1 ? BestGrade : value; }

    [Kept(autoRevivePercent)] public bool sysAutoRevive { get; set; }
    [Kept(automaticallyAI, 1)] public bool sysAutomaticallyAI { get; set; }
    [Kept(autoTaskAI, 1)] public bool sysAutoTaskAI { get; set; }

    /// <summary>What is picked up: simple equipment, better equipment, at least the orange of it, potions, special goods, all the rest.</summary>
    [Kept(autoPickWhitePercent, 1)] public bool sysAutoPickWhite { get; set; }
    [Kept(autoPickBluePercent, 1)] public bool sysAutoPickBlue { get; set; }
    [Kept(autoPickGoldPercent, 1)] public bool sysAutoPickGold { get; set; }
    [Kept(autoPickEatPercent, 1)] public bool sysAutoPickEat { get; set; }
    [Kept(autoPickPercent, 1)] public bool sysAutoPick { get; set; }
    [Kept(autoPickOtherPercent, 1)] public bool sysAutoPickOther { get; set; }

    /// <summary>Seconds for which the hero goes on earning alone.</summary>
    public uint m_OnhookTime => OffHookMode.Instance.info?.remainTime ?? 0;

    public bool AutoRevive { get; set; }

    /// <summary>Whether something that lies on the ground may be picked up. Gold and experience always are.</summary>
    public bool SysAutoPickCheck(int quality, int itemId, int type)
    {
        const int special = 20;
        var id = (uint)itemId;
        if (GoodsConst.IsEquip(id)) return quality <= GoodsConst.GREEN ? sysAutoPickWhite : sysAutoPickBlue || quality >= GoodsConst.ORANGE && sysAutoPickGold;
        if (id is GoodsConst.EXP_GOODS_ID or GoodsConst.GOLD_GOODS_ID) return true;
        if (type == special && sysAutoPick) return true;
        if (GoodsConst.IsAutoEatGoodsId(id)) return sysAutoPickEat;
        return type != special && sysAutoPickOther;
    }
}
