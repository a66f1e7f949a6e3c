namespace com.game.module.Gems;

// Where a gem from the bag would do some good.
public sealed partial class RuneMode
{
    public const int VipForSixthSocket = 5;
    private const int EnoughToUpgrade = 3;

    /// <summary>The ids of one kind of gem lie within this span and rise with the level.</summary>
    private const uint IdsOfAKind = 10;

    private readonly List<PGoods> allRune = [];

    private Reminder Dot => field ??= new(this, checkNeedTips, () => DataUpdate(UPDATE_RED_TIPS));

    public bool NeedReCheckTips { get => Dot.IsStale; set => Dot.IsStale = value; }

    public override bool ShowTips => Dot.IsLit;

    public bool CheckEquiptGemShowTip(PEquipPos? equipPos)
    {
        if (allRune.Count == 0) allRune.AddRange(GemsInBag);
        if (equipPos == null || WornPlaces.WornAt(equipPos) is not { } worn || VoUtils.GetEquiptVo(worn) is not { } piece) return false;
        return allRune.Select(static gem => RowOf(gem.goodsId)!).Where(gem => piece.gem_type.Contains(gem.subtype))
            .Any(gem => equipPos.gemList.Count < OpenSockets(piece) || equipPos.gemList.Exists(set => CanImprove(set, gem)));
    }

    private bool checkNeedTips()
    {
        if (!OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_GEM, false)) return false;
        allRune.Clear();
        return RoleMode.Instance.equipPos.Exists(CheckEquiptGemShowTip);
    }

    private bool CanImprove(uint set, SysItemVo fitting) =>
        allRune.Find(gem => gem.goodsId == set) is { count: >= EnoughToUpgrade } && fitting.cost != 0 && Recipe.Of(fitting)?.Price <= MeVo.instance.gold
        || allRune.Exists(gem => gem.goodsId > set && gem.goodsId - set < IdsOfAKind);

    private static int OpenSockets(SysEquipVo piece)
    {
        var open = slotUnLockLvl.Length;
        while (open > 0 && (MeVo.instance.Level < slotUnLockLvl[open - 1] || piece.right_icon < UnLockLvl[open - 1])) open--;
        return open + (MeVo.instance.vip >= VipForSixthSocket ? 1 : 0);
    }
}
