namespace com.game.module.DragonVein;

/// <summary>
/// The dragon vein: ten lights that are lit one after another. Then it has to be reborn, which it can be as often as the player has been,
/// and the ten are lit again, brighter.
/// </summary>
public sealed class DragonVienMode : BaseMode<DragonVienMode>
{
    /// <summary>What the steps cost: its picture, and the item whose sources are shown.</summary>
    public const uint CostItem = 100018;
    public const int UPDATE_DRAGONVIENINFO = 1;
    public const int Lights = 10;

    /// <summary>All lights are on, and the rebirth is next.</summary>
    public bool IsRebirth { get; private set; }

    public int Revolutions { get; private set; }

    /// <summary>The next light, from 1; one beyond the last while the rebirth is due.</summary>
    public int LightsPostion { get; private set; } = 1;

    /// <summary>The next step; before a rebirth, the last.</summary>
    public SysDragonVeinVo? CurVo { get; private set; }

    /// <summary>What the next step takes, and how much of it the bag holds.</summary>
    public (int Owned, int Needed)? Cost => (IsRebirth ? CurVo?.rebirth_cost : CurVo?.cost) is [var goods, var needed, ..]
        ? (GoodsMode.Instance.getGoodsCountInBag((uint)goods), needed)
        : null;

    public bool WaitsForPlayersRebirth => IsRebirth && Revolutions >= MeVo.instance.RebirthLevel;

    public override bool ShowTips => Cost is var (owned, needed) && owned >= needed && !WaitsForPlayersRebirth;

    [RedDot("ckb_DragonSpirit")]
    private static bool CanStep() => Instance.ShowTips;

    public static SysDragonVeinVo? Step(int revolution, int position) =>
        revolution < 0 ? null : BaseDataMgr.instance.Find<SysDragonVeinVo>((uint)(revolution * Lights + position));

    /// <summary>The step whose attribute a light gives now: of this revolution if it is lit, else of the one before, if there was one.</summary>
    public SysDragonVeinVo? Gained(int position) => Step(position < LightsPostion ? Revolutions : Revolutions - 1, position);

    /// <summary>All that the lights give, by attribute. Here the dragon spirit's equipment counts whatever is worn in its place.</summary>
    public OrderedDictionary<int, int> Totals()
    {
        OrderedDictionary<int, int> totals = [];
        for (var position = 1; position <= Lights; position++)
            if (Gained(position) is { attr: [var attribute, var value, ..] } step)
                totals[attribute] = totals.GetValueOrDefault(attribute) + (int)(value * (Percent(SpiritAt(step)) / 100f + 1));
        return totals;
    }

    /// <summary>The percent by which the dragon spirit's equipment raises a step; it needs a finer piece worn in the same place.</summary>
    public static int BonusOf(SysDragonVeinVo step) =>
        SpiritAt(step) is { } spirit && RoleMode.Instance.getEquipByPos((uint)step.equip_type) is { } worn && VoUtils.GetEquiptVo(worn)?.color > spirit.color
            ? Percent(spirit)
            : 0;

    public void UpdateDragonVien(GoodsDragonEvinMsg_5_42 msg)
    {
        IsRebirth = msg.isRebirth == 1;
        CurVo = BaseDataMgr.instance.Find<SysDragonVeinVo>(IsRebirth ? msg.id : msg.id + 1u);
        if (CurVo != null)
        {
            Revolutions = CurVo.rebirth;
            LightsPostion = IsRebirth ? Lights + 1 : CurVo.position;
        }
        DataUpdate(UPDATE_DRAGONVIENINFO);
    }

    private static SysEquipVo? SpiritAt(SysDragonVeinVo step) =>
        DragonSpiritMode.Instance.DragonSpiritEquipList.Find(goods => goods.pos == step.equip_type) is { } piece ? VoUtils.GetEquiptVo(piece) : null;

    private static int Percent(SysEquipVo? spirit) => spirit == null ? 0 : spirit.grade * spirit.color;
}
