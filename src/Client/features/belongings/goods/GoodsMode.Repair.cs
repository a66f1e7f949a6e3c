namespace com.game.module.Goods;

// Worn equipment wears out.
public sealed partial class GoodsMode
{
    private const ushort NothingToMend = 506;

    private Reminder Wear => field ??= new(this,
        static () => Worn().Any(static worn => (worn.Goods.durability != 0 || worn.Goods.durabilityTime == 0) && Repair.IsDue(worn.Goods, worn.Row)));

    public bool isDurable { get => Wear.IsLit; set => Wear.IsLit = value; }
    public bool isCheckDurable { get => Wear.IsStale; set => Wear.IsStale = value; }

    /// <summary>Something that the player wears is nearly worn through, or broken and not yet with the smith.</summary>
    public bool IsDurable() => Wear.IsLit;

    /// <summary>Offers to repair all that needs it.</summary>
    public void CheckDurable()
    {
        var (gold, diamonds) = (0L, 0);
        foreach (var (goods, row) in Worn())
        {
            if (goods.durability != 0 && Repair.IsDue(goods, row)) gold += Repair.Gold(goods, row);
            if (goods is { durability: 0, durabilityTime: 0 } && row.durability != 0) diamonds += Repair.Diamonds(row);
        }
        if (gold == 0 && diamonds == 0)
        {
            ErrorCodeManager.ShowError(NothingToMend);
            return;
        }
        string[] prices = [gold > 0 ? gold + Word("GoodsMode_900") : "", diamonds > 0 ? diamonds + Word("GoodsMode_1000") : ""];
        var text = Word("GoodsMode_800") + string.Join(", ", prices.Where(static price => price != "")) + Word("GoodsMode_1100");
        Lifetimes.Map.Ask(text, GoodsControl.Instance.FixAllEquip);
    }

    public void OnFix()
    {
        MessageManager.Show(Word("GoodsMode_500"));
        DataUpdate(UPDATE_FIX);
    }

    [Guide(UIGuideConst.UI_GUILD_DURABLE)]
    private static void OfferRepair() => Instance.CheckDurable();

    private static IEnumerable<(PGoods Goods, SysEquipVo Row)> Worn()
    {
        foreach (var goods in RoleMode.Instance.GetCurEquipSetList(0))
            if (VoUtils.GetEquiptVo(goods) is { } row) yield return (goods, row);
    }
}
